import type { BattleFighterVo, BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DarkSingleModuleIdx as Idx } from '#net/protocol/DarkSingleModuleIdx';

export interface DarkSingleInfo {
  /** The highest stage that is cleared. */
  singleId: number;
  drawDaily: boolean;
}

/** `times` is the multiple; `costIds` has a charm once for each copy. */
interface Entrance {
  singleId: number;
  times: number;
  costIds: readonly number[];
}

export interface EnterReply {
  mapId: number;
  /** The boss comes later. */
  battleInitInfo: Omit<BattleInitInfo, 'defendVo'>;
  /** In percent. */
  difficultyChange?: number;
}

export interface KillReply {
  rewardList?: RewardRecord[];
  addProgress?: number;
}

export interface MapEndReply {
  rewardList?: RewardRecord[];
  buffId?: number;
  /** Behind the upper door, and behind the lower one. */
  randomMaps?: number[];
}

export interface Settlement {
  costs?: RewardRecord[];
  rewards?: RewardRecord[];
}

export interface DarkSingleCommands {
  [Idx.INFO](): DarkSingleInfo;
  [Idx.ATTACK](args: Entrance): Settlement;
  [Idx.DAILY_DRAW](): RewardRecord[];
  [Idx.ADVERTISEMENT](): RewardRecord[];
  [Idx.ENTER](args: Entrance): EnterReply;
  [Idx.KILL_MONSTER](args: { elite: boolean }): KillReply;
  [Idx.FINISH_WAVE](args: { finish: boolean }): MapEndReply;
  [Idx.CHOICE_MAP](args: { index: number }): Bare<number>;
  [Idx.FINISH](): Settlement;
  [Idx.REFRESH_BOSS](): BattleFighterVo;
}
