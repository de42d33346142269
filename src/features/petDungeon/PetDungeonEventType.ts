import type { Id } from '#framework/requests/Commands';

/** What a run can meet. `PetDungeonEventConfigLO` names the first six. */
export const PetDungeonEventType = {
  BOX: 'BOX',
  REWARD: 'REWARD',
  TREATMENT: 'TREATMENT',
  BUFF: 'BUFF',
  MONSTER: 'MONSTER',
  /** A monster that guards a box of buffs. */
  MONSTER_BUFF: 'MONSTER_BUFF',
  /** After the last day. It has no row: its type is also its id. */
  BOSS: 'BOSS',
  /** Before the first day. It has no row either. */
  INIT_SKILL: 'INIT_SKILL',
} as const;
export type PetDungeonEventType = (typeof PetDungeonEventType)[keyof typeof PetDungeonEventType];

/** The id of a row, or the type of one of the two events without a row. */
export type EventId = Id;
