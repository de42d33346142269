import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { HangModuleIdx as Idx } from '#net/protocol/HangModuleIdx';
import type { BattleInitInfo } from '../../sim/data/BattleInitInfo';

/** The player's progress on the main line, and the day's sweeps and idle rewards. */
export interface HangVo {
  /** Id of the last beaten block. 0 before the first. */
  blocksId: number;
  /** Ids of the blocks whose chapter reward was drawn. */
  drawChapterIds: number[];
  /** The sweeps used today, free and bought ones. */
  sweepTimes: number;
  buySweepTimes: number;
  offlineIdleMinute: number;
  offlineRewards: RewardRecord[];
}

/** The server's result of a battle against the boss of a block. */
export interface HangBattleResult {
  rewardResult?: RewardRecord[];
  /** Set by the client if the next boss is challenged at once. */
  autoToNext?: boolean;
}

/** Tells the server of one kill. */
export interface KillCheckParam {
  heroAttackInfos: null;
  wave: number;
  amount: number;
  monsterRecover: number;
  elite: boolean;
}

export interface HangCommands {
  [Idx.COOMAND_ATTACK_BOSS](): { battleInitInfo: BattleInitInfo };
  [Idx.COMMAND_DRAW_CHAPTER](args: { blockId: number }): RewardRecord[];
  [Idx.COMMAND_GET_INFO](): HangVo;
  [Idx.IDLE](): null;
  [Idx.DRAW_OFFLINE_IDLE_REWARD](): { rewardResult: RewardRecord[] };
  /** The rewards of one hour away. */
  [Idx.VIEW_AVG_OFFLINE_IDLE_REWARD](): RewardRecord[];
  [Idx.DRAW_AD_IDLE_REWARD](): RewardRecord[];
  [Idx.KILL_IDLE_MONSTER](args: { checkParam: KillCheckParam }): RewardRecord[];
  [Idx.BUY_SWEEP_TIMES](args: { times: number }): RewardRecord[];
  [Idx.DRAW_SWEEP_REWARD](): RewardRecord[];
  [Idx.SWITCH_CHAPTER](args: { chapter: number }): null;
  /** The reply has the rewards, with or without the cost. */
  [Idx.DRAW_ITEM_IDLE_REWARD](args: { itemId: number; amount: number }): CostAndReward | RewardRecord[];
  /** The rewards that one sweep would bring. */
  [Idx.GET_SWEEP_REWARD](): RewardRecord[];
}
