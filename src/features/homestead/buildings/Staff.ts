import { PetModule } from '#features/pet/model/PetModule';
import type { PetRecord } from '#features/pet/records';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { TableRow } from '#tables/core/TableRow';
import { InstallationStarAdditionConfigLO } from '#tables/home/InstallationStarAdditionConfigLO';
import { InstallEnterLevelConfigLO } from '#tables/home/InstallEnterLevelConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { InstallationDataMgr } from './InstallationDataMgr';
import type { InstallationVoData } from './InstallationVoData';
import type { Stations } from './records';

export interface StaffPlace {
  index: number;
  unlockLevel: number;
}

/** A companion who could work in a building. Without a record it is one whom the player doesn't have yet. */
export interface Candidate {
  baseId: number;
  pet?: PetRecord;
}

export type StarStage = TableRow<typeof InstallationStarAdditionConfigLO>;

/** The companions who work in one building. Their stars raise what it yields. */
export class Staff {
  constructor(private readonly slot: InstallationVoData) {}

  /** Every place, also those that open with a later level. */
  enterLevelInfo(): readonly StaffPlace[] {
    const steps = InstallEnterLevelConfigLO.getMulti(['baseId'], [this.slot.baseId]);
    return steps.flatMap(({ level, amount }, step) => {
      const before = steps[step - 1]?.amount ?? 0;
      return Array.from({ length: amount - before }, (_, at) => ({ index: before + at, unlockLevel: level }));
    });
  }

  unlockEnterInfos(): readonly StaffPlace[] {
    return this.enterLevelInfo().filter((place) => this.isOpen(place));
  }

  /** The ids of those who work here, by their places. */
  enterPetInfos(): Id[] {
    return Object.values(this.slot.entryPetIds);
  }

  /** The first free place, or -1. A view may pass a choice that has not been sent yet. */
  checkPetCanEnterIndex(showTips = false, stations: Stations = this.slot.entryPetIds): number {
    for (const place of this.enterLevelInfo()) {
      if (!this.isOpen(place)) {
        if (showTips) App.tips.toast(`${this.slot.baseLo.name}${place.unlockLevel}级解锁`);
        return -1;
      }
      if (!stations[place.index]) return place.index;
    }
    if (showTips) App.tips.toast('槽位已满');
    return -1;
  }

  /** Whether there is a free place, and a companion who works nowhere. */
  checkCanEnterPet(): boolean {
    return this.checkPetCanEnterIndex() >= 0 && InstallationDataMgr.ins.hasCanEnterPet();
  }

  /** One companion of each kind, and those who would suit the building and are missing. The likeliest come first. */
  petList(): Candidate[] {
    const owned: Candidate[] = InstallationDataMgr.ins.petList().map((pet) => ({ baseId: pet.baseId, pet }));
    const isMissing = (kind: number) => !owned.some(({ baseId }) => baseId === kind);
    const missing = (this.slot.baseLo.petIds ?? []).filter(isMissing).map((baseId) => ({ baseId }));
    const ranked = [...owned, ...missing].map((candidate) => ({ candidate, rank: this.rankOf(candidate) }));
    return ranked.sort((a, b) => b.rank - a.rank).map(({ candidate }) => candidate);
  }

  suits(baseId: number): boolean {
    return this.slot.baseLo.petIds?.includes(baseId) ?? false;
  }

  /** -1 for a companion who doesn't work here. */
  enterPetIndex(petId: Id): number {
    const found = Object.entries(this.slot.entryPetIds).find(([, id]) => isSameId(id, petId));
    return found ? Number(found[0]) : -1;
  }

  /** The companion with the most stars. */
  maxValuePetOnlyId(): Id | undefined {
    const [first, ...others] = this.enterPetInfos();
    return others.reduce((best, id) => (starsOf(id) > starsOf(best) ? id : best), first);
  }

  petTotalStar(): number {
    return this.enterPetInfos().reduce<number>((sum, id) => sum + starsOf(id), 0);
  }

  /** What their stars have reached. */
  curStageLo(): StarStage | undefined {
    const stars = this.petTotalStar();
    return this.stages.filter(({ star }) => star <= stars).at(-1);
  }

  nextStageLo(): StarStage | undefined {
    const stars = this.petTotalStar();
    return this.stages.find(({ star }) => star > stars);
  }

  get stages(): readonly StarStage[] {
    return InstallationStarAdditionConfigLO.getMulti(['type'], [this.slot.baseLo.type]);
  }

  /** By where they are, then who suits the building, then stars, then quality. */
  private rankOf({ baseId, pet }: Candidate): number {
    const post = pet && InstallationDataMgr.ins.getPetEnterInsVo(pet.petId);
    const availability = !pet ? 0 : !post ? 2 : post.baseId === this.slot.baseId ? 3 : 1;
    const merit = 100 * (pet?.stageLv ?? 0) + (PetBaseConfigLO.get(baseId)?.quality ?? 0);
    return 1e9 * availability + (this.suits(baseId) ? 1e6 : 0) + merit;
  }

  private isOpen({ unlockLevel }: StaffPlace): boolean {
    return unlockLevel <= this.slot.level;
  }
}

/** A companion who has left the player counts for nothing. */
const starsOf = (petId: Id | undefined): number => (petId ? (PetModule.ins.getPet(petId)?.stage ?? 0) : 0);
