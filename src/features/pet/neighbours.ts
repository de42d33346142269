import type { Id } from '#framework/Commands';
import { lateModel } from '#model/lateModel';
import type { AssistPets } from './records';

// What the companions ask of features that a build may lack.

interface Homestead {
  getPetEnterInsVo(petId: Id): { name: string } | null | undefined;
  clearPetData(): void;
  resetPetStarData(petId?: Id): void;
}

export interface SavedLineup {
  battlePetId?: Id | null;
  assistPets?: AssistPets | null;
}

export const homestead = () => lateModel<Homestead>('InstallationDataMgr');

export function savedLineups(): SavedLineup[] | undefined {
  const lineups = lateModel<{ getLineupMap(): Record<number, { info: SavedLineup }> }>('LineupModule');
  return lineups && Object.values(lineups.getLineupMap()).map(({ info }) => info);
}
