import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { CultivationModule } from '../CultivationModule';
import { materialRecord } from '../cultivationLines';

const MartialArtsCultivateCostItemH = bind(
  CBaseView,
  {
    materialCell: view(() => RewardCell, { x: 0, y: 16 }),
    nameTF: label('', { x: 0, y: -58, w: 128, size: TypeSize.small }),
  },
  { w: 128, h: 144 },
);

/** A material, with how many are wanted and how many the player has. */
@component('MartialArtsCultivateCostItem')
export class MartialArtsCultivateCostItem extends MartialArtsCultivateCostItemH {
  setData(materialId: number, target: number): void {
    const { materialCell } = this;
    materialCell.setData(materialRecord(materialId));
    materialCell.setAsked(target);
    // Unlike a price, it names what is wanted first.
    materialCell.amountTF.text = `${target}/${CultivationModule.ins.material2Num(materialId)}`;
    this.nameTF.text = CultivationMaterialConfigLO.get(materialId)?.name ?? '';
  }
}
