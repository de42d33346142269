import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Bare, Id } from '#framework/requests/Commands';
import type { Counts } from '#framework/tally';
import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';

// Times are the server's, in milliseconds. A `goodsId` is the id of a cart, a `baseId` the row of its goods.

/** A season of the convoys. */
export interface GuardActivityVo {
  season: number;
  /** Chooses the rows of the season's tables; absent for 0. */
  group?: number;
  startTime: number;
  /** The enrolment is over. */
  readyTime: number;
  /** The road closes for good. */
  rewardTime: number;
  endTime: number;
  /** "name_id" of each server that takes part. */
  serverIds?: string[] | null;
}

export interface GuardGoodsInfo {
  id: Id;
  /** 0 or less: it belongs to no guild. */
  corpsId: Id;
  baseId: number;
  corpsIconInfo?: (CorpsFlag & { name: string }) | null;
  /** Strongholds from the start to the end. */
  path: number[];
  /** Members who escort it, and hired guards. */
  playerGuardSize: number;
  monsterSize: number;
  curHp: number;
  maxHp: number;
  /** The insured share of the hit points, in percent. */
  insurancePer: number;
  endTime: number;
}

export type GuildMember = Pick<PlayerBaseVo, 'id' | 'name' | 'score' | 'icon' | 'iconOutLine'>;

export interface GuardMonsterInfo {
  /** A row of `GuardBodyguardConfigLO`. */
  id: number;
  playerBaseVo: GuildMember;
}

/** What a look at a cart tells. */
export interface GuardViewGoodsInfo {
  curHp: number;
  insurancePer?: number;
  corpsId: Id;
  corpsName?: string | null;
  /** Its defenders by their ids: hired guards, and members. */
  monsterInfos?: Record<Id, GuardMonsterInfo> | null;
  playerInfos?: Record<Id, GuildMember> | null;
}

/** What the player's guild has done this season. */
export interface GuardCorpsInfo {
  qualification: boolean;
  goodsInfo?: GuardGoodsInfo | null;
  attackTimes: number;
  /** The grade of the goods that it may send next. */
  quality: number;
  /** Convoys that it has sent. */
  times: number;
  summonTime: number;
  playerGuardTimes: number;
  buyBodyguardTimes: number;
}

export interface GuardModuleInfo {
  corpsInfo: GuardCorpsInfo;
  score: number;
  attackTimes: number;
  streakTimes: number;
  playerAchieveIds?: number[] | null;
  corpsAchieveIds?: number[] | null;
  /** The hit points of defenders after the player's last attack, in percent. */
  id2HpPer?: Record<Id, number> | null;
  /** The carts that the player has escorted, and those whose reward is drawn. */
  guardGoodsIds?: Id[] | null;
  drawGoodsId?: Id[] | null;
  /** Insurances bought, by cart. */
  buyInsuranceTimes?: Counts | null;
  buyVitalityTimes: number;
}

export interface GuardRobResult {
  addScore?: number;
  id2Hp?: Record<Id, number> | null;
  rewardResults?: RewardRecord[] | null;
  battleReport: PackedReport;
}

export interface GuardSmashResult {
  addScore?: number;
  /** 0 or absent: the cart is destroyed. */
  curHp?: number;
  rewardResult?: RewardRecord[] | null;
  battleReports: PackedReport;
}

/** A convoy that the guild has sent. */
export interface GuardCorpsGoodsRecord {
  goodsId: Id;
  baseId: number;
  path: number[];
  /** 0 or absent: it was destroyed. */
  curHp?: number;
  endTime: number;
}

/** An attack on a cart. */
export interface GuardGoodsEventRecord {
  attackerInfo: GuildMember;
  /** The member who has defended it. */
  defenderInfo?: { name: string } | null;
  attackWin: boolean;
  /** The hired guard who has defended it. */
  guardBodyId?: number | null;
  /** The share of its health that the cart has lost; absent when it was none. */
  loseHpPer?: number;
  /** What the cart has lost. */
  rewards?: RewardRecord[] | null;
}

/** A battle of the player's. */
export interface GuardBattleRecord {
  attacker: GuildMember;
  defender: GuildMember;
  /** The attacker has won. */
  win: boolean;
  guardBodyId?: number | null;
}

export interface GuardCommands {
  [Idx.GET_MODULE_INFO](): GuardModuleInfo;
  [Idx.REFRESH](): { quality: number };
  [Idx.START_CONVOY](): { goodsInfo: GuardGoodsInfo };
  [Idx.BUY_BODYGUARD](args: { bodyguardId: number }): { rewardResult?: RewardRecord[] | null };
  [Idx.BUY_INSURANCE](args: { insuranceId: number; goodsId: Id }): { rewardResults?: RewardRecord[] | null };
  [Idx.START_GUARD](args: { goodsId: Id }): RewardRecord[];
  [Idx.SUMMON_GUARD](): Bare<number>;
  [Idx.VIEW_GOODS_INFO](args: { goodsId: Id }): GuardViewGoodsInfo;
  /** The spelling is the server's. */
  [Idx.ROB_CONVOY](args: { goodsId: Id; bobyguardId: Id }): GuardRobResult;
  [Idx.SMASH_CAR](args: { goodsId: Id }): GuardSmashResult;
  [Idx.GET_ALL_GUARD_INFO](): GuardGoodsInfo[] | null;
  [Idx.DRAW_GUARD_REWARD](args: { goodsIds: Id[] }): RewardRecord[];
  /** Without a cart it tells of the attacks on all carts of the guild. */
  [Idx.VIEW_GOODS_RECORD](args: { goodsId?: Id | undefined }): GuardGoodsEventRecord[] | null;
  [Idx.VIEW_SELF_RECORD](): GuardBattleRecord[] | null;
  [Idx.VIEW_CORPS_GUARD_RECORD](): GuardCorpsGoodsRecord[] | null;
  [Idx.DRAW_PLAYER_ACHIEVE_REWARD](args: { configIds: number[] }): RewardRecord[];
  [Idx.DRAW_CORPS_ACHIEVE_REWARD](args: { configIds: number[] }): RewardRecord[];
}
