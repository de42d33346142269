import { Enum } from '#framework/core/Enum';

/** The phases of the fighting platform, in their order. Those of its rounds are named after the winners. */
export class FightingPlatformPhase extends Enum {
  /** Places in group fighting still count. */
  static readonly PREPARE = new FightingPlatformPhase('PREPARE', 0);
  /** It is known who takes part. */
  static readonly PREPARE_END = new FightingPlatformPhase('PREPARE_END', 1);
  /** Who will be among the last eight? */
  static readonly FIRST_GUESS = new FightingPlatformPhase('FIRST_GUESS', 2);
  static readonly BATTLE_32 = new FightingPlatformPhase('BATTLE_32', 3);
  static readonly BATTLE_16 = new FightingPlatformPhase('BATTLE_16', 4);
  static readonly BATTLE_8 = new FightingPlatformPhase('BATTLE_8', 5);
  /** Who will be the champion? */
  static readonly SECOND_GUESS = new FightingPlatformPhase('SECOND_GUESS', 6);
  static readonly BATTLE_4 = new FightingPlatformPhase('BATTLE_4', 7);
  static readonly BATTLE_2 = new FightingPlatformPhase('BATTLE_2', 8);
  /** The final, and the match for the third place. */
  static readonly BATTLE_1 = new FightingPlatformPhase('BATTLE_1', 9);
  /** The results stand. */
  static readonly STOP = new FightingPlatformPhase('STOP', 10);
  /** The season is paid. */
  static readonly CLEAR = new FightingPlatformPhase('CLEAR', 11);

  isBefore(other: FightingPlatformPhase): boolean {
    return this.ordinal < other.ordinal;
  }

  get isGuess(): boolean {
    return this === FightingPlatformPhase.FIRST_GUESS || this === FightingPlatformPhase.SECOND_GUESS;
  }

  get isRound(): boolean {
    return ROUND_TABS.some((tab) => tab.includes(this));
  }
}

type Phase = FightingPlatformPhase;

/** Three rounds, in which eight players become one. */
export type RoundTab = readonly [Phase, Phase, Phase];

export const GROUP_ROUNDS: RoundTab = [
  FightingPlatformPhase.BATTLE_32,
  FightingPlatformPhase.BATTLE_16,
  FightingPlatformPhase.BATTLE_8,
];
export const FINAL_ROUNDS: RoundTab = [
  FightingPlatformPhase.BATTLE_4,
  FightingPlatformPhase.BATTLE_2,
  FightingPlatformPhase.BATTLE_1,
];
export const ROUND_TABS: readonly RoundTab[] = [GROUP_ROUNDS, FINAL_ROUNDS];
