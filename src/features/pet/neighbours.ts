import type { Id } from '#framework/Commands';
import { lateModel } from '#model/lateModel';

// What the companions ask of features that a build may lack.

interface Homestead {
  getPetEnterInsVo(petId: Id): { name: string } | null | undefined;
  clearPetData(): void;
  resetPetStarData(petId?: Id): void;
}

export const homestead = () => lateModel<Homestead>('InstallationDataMgr');
