import type { Id } from '#framework/requests/Commands';

declare module '#framework/core/Listener' {
  interface EventData {
    /** The boss has no player. */
    DEATH: [time: number, playerId: Id | null | undefined];
  }
}

/** Events of battles, on the manager of the battle rooms or on `BattleNetCmd`. */
export const BattleMsg = {
  /** Data: the lineup that the server has told. */
  GET_MONSTER_INFO: 'GET_MONSTER_INFO',
  /** Data: when and who died in a battle of several players. */
  DEATH: 'DEATH',
  ADD_SPEED: 'ADD_SPEED',
  ANGER: 'ANGER',
  FINISH: 'FINISH',
  /** The next wave is about to take the place of the beaten one. */
  NEXT_1v1_1vN: 'NEXT_1v1_1vN',
} as const;
