import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { SparModuleIdx as Idx } from '#net/protocol/SparModuleIdx';

export interface SparInfo {
  /** The time of the last invitation. */
  initiateTime?: number | null;
  dailyDrawTimes?: number | null;
  /** The spars whose reward waits. */
  rewardMap?: Record<Id, boolean> | null;
}

/** What the card of an invitation says. */
export interface SparInvitation {
  id: Id;
  /** The martial art that is shown. */
  maBaseId?: number;
  role?: number;
  fight?: number;
  /** Another player has accepted. */
  finish?: boolean;
}

/** What the card of a finished spar says. */
export interface SparOutcome {
  id: Id;
  /** The player who has accepted. */
  attacker?: { id: Id; name: string; roleId: number; score?: number };
  /** The player who has invited, alone in the list. */
  player?: { id: Id; name: string; skin: number; fight?: number }[];
  attackBaseId?: number;
  defendBaseId?: number;
  /** Name of a `BattleResult`. */
  win: string;
  /** Absent when nothing is paid. */
  rewards?: unknown;
}

export interface SparCommands {
  [Idx.INITIATE_SPAR](): unknown;
  [Idx.SPAR](args: { sparId: Id }): { battleReport: PackedReport; rewardResults: RewardRecord[] };
  [Idx.DRAW_REWARD](args: { sparId: Id }): RewardRecord[];
}
