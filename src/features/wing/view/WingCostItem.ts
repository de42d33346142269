import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import type { CostSO } from '#model/reward/CostSO';

/** A price in the wing's colours; hidden without one. */
@component('WingCostItem')
export class WingCostItem extends CostItemComp {
  override colors: [string, string] = ['#299315', '#D45151'];

  setData(cost: CostSO | undefined): void {
    this.setOneKeyData(cost, 1);
  }

  setOneKeyData(cost: CostSO | undefined, times: number): void {
    this.visible = !!cost;
    if (cost) this.setCost({ type: cost.type, code: cost.code, amount: cost.amount * times });
  }
}
