import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import type { CostSO } from '#model/reward/CostSO';

/** A price in the wing's colours; hidden without one. */
@component('WingCostItem')
export class WingCostItem extends CostItemComp {
  override colors: [string, string] = ['#299315', '#D45151'];

  setData(cost: CostSO | undefined): void {
    this.setTimes(cost);
  }

  setOneKeyData(cost: CostSO | undefined, times: number): void {
    this.setTimes(cost, times);
  }
}
