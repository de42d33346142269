import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, redDot, view } from '#ui/layout/pieces';
import { RewardCell } from '../../cell/RewardCell';
import type { ItemVo } from '../ItemVo';

const BackpackCellH = bind(
  CBaseView,
  {
    slotImg: image('ui_slot', { x: 0, y: 0, w: 110, h: 110 }),
    itemCell: view(() => RewardCell, { x: 0, y: 0 }),
    redImg: redDot({ x: -46, y: 46 }),
  },
  { w: 116, h: 110 },
);

/** A stack in the bag. A red point shows that it can be opened or composed, which a tap does. */
@component('BackpackCell')
export class BackpackCell extends BackpackCellH {
  private item: ItemVo | null = null;

  setData(item: ItemVo | null): void {
    this.item = item;
    this.slotImg.visible = !item;
    this.itemCell.visible = !!item;
    this.itemCell.setData(item?.parser);
    this.itemCell.setClickHandler(() => this.item?.openUseWin(this.node));
    this.redImg.visible = !!item && (item.isBox || (item.composeLO?.costItems?.isEnough() ?? false));
  }
}
