import { PetModule } from '#features/pet/model/PetModule';
import type { PetRecord } from '#features/pet/records';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { BuildingState, MarkerState } from './buildingStates';
import { InstallationModule } from './InstallationModule';
import type { InstallationVoData } from './InstallationVoData';

interface Workers {
  /** For each kind of companion the one that counts. */
  byKind: ReadonlyMap<number, PetRecord>;
  /** Where each companion works. */
  posts: ReadonlyMap<string, InstallationVoData>;
}

/** What a guide of the homestead looks for. */
export const GuideTarget = { BUY: 1, STATION: 2, UPGRADE: 3, SPEED_UP: 4, HARVEST: 5 } as const;
export type GuideTarget = (typeof GuideTarget)[keyof typeof GuideTarget];

const GUIDE_TESTS: Readonly<Record<GuideTarget, (slot: InstallationVoData) => boolean>> = {
  [GuideTarget.BUY]: (slot) => slot.getState() === BuildingState.BUYABLE,
  // The building's marker may ask for something else first, so these two don't go by it.
  [GuideTarget.STATION]: (slot) => slot.isUnlock() && slot.isCanEnter(),
  [GuideTarget.UPGRADE]: (slot) => slot.getState() === BuildingState.UPGRADABLE,
  [GuideTarget.SPEED_UP]: (slot) => slot.getState() === BuildingState.UPGRADING,
  // Elixirs have a guide of their own.
  [GuideTarget.HARVEST]: (slot) =>
    slot.baseLo.isResource && slot.hasHarvest && slot.showState() === MarkerState.HARVEST,
};

/** Finds companions for the buildings, and the building that wants the player next. */
@SingletonM
export class InstallationDataMgr {
  declare static readonly ins: InstallationDataMgr;
  /** Kept, because it is asked for each building whenever something changes. */
  private workers: Workers | undefined;

  // Companions

  /** One companion of each kind: the one who works already, else the best. */
  petList(): PetRecord[] {
    return [...this.known.byKind.values()];
  }

  petVoToBaseId(baseId: number): PetRecord | undefined {
    return this.known.byKind.get(baseId);
  }

  /** Where the companion works. */
  getPetEnterInsVo(petId: Id | undefined): InstallationVoData | undefined {
    return this.known.posts.get(`${petId}`);
  }

  /** Whether a companion is free to work in a building. */
  hasCanEnterPet(): boolean {
    return this.petList().some(({ petId }) => !this.getPetEnterInsVo(petId));
  }

  /** The companions or their places have changed. */
  clearPetData(): void {
    this.workers = undefined;
  }

  // Buildings

  /** The building to which an idle queue leads. */
  emptyLocateVo(): InstallationVoData | undefined {
    const { BUYABLE, UNMET, LOCKED } = BuildingState;
    return this.lowestUpgradable ?? this.firstIn(BUYABLE) ?? this.firstIn(UNMET) ?? this.firstIn(LOCKED) ?? slots()[0];
  }

  /** The building to which the arrow at the edge of the screen leads. */
  canBuildLocateVo(): InstallationVoData | undefined {
    return this.firstIn(BuildingState.BUYABLE) ?? this.lowestUpgradable;
  }

  /** The building to which a guide leads: of this kind, or this very one, when they are named. */
  canBuildGuideStateInfo(target: GuideTarget, baseId?: number, index?: number): InstallationVoData | undefined {
    const isMeant = (slot: InstallationVoData) =>
      (!baseId || slot.baseId === baseId) && (!index || slot.index === index) && GUIDE_TESTS[target](slot);
    return slots().find(isMeant);
  }

  private get lowestUpgradable(): InstallationVoData | undefined {
    const [first, ...others] = slots().filter((slot) => slot.getState() === BuildingState.UPGRADABLE);
    return others.reduce((lowest, slot) => (lowest && slot.level < lowest.level ? slot : lowest), first);
  }

  private firstIn(state: BuildingState): InstallationVoData | undefined {
    return slots().find((slot) => slot.getState() === state);
  }

  private get known(): Workers {
    this.workers ??= findWorkers();
    return this.workers;
  }
}

const slots = () => InstallationModule.ins.slots;

function findWorkers(): Workers {
  const byKind = new Map<number, PetRecord>();
  for (const pet of PetModule.ins.petList) {
    const best = byKind.get(pet.baseId);
    if (!best || isBetter(pet, best)) byKind.set(pet.baseId, pet);
  }
  const posts = new Map<string, InstallationVoData>();
  for (const slot of slots()) {
    for (const petId of slot.staff.enterPetInfos()) {
      if (!posts.has(`${petId}`)) posts.set(`${petId}`, slot);
      const pet = PetModule.ins.getPet(petId)?.vo;
      if (pet) byKind.set(pet.baseId, pet);
    }
  }
  return { byKind, posts };
}

const isBetter = (pet: PetRecord, other: PetRecord) =>
  pet.stageLv > other.stageLv || (pet.stageLv === other.stageLv && pet.level > other.level);
