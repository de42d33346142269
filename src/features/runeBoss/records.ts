import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { RuneBossModuleIdx as Idx } from '#net/protocol/RuneBossModuleIdx';

export interface RuneBossInfo {
  /** The one that was attacked today: no other can be. */
  dailyAttackBossId?: Id | null;
  /** The best of the day. */
  dailyDamage?: number;
  /** The sum of the day, whatever its name says. */
  weeklyDamage?: number;
  dailyBuyTimes?: number;
  /** Attacks and sweeps. */
  dailyAttackTimes?: number;
  /** The damage rewards that are claimed. */
  damageDraws?: number[];
}

export interface RuneBossCommands {
  [Idx.ATTACK](args: { bossId: Id }): { battleSettleVo: { battleInitInfo: BattleInitInfo } };
  /** Sweeps a boss. The spelling is given. */
  [Idx.SWAP](args: { bossId: Id }): { damage: number };
  [Idx.BUY_CHALLENGE_ITEM](args: { amount: number }): RewardRecord[];
  [Idx.ONE_KEY_DRAW_DAMAGE_REWARD](): { rewardResult: RewardRecord[]; ids: number[] };
}
