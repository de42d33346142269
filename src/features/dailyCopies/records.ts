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
  [Idx.COMMAND_ATTACK](args: { chapter: number; viewAd: boolean }): {
    battleInitInfo: BattleInitInfo;
    costs?: RewardRecord[];
  };
  /** `viewAd`: a video has paid for it. */
  [Idx.COMMAND_SWEEP](args: { chapter: number; viewAd: boolean }): {
    rewardResults: RewardRecord[];
    costs?: RewardRecord[];
  };
}
