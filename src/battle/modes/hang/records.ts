import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { HangModuleIdx as Idx } from '#net/protocol/HangModuleIdx';
import type { BattleInitInfo } from '../../sim/data/BattleInitInfo';

/** How far the player has come on the main line, and what the day and the time away have brought. */
export interface HangVo {
  /** The last block that was passed; 0 before the first. */
  blocksId: number;
  /** Blocks whose chapter reward was drawn. */
  drawChapterIds: number[];
  /** Today's, free and bought. */
  sweepTimes: number;
  buySweepTimes: number;
  offlineIdleMinute: number;
  offlineRewards: RewardRecord[];
}

/** What the server says about a battle against the boss of a block. */
export interface HangBattleResult {
  rewardResult?: RewardRecord[];
  /** Written by the client: the next boss is challenged at once. */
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
  /** What an hour away brings. */
  [Idx.VIEW_AVG_OFFLINE_IDLE_REWARD](): RewardRecord[];
  [Idx.DRAW_AD_IDLE_REWARD](): RewardRecord[];
  [Idx.KILL_IDLE_MONSTER](args: { checkParam: KillCheckParam }): RewardRecord[];
  [Idx.BUY_SWEEP_TIMES](args: { times: number }): RewardRecord[];
  [Idx.DRAW_SWEEP_REWARD](): RewardRecord[];
  [Idx.SWITCH_CHAPTER](args: { chapter: number }): null;
  /** With or without what it cost. */
  [Idx.DRAW_ITEM_IDLE_REWARD](args: { itemId: number; amount: number }): CostAndReward | RewardRecord[];
  /** What one sweep would bring. */
  [Idx.GET_SWEEP_REWARD](): RewardRecord[];
}
