import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { RankedPlayer } from '#features/ranking/records';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { CorpsSceretModuleIdx as Idx } from '#net/protocol/CorpsSceretModuleIdx';

export interface SecretRankItem {
  damage: number;
  playerVo: RankedPlayer;
}

/** Without a guild all of it is absent. */
export interface SecretInfo {
  /** The player's attacks of today, and how many of them were bought. */
  attackTimes?: number;
  buyTimes?: number;
  /** The chests that the player has drawn. */
  drawSegRewards?: number[];
  /** The boss that is awake, and its difficulty. */
  baseId?: number | null;
  level?: number;
  currentHp?: number;
  totalHp?: number;
  rankItems?: SecretRankItem[] | null;
  /** How often the guild has woken it today. */
  dailyOpenTimes?: number;
}

export type SecretHealth = Pick<SecretInfo, 'currentHp' | 'rankItems'>;

/** What an attack has come to. */
export interface SecretVerdict {
  damage: number;
  rewardResults?: RewardRecord[];
  /** The reward for the last blow. */
  killRewardResult?: RewardRecord[];
}

export interface CorpsSecretCommands {
  [Idx.GET_SCERET_INFO](): SecretInfo | null;
  [Idx.ATTACK](): { battleInitInfo: BattleInitInfo } | null;
  [Idx.OPEN_SCERET](): { corpsSceretInfo: SecretInfo; costs?: RewardRecord[] };
  [Idx.DRAW_SEG_REWARD](args: { boxId: number }): RewardRecord[];
  [Idx.BUY_ATTACK_TIMES](args: { times: number }): RewardRecord[];
  [Idx.GET_RANK_LIST](): SecretRankItem[];
}
