import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { materialRecord } from '../cultivationLines';

const MartialArtsCultivateComposeTabItemH = bind(
  CBaseView,
  {
    jianImg: image('arrow', { x: -52, y: 0, w: 16, h: 24 }),
    materialCell: view(() => RewardCell, { x: 0, y: 0, scale: 0.68 }),
  },
  { w: 76, h: 76 },
);

/** One material on the way down from the one that a slot needs. */
@component('MartialArtsCultivateComposeTabItem')
export class MartialArtsCultivateComposeTabItem extends MartialArtsCultivateComposeTabItemH {
  setData(
    materialId: number,
    { isFirst, isCurrent }: { isFirst: boolean; isCurrent: boolean },
    onTap: () => void,
  ): void {
    this.jianImg.visible = !isFirst;
    this.materialCell.setData(materialRecord(materialId));
    this.materialCell.changeSelected(isCurrent);
    this.materialCell.setClickHandler(onTap);
  }
}
