import { PetModule } from '#features/pet/PetModule';
import { App } from '#framework/App';
import type { Id } from '#framework/Commands';
import { isSameId } from '#framework/isSameId';
import type { TableRow } from '#tables/core/TableRow';
import { InstallationStarAdditionConfigLO } from '#tables/home/InstallationStarAdditionConfigLO';
import { InstallEnterLevelConfigLO } from '#tables/home/InstallEnterLevelConfigLO';
import { InstallationDataMgr } from './InstallationDataMgr';
import type { InstallationVoData } from './InstallationVoData';
import type { Stations } from './records';

export interface StaffPlace {
  index: number;
  unlockLevel: number;
}

type StarStage = TableRow<typeof InstallationStarAdditionConfigLO>;

/** The companions who work in one building. Their stars raise what it yields. */
export class Staff {
  constructor(private readonly slot: InstallationVoData) {}

  /** Every place, also those that open with a later level. */
  get places(): readonly StaffPlace[] {
    const steps = InstallEnterLevelConfigLO.getMulti(['baseId'], [this.slot.baseId]);
    return steps.flatMap(({ level, amount }, step) => {
      const before = steps[step - 1]?.amount ?? 0;
      return Array.from({ length: amount - before }, (_, at) => ({ index: before + at, unlockLevel: level }));
    });
  }

  get openPlaces(): readonly StaffPlace[] {
    return this.places.filter((place) => this.isOpen(place));
  }

  /** The ids of those who work here, by their places. */
  get petIds(): Id[] {
    return Object.values(this.slot.entryPetIds);
  }

  /** The first free place, or -1. A view may pass a choice that has not been sent yet. */
  freePlace(showTips = false, stations: Stations = this.slot.entryPetIds): number {
    for (const place of this.places) {
      if (!this.isOpen(place)) {
        if (showTips) App.tips.toast(`${this.slot.baseLo.name}${place.unlockLevel}级解锁`);
        return -1;
      }
      if (!stations[place.index]) return place.index;
    }
    if (showTips) App.tips.toast('槽位已满');
    return -1;
  }

  /** There is a free place, and somebody who works nowhere. */
  get isWanted(): boolean {
    return this.freePlace() >= 0 && InstallationDataMgr.ins.hasCanEnterPet();
  }

  /** -1 for somebody who doesn't work here. */
  placeOf(petId: Id): number {
    const found = Object.entries(this.slot.entryPetIds).find(([, id]) => isSameId(id, petId));
    return found ? Number(found[0]) : -1;
  }

  /** Who has the most stars. */
  get bestPetId(): Id | undefined {
    const [first, ...others] = this.petIds;
    return others.reduce((best, id) => (starsOf(id) > starsOf(best) ? id : best), first);
  }

  /** Of all together. */
  get stars(): number {
    return this.petIds.reduce<number>((sum, id) => sum + starsOf(id), 0);
  }

  /** What their stars have reached. */
  get stage(): StarStage | undefined {
    const { stars } = this;
    return this.stages.filter(({ star }) => star <= stars).at(-1);
  }

  get nextStage(): StarStage | undefined {
    const { stars } = this;
    return this.stages.find(({ star }) => star > stars);
  }

  get stages(): readonly StarStage[] {
    return InstallationStarAdditionConfigLO.getMulti(['type'], [this.slot.baseLo.type]);
  }

  private isOpen({ unlockLevel }: StaffPlace): boolean {
    return unlockLevel <= this.slot.level;
  }
}

/** Somebody who has left the player counts for nothing. */
const starsOf = (petId: Id | undefined): number => (petId ? (PetModule.ins.getPet(petId)?.stage ?? 0) : 0);
