import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';

/** A price of the artifact souls. */
@component('EquipmentCostItem')
export class EquipmentCostItem extends CostItemComp {
  /** The next refine of a slot; hidden when that has no price. */
  setDetailData(slotType: string): void {
    const cost = EquipmentRefineMgr.ins.loCost(slotType);
    const amount = EquipmentRefineMgr.ins.curUpgradeCost(slotType) ?? 0;
    this.visible = !!cost;
    if (cost) this.setCost({ type: cost.type, code: cost.code, amount });
  }
}
