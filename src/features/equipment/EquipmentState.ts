import type { Id } from '#framework/requests/Commands';

/** What the player does with a soul, and what the detail window shows it for. */
export enum EquipmentState {
  WEAR = 0,
  REPLACE = 1,
  DECOMPOSE = 2,
  WASH = 3,
  WASH_SAVE = 4,
  STRENGTHEN = 5,
  ALLSTRENGTHEN = 6,
  HANDBOOK = 7,
  ACTIVEHANDBOOK = 8,
  LOCK = 9,
  PUT = 10,
  REMOVE = 11,
}

/** The kinds that are requests, each with what it takes. */
export type EquipmentOperation =
  | [kind: EquipmentState.WEAR, id: Id]
  | [kind: EquipmentState.STRENGTHEN, slotType: string]
  | [kind: EquipmentState.ALLSTRENGTHEN]
  | [kind: EquipmentState.DECOMPOSE, ids: readonly Id[]]
  | [kind: EquipmentState.WASH, id: Id, lockedIndexes: readonly number[]]
  | [kind: EquipmentState.WASH_SAVE, id: Id, save: boolean]
  | [kind: EquipmentState.ACTIVEHANDBOOK, baseIds: readonly number[]]
  | [kind: EquipmentState.LOCK, id: Id, locked: boolean];
