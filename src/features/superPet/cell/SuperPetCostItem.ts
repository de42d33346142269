import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';

/** A price in the colours of the spirit pets. */
@component('SuperPetCostItem')
export class SuperPetCostItem extends CostItemComp {
  override colors: CostItemComp['colors'] = ['#299315', '#D35D5D'];
}
