import { component } from '#engine/scene/ClassRegistry';
import type { CostSO } from '#model/reward/CostSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

const ICON_SIZE = 40;

const DartsLotteryCostItemH = bind(
  CBaseView,
  { costImg: image('', { w: ICON_SIZE, h: ICON_SIZE }), amountTF: label() },
  { flow: 'row', gap: 0, h: ICON_SIZE },
);

/** One part of a draw's price. */
@component('DartsLotteryCostItem')
export class DartsLotteryCostItem extends DartsLotteryCostItemH {
  SetCost(cost: CostSO, count: number, testsOwned = false): void {
    this.costImg.skin = cost.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
    this.amountTF.text = `${Math.round(cost.amount * count)}`;
    this.amountTF.fontColor = testsOwned && !cost.isEnough(false, count) ? '#D45151' : '#FFFFFF';
    fitView(this.node);
  }
}
