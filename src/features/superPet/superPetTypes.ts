/** Where the active skill stands among a pet's slots. */
export const ACTIVE_SLOT = -1;
export const PASSIVE_SLOTS = [0, 1, 2, 3, 4, 5] as const;

/** Which pets a choice offers. */
export enum SuperPetSelectMode {
  ALL,
  SAME,
  SWALLOW,
  SEAL,
  LEARN,
}

/** The names read backwards: `UNLOCK` is a den that has yet to be opened, the others are open. */
export enum SuperPetDenState {
  UNLOCK,
  LOCK_NO_EGG,
  LOCK_HAS_EGG,
  LOCK_HAS_EGG_DONE,
}

/** `UNLOCK` is a slot that has yet to be opened. */
export enum SuperPetSkillSlotState {
  UNLOCK,
  UNLEARN,
  LEARN,
}

/** Where a slot cell stands: survey tab, pet choice, or the change window after devouring or learning. */
export enum SuperPetSkillItemType {
  ON_MAIN,
  ON_SELECT,
  ON_SWALLOW,
  ON_LEARN,
}

/** What a slot cell of the develop window is for. */
export enum SuperPetDevelopSkillItemType {
  ON_INFO,
  ON_SELECT,
  ON_SEAL,
  ON_LEARN,
}

export enum SuperPetExtendSelectType {
  SELECT_COST,
  SELECT_TARGET,
}

export enum SuperPetSwallowResult {
  NO_PASSIVE_CHANGE,
  HAS_FREE,
  NO_FREE_LIMIT,
  NO_FREE_NOT_LIMIT,
}

export enum SuperPetSkillChangeType {
  LEARN,
  SWALLOW,
}

export enum SuperPetSuccessState {
  GET,
  EXTEND,
  SWALLOW,
}

export enum SuperPetGetSkillType {
  SWALLOW,
  SKILL_BOOK,
}

export enum HandBookState {
  NEVER_OWNED = -1,
  CAN_ACTIVATE = 1,
  COMPLETE = 2,
  CAN_RAISE = 3,
  ENTERED = 4,
}

export enum GalleryState {
  TAKEN = 1,
  REACHED = 2,
  AHEAD = 3,
}
