import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DailySingleModuleIdx as Idx } from '#net/protocol/DailySingleModuleIdx';

export interface DailyCopiesInfo {
  /** The chapters that are cleared. */
  passSet?: number[];
  /** One entry for each kind that the player has. */
  times?: Record<number, { times: number; buyTimes: number }>;
  dailySweepTimes?: number;
  /** Sweeps on the privilege, which are free. */
  playBuffSweepTimes?: number;
}

export interface DailyCopiesCommands {
  [Idx.COMMAND_ENTER](args: { chapter: number }): Bare<number>;
  [Idx.COMMAND_ATTACK](args: { chapter: number; viewAd: null }): {
    battleInitInfo: BattleInitInfo;
    costs?: RewardRecord[];
  };
  /** `viewAd`: a video has paid for it; else it is empty, never false. */
  [Idx.COMMAND_SWEEP](args: { chapter: number; viewAd: true | null }): {
    rewardResults: RewardRecord[];
    costs?: RewardRecord[];
  };
}
