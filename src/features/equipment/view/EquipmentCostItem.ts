import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';

/** A price in the colours of the artifact souls. */
@component('EquipmentCostItem')
export class EquipmentCostItem extends CostItemComp {
  override colors: [string, string] = ['#299315', '#D45151'];

  /** The next refine of a slot; hidden when that has no price. */
  setDetailData(slotType: string): void {
    const cost = EquipmentRefineMgr.ins.loCost(slotType);
    const amount = EquipmentRefineMgr.ins.curUpgradeCost(slotType) ?? 0;
    this.visible = !!cost;
    if (cost) this.setCost({ type: cost.type, code: cost.code, amount });
  }
}
