import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { CostSO } from '#model/reward/CostSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';

const RichManCookRawItemH = bind(
  CBaseView,
  {
    cell: view(() => RewardCell, { scale: 0.76 }),
    rawNameTF: label('', { w: 116, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 116, h: 120, gap: 4 },
);

/** An ingredient: how much of it is there and how much the dish takes. What is missing leads to where it is found. */
@component('RichManCookRawItem')
export class RichManCookRawItem extends RichManCookRawItemH {
  show(cost: CostSO): void {
    const { parser } = cost;
    this.cell.setData(parser);
    this.cell.setAsked(cost.amount);
    this.rawNameTF.text = parser?.getName() ?? '';
    this.cell.setClickHandler(() => {
      if (parser?.checkCost()) parser.clickHandler(this.node);
      else parser?.notEnoughHandler();
    });
  }
}
