import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';

/** Server milliseconds; all 0 when no event is planned. */
export interface BossDates {
  prepare: number;
  start: number;
  /** The time from which on players may rob each other; 0: from the start. */
  robber: number;
  end: number;
  /** The age of the server in days. */
  days: number;
}

/** What the player has used up today, and the dates of the event when the server has any to tell. */
export interface FamousBossInfo {
  FamousBossDateInfo?: BossDates | null;
  attackPlayerTimes?: number;
  challengeBossTimes?: number;
}

/** A gain of score, from the boss or from another player. */
export interface ScoreRecord {
  attacker: Id;
  attackerName: string;
  /** Absent when it came from the boss. */
  defender?: Id;
  defenderName?: string;
  score: number;
}

/** How the player stands in the running event. */
export interface FamousBossEnterVo {
  /** Row of `BossSettingLO`. */
  appearenceId: number;
  /** What all players have gained, the newest last. */
  historyVoQueue: ScoreRecord[];
  /** The robberies of the player. */
  historyVos: ScoreRecord[];
  score: number;
  deathTimes: number;
  /** 0 while the player lives. */
  nextReviveTime: number;
  attackBossCd: number;
  robberCd: number;
}

export interface FamousBossCommands {
  [Idx.INFO](): FamousBossInfo;
  [Idx.ENTER](): FamousBossEnterVo;
  /** The battle comes by a push. */
  [Idx.ATTACK_BOSS](): { attackBossCd: number };
  /** Robs another player. */
  [Idx.ATTACK_PVP](args: { target: Id }): { battleInitInfo: BattleInitInfo };
  [Idx.REVIVE](): RewardRecord[];
}
