import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { CultivationModule } from '../CultivationModule';
import { materialRecord } from '../cultivationLines';

const MartialArtsCultivateCostItemH = bind(
  CBaseView,
  {
    materialCell: view(() => RewardCell, { x: 0, y: 32 }),
    nameTF: label('', { x: 0, y: -42, w: 128, size: 20 }),
    numTF: label('', { x: 0, y: -72 }),
  },
  { w: 128, h: 176 },
);

/** A material, how many of it are wanted, and how many the player has. */
@component('MartialArtsCultivateCostItem')
export class MartialArtsCultivateCostItem extends MartialArtsCultivateCostItemH {
  setData(materialId: number, target: number): void {
    const owned = CultivationModule.ins.material2Num(materialId);
    this.materialCell.setData(materialRecord(materialId));
    this.nameTF.text = CultivationMaterialConfigLO.get(materialId)?.name ?? '';
    this.numTF.text = `${target}/${owned}`;
    this.numTF.fontColor = owned >= target ? Look.ink : Look.cinnabar;
  }
}
