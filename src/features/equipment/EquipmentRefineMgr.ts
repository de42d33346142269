import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CostSO } from '#model/reward/CostSO';
import { EquipmentLevelConfigLO } from '#tables/gear/EquipmentLevelConfigLO';
import { EquipmentRefineStageConfigLO } from '#tables/gear/EquipmentRefineStageConfigLO';
import { EquipmentTypeConfigLO } from '#tables/gear/EquipmentTypeConfigLO';
import { EquipmentModule } from './EquipmentModule';

/** The rules of refining. A level belongs to the slot, and serves whatever soul is in it. */
@SingletonM
export class EquipmentRefineMgr {
  declare static readonly ins: EquipmentRefineMgr;

  get isReFineUnlock(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.EQUIPMENT_DEPLOY);
  }

  get levelMaxLo() {
    return EquipmentLevelConfigLO.getLast();
  }

  get slotMaxLevelLo() {
    return EquipmentRefineStageConfigLO.getLast();
  }

  curSlotLevel(type: string): number {
    return EquipmentModule.ins.equipmentSlotLevel(type);
  }

  curSlotLo(type: string) {
    return stageAt(this.curSlotLevel(type));
  }

  /** What the next refine adds to the base attribute of the soul in the slot; 0 at the cap. */
  nextGain(type: string): number {
    const next = stageAt(this.curSlotLevel(type) + 1);
    return next ? next.baseAttrRate - (this.curSlotLo(type)?.baseAttrRate ?? 0) : 0;
  }

  /** The material of the next refine, with the amount that is common to all slots. The row of the cap may name one, too. */
  loCost(type: string): CostSO | undefined {
    const isBelowCap = this.curSlotLevel(type) < (this.slotMaxLevelLo?.level ?? 0);
    return isBelowCap ? this.curSlotLo(type)?.costs?.item1st : undefined;
  }

  /** How much of that material the next refine of this slot takes. */
  curUpgradeCost(type: string): number | undefined {
    const cost = this.loCost(type);
    const rate = EquipmentTypeConfigLO.getMultiOne(['equipType'], [type])?.refineCostRate ?? 1;
    return cost && Math.ceil(cost.amount * rate);
  }

  isCanUpgradeByType(type: string): boolean {
    const owned = this.loCost(type)?.parser?.getTotalNum();
    return owned !== undefined && owned >= (this.curUpgradeCost(type) ?? 0);
  }

  /** The slot of the worn soul with the lowest level; of equals the first in the order of the slots. */
  get weakestType(): string | undefined {
    const types = EquipmentTypeConfigLO.getAll().map(({ equipType }) => equipType);
    const souls = types.flatMap((type) => EquipmentModule.ins.equipmentTypeMap.get(type) ?? []);
    return souls.sort((a, b) => a.lv - b.lv)[0]?.type;
  }

  /** Empty slots don't count. */
  get canFastRefine(): boolean {
    const types = [...EquipmentModule.ins.equipmentTypeMap.keys()];
    return types.some((type) => !!this.curUpgradeCost(type) && this.isCanUpgradeByType(type));
  }
}

function stageAt(level: number) {
  return EquipmentRefineStageConfigLO.getMultiOne(['level'], [level]);
}
