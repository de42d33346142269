import { SingletonM } from '#framework/decorators';
import type { CostSOs } from '#model/reward/CostSOs';
import { EquipmentWashConfigLO } from '#tables/gear/EquipmentWashConfigLO';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentNetCmd } from '../EquipmentNetCmd';
import type { EquipmentVoData } from '../EquipmentVoData';

/** The rules of washing, which rolls the unlocked random entries of a soul anew. */
@SingletonM
export class EquipmentWashMgr {
  declare static readonly ins: EquipmentWashMgr;

  /** Whether a wash is unanswered. */
  get isDirty(): boolean {
    return EquipmentNetCmd.ins.washLock.isLocked;
  }

  /** The first soul whose result waits for a decision. */
  get waitingSoul(): EquipmentVoData | undefined {
    return EquipmentModule.ins.hasEquipmentMap.find((soul) => soul.hasWaitingWash);
  }

  /** By the number of locked entries; the last price holds for any number without one. */
  washCost(soul: EquipmentVoData): CostSOs | undefined {
    const row = EquipmentWashConfigLO.getMultiOne(['times'], [soul.getSuoList().length]);
    return (row ?? EquipmentWashConfigLO.getLast())?.costs;
  }
}
