import type { DarkSingleStageRow } from '#tables/darkSingle/DarkSingleConfigLO';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { DarkSingleModule } from './DarkSingleModule';

/** One stage of the ladder. */
export class DarkSingleStageVo {
  /** The energy that brings the boss. */
  readonly bossUnlockScore = DarkSingleConfigValueLO.DARK_SINGLE_ELITE_PROGRESS;
  /** Seconds for the run, and for its boss. */
  readonly duration = DarkSingleConfigValueLO.DARK_SINGLE_DURATION;
  readonly bossAttackTime = DarkSingleConfigValueLO.DARK_SINGLE_BOSS_DURATION;

  constructor(readonly config: DarkSingleStageRow) {}

  get id(): number {
    return this.config.id;
  }

  get name(): string {
    return this.config.name;
  }

  /** Whether the stage is cleared. */
  get isChallenge(): boolean {
    return this.id <= DarkSingleModule.ins.challengeId;
  }

  get isUnlock(): boolean {
    return this.id - 1 <= DarkSingleModule.ins.challengeId;
  }
}
