import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from './CostItemComp';

/** The price by its second name. */
@component('ShowCost')
export class ShowCost extends CostItemComp {}
