import { component } from '#engine/scene/ClassRegistry';
import { EquipTypeConfigLO } from '#tables/gear/EquipTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, redDot, view } from '#ui/layout/pieces';
import { EquipModule } from '../../EquipModule';
import type { EquipVoData } from '../../EquipVoData';
import { EquipRefineMgr } from '../../refine/EquipRefineMgr';
import { EquipBaseItem } from './EquipBaseItem';
import { EquipPlayerSceneItem } from './EquipPlayerSceneItem';

const EquipSlotItemH = bind(
  CBaseView,
  {
    emptyDkImg: image('img_common_pzk00', { w: 110, h: 110, alpha: 0.6 }),
    emptyImg: image('', { w: 96, h: 96, scale: 0.75, alpha: 0.4 }),
    baseItem: view(() => EquipBaseItem),
    sceneItem: view(() => EquipPlayerSceneItem),
    redImg: redDot({ x: 48, y: 48 }),
  },
  { flow: 'stack', w: 110, h: 110 },
);

/** One slot of gear. With buttons, the detail that a tap on its piece opens leads on to the gear scene. */
@component('EquipSlotItem')
export class EquipSlotItem extends EquipSlotItemH {
  setData(type: number, hasButtons = true, hasRedPoint = false): void {
    this.setEquipReplace(EquipModule.ins.oldEquip(type), type);
    this.baseItem.show((piece) => piece.clickHandler(hasButtons));
    this.baseItem.allowClick(true);
    this.redImg.visible = hasRedPoint && isLit(type);
  }

  /** Takes no taps. */
  setEquipReplace(piece: EquipVoData | undefined, type: number): void {
    this.sceneItem.visible = this.redImg.visible = false;
    this.baseItem.visible = !!piece;
    this.emptyImg.visible = this.emptyDkImg.visible = !piece;
    if (piece) this.baseItem.setData(piece);
    else this.emptyImg.skin = EquipTypeConfigLO.getMultiOne(['equipType'], [type])?.icon ?? '';
  }

  setPlayerSceneData(type: number, hasButtons = true): void {
    const piece = EquipModule.ins.oldEquip(type);
    this.setEmptyData();
    if (!piece) return;
    this.sceneItem.setData(piece, undefined, () => piece.clickHandler(hasButtons));
    this.sceneItem.allowClick(true);
    this.redImg.visible = isLit(type);
  }

  setEmptyData(): void {
    this.baseItem.visible = this.emptyImg.visible = this.emptyDkImg.visible = this.redImg.visible = false;
    this.sceneItem.visible = true;
    this.sceneItem.setEmpty();
  }

  setSuoData(): void {
    this.setEmptyData();
    this.sceneItem.setSuo();
  }
}

/** Refining is common to all slots, so only the first one lights for it. */
function isLit(type: number): boolean {
  const gear = EquipModule.ins;
  return type === gear.equipTypeLose[0]?.equipType && !!gear.oldEquip(type) && EquipRefineMgr.ins.redPoint;
}
