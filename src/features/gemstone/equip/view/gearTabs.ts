import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, repeat } from '#ui/layout/pieces';
import { EquipGemstoneModel } from '../EquipGemstoneModel';
import { EquipGemstoneSelectMgr } from '../EquipGemstoneSelectMgr';

const CELL = { w: 110, h: 110 };

/** The place of one piece. It stays locked: no gear has slots. */
@component('GemstoneEquipBaseItem')
class GemstoneEquipBaseItem extends bind(
  CBaseView,
  { frameImg: image('img_common_pzk00', { ...CELL, alpha: 0.5 }), lockImg: image('icon_lock', { w: 44, h: 44 }) },
  { ...CELL, flow: 'stack' },
) {}

const GearTabH = bind(CBaseView, {
  equipBox: repeat(() => GemstoneEquipBaseItem, { flow: 'grid', gap: 16, w: 488, h: 236 }),
});

/** The places of the gear or of the jewellery. Its first piece, if it has one, becomes the one that is shown. */
class GearTab extends GearTabH {
  protected showPlaces(count: number, isEquip: boolean): void {
    this.equipBox.node.w = Math.ceil(count / 2) * (CELL.w + 16) - 16;
    this.equipBox.show(Array.from({ length: count }), () => {});
    const piece = EquipGemstoneModel.ins.getDefaultWearEquip(isEquip);
    if (piece) EquipGemstoneSelectMgr.ins.chooseEquip(piece.id);
  }
}

/** The eight places of the gear. */
@component('GemstoneDeployEquipView')
export class GemstoneDeployEquipView extends GearTab {
  onUpdate(): void {
    this.showPlaces(8, true);
  }
}

/** The five places of the jewellery. */
@component('GemstoneDeployJewelyView')
export class GemstoneDeployJewelyView extends GearTab {
  onUpdate(): void {
    this.showPlaces(5, false);
  }
}
