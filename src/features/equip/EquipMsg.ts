import type { Id } from '#framework/requests/Commands';

declare module '#framework/core/Listener' {
  interface EventData {
    EQUIP_DROP_DECOMPOSE_FINISH: readonly Id[];
    REPLACE_EQUIP_CHANGE: readonly Id[];
    WEAR_EQUIP_CHANGE: readonly Id[];
  }
}

/** What `EquipModule` tells its views. A drop on the ground waits for an event whose ids name its piece. */
export enum EquipMsg {
  EQUIP_RECONNECT = 'EQUIP_RECONNECT',
  /** The pieces have changed, told once for several drops, or the day's count was reset. */
  EQUIP_CHANGE = 'EQUIP_CHANGE',
  EQUIP_HISTORY_CHANGE = 'EQUIP_HISTORY_CHANGE',
  /** With the ids. */
  WEAR_EQUIP_CHANGE = 'WEAR_EQUIP_CHANGE',
  /** With the ids. */
  REPLACE_EQUIP_CHANGE = 'REPLACE_EQUIP_CHANGE',
  WEAR_DECOMPOSE_EQUIP_CHANGE = 'WEAR_DECOMPOSE_EQUIP_CHANGE',
  /** With the ids, unless it was the one piece of an offer. */
  DECOMPOSE_EQUIP_CHANGE = 'DECOMPOSE_EQUIP_CHANGE',
  /** With the ids: the server has decomposed them. */
  EQUIP_DROP_DECOMPOSE_FINISH = 'EQUIP_DROP_DECOMPOSE_FINISH',
}

/** The events after which other pieces are worn. */
export const WORN_EQUIP_EVENTS = [
  EquipMsg.WEAR_EQUIP_CHANGE,
  EquipMsg.REPLACE_EQUIP_CHANGE,
  EquipMsg.WEAR_DECOMPOSE_EQUIP_CHANGE,
] as const;
