import type { Id } from '#framework/requests/Commands';

/** Why a piece is shown, and so which buttons it has. */
export enum EquipDetailState {
  /** For itself, with the way to the gear scene. */
  OWN = 1,
  /** To be worn or decomposed. */
  CANDIDATE = 2,
  LOOKING = 3,
}

/** What the buttons of a candidate do. */
export interface EquipOptions {
  decomposeHandler(id: Id): void;
  replaceHandler(id: Id): void;
  wearHandler(id: Id): void;
  closeHandlder(id: Id): void;
}
