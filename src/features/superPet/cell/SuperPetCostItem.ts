import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';

/** A price of the spirit pets. */
@component('SuperPetCostItem')
export class SuperPetCostItem extends CostItemComp {}
