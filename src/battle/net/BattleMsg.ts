import type { Id } from '#framework/requests/Commands';

declare module '#framework/core/Listener' {
  interface EventData {
    /** The player's id is null if the boss has died. */
    DEATH: [time: number, playerId: Id | null | undefined];
  }
}

/** Events of battles, sent by the manager of the battle rooms or by `BattleNetCmd`. */
export const BattleMsg = {
  /** Data: the lineup from the server. */
  GET_MONSTER_INFO: 'GET_MONSTER_INFO',
  /** Data: the time and the player of a death in a battle of several players. */
  DEATH: 'DEATH',
  ADD_SPEED: 'ADD_SPEED',
  ANGER: 'ANGER',
  FINISH: 'FINISH',
  /** Sent before the next wave replaces the beaten one. */
  NEXT_1v1_1vN: 'NEXT_1v1_1vN',
} as const;
