import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import type { CostSO } from '#model/reward/CostSO';

/** A price of the wings; hidden without one. */
@component('WingCostItem')
export class WingCostItem extends CostItemComp {
  setData(cost: CostSO | undefined): void {
    this.setTimes(cost);
  }

  setOneKeyData(cost: CostSO | undefined, times: number): void {
    this.setTimes(cost, times);
  }
}
