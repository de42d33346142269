import { Enum } from '#framework/core/Enum';

/** The phases of the king battle, in their order. Those of its rounds are named after the players who are left. */
export class KingBattlePhase extends Enum {
  static readonly PREPARE = new KingBattlePhase('PREPARE', 0);
  /** It is known who takes part. */
  static readonly PREPARE_END = new KingBattlePhase('PREPARE_END', 1);
  static readonly SEA_ELECTION = new KingBattlePhase('SEA_ELECTION', 2);
  static readonly SEA_ELECTION_1 = new KingBattlePhase('SEA_ELECTION_1', 3);
  static readonly SEA_ELECTION_2 = new KingBattlePhase('SEA_ELECTION_2', 4);
  static readonly SEA_ELECTION_3 = new KingBattlePhase('SEA_ELECTION_3', 5);
  static readonly SEA_ELECTION_4 = new KingBattlePhase('SEA_ELECTION_4', 6);
  static readonly SEA_ELECTION_5 = new KingBattlePhase('SEA_ELECTION_5', 7);
  static readonly KING_BATTLE_256 = new KingBattlePhase('KING_BATTLE_256', 8);
  static readonly KING_BATTLE_128 = new KingBattlePhase('KING_BATTLE_128', 9);
  static readonly KING_BATTLE_64 = new KingBattlePhase('KING_BATTLE_64', 10);
  static readonly KING_BATTLE_32 = new KingBattlePhase('KING_BATTLE_32', 11);
  static readonly KING_BATTLE_1 = new KingBattlePhase('KING_BATTLE_1', 12);
  static readonly KING_BATTLE_2 = new KingBattlePhase('KING_BATTLE_2', 13);
  static readonly KING_BATTLE_3 = new KingBattlePhase('KING_BATTLE_3', 14);
  static readonly KING_BATTLE_4 = new KingBattlePhase('KING_BATTLE_4', 15);
  /** The final. */
  static readonly KING_BATTLE_5 = new KingBattlePhase('KING_BATTLE_5', 16);
  /** The champion is celebrated. */
  static readonly STOP = new KingBattlePhase('STOP', 17);
  static readonly CLEAR = new KingBattlePhase('CLEAR', 18);

  isBefore(other: KingBattlePhase): boolean {
    return this.ordinal < other.ordinal;
  }

  get isRound(): boolean {
    return !this.isBefore(KingBattlePhase.KING_BATTLE_256) && this.isBefore(KingBattlePhase.STOP);
  }
}

/** What one tab shows: three rounds, in which eight players become one. */
export type PhaseTab = readonly [KingBattlePhase, KingBattlePhase, KingBattlePhase];

export const PHASE_TABS: readonly PhaseTab[] = [
  [KingBattlePhase.KING_BATTLE_256, KingBattlePhase.KING_BATTLE_128, KingBattlePhase.KING_BATTLE_64],
  [KingBattlePhase.KING_BATTLE_32, KingBattlePhase.KING_BATTLE_1, KingBattlePhase.KING_BATTLE_2],
  [KingBattlePhase.KING_BATTLE_3, KingBattlePhase.KING_BATTLE_4, KingBattlePhase.KING_BATTLE_5],
];
