import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import type { CostSO } from '#model/reward/CostSO';

/** A price that is paid several times over. */
@component('SuperPetCostItem')
export class SuperPetCostItem extends CostItemComp {
  override colors: CostItemComp['colors'] = ['#299315', '#D35D5D'];

  /** Hidden without a cost. */
  setData(cost: CostSO | undefined, times = 1): void {
    this.visible = !!cost;
    if (cost) this.setCost({ type: cost.type, code: cost.code, amount: cost.amount * times });
  }
}
