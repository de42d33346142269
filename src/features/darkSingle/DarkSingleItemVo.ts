import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardSO } from '#model/reward/RewardSO';
import { DarkSingleConfigLO } from '#tables/darkSingle/DarkSingleConfigLO';
import type { DarkSingleItemRow } from '#tables/darkSingle/DarkSingleItemConfigLO';
import { DarkSingleModule } from './DarkSingleModule';

/** A kind of charm. */
export class DarkSingleItemVo {
  private readonly one: RewardSO;

  constructor(readonly lo: DarkSingleItemRow) {
    this.one = new RewardSO({ type: 'ITEM', code: lo.id, amount: 1 });
  }

  get id(): number {
    return this.lo.id;
  }

  get parser(): BaseRewardParser | undefined {
    return this.one.parser;
  }

  get owned(): number {
    return this.parser?.getTotalNum() ?? 0;
  }

  get isUnlock(): boolean {
    return this.lo.singleId <= DarkSingleModule.ins.challengeId;
  }

  get unlockDesc(): string {
    return `通关${DarkSingleConfigLO.get(this.lo.singleId)?.name ?? ''}解锁`;
  }
}
