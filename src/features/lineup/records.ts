import type { Id } from '#framework/requests/Commands';
import type { LineupModuleIdx as Idx } from '#net/protocol/LineupModuleIdx';

/** Who stands in each filled place. */
export type Places<Fighter = number> = Record<number, Fighter>;

export interface LineupRecord {
  /** 0: none. */
  role: number;
  /** Cards by the `slotId` of their slot. */
  mainSlot2Id: Places;
  assistSlot2Id: Places;
  /** 0: none. */
  battlePetId: Id;
  assistPets: Places<Id>;
  /** Immortals by the id of their battle row. */
  battleMap: Places;
  /** Hidden weapons by the id of their slot. */
  dartsIds: Places;
}

/** The server leaves out what is empty. */
export type SentLineup = Partial<LineupRecord>;

export interface LineupLoginInfo {
  /** By the lineup's number; lineups that were never saved are absent. */
  lineupInfos?: Record<number, SentLineup>;
}

export interface LineupCommands {
  [Idx.DEPLOY](args: { lineupInfos: Record<number, LineupRecord> }): null;
  [Idx.DEPLOY_CHOICE](args: { type: string; lineupIndexes: readonly number[] }): null;
}

/** A record of its own, with every field and no other. */
export function copyLineup(sent: SentLineup): LineupRecord {
  return {
    role: sent.role ?? 0,
    mainSlot2Id: { ...sent.mainSlot2Id },
    assistSlot2Id: { ...sent.assistSlot2Id },
    battlePetId: sent.battlePetId ?? 0,
    assistPets: { ...sent.assistPets },
    battleMap: { ...sent.battleMap },
    dartsIds: { ...sent.dartsIds },
  };
}

export const emptyLineup = (role = 0): LineupRecord => copyLineup({ role });
