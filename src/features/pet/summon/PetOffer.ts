import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import type { OfferRecord, OfferRecords, PetLoginData } from '../records';

export interface OfferEntry extends OfferRecord {
  tempKey: string;
}

/** The companions that can be summoned now, and the counters that promise better ones. */
export class PetOffer {
  tempPet: OfferRecords;
  /** Used today. */
  freeRefreshCount: number;
  /** Refreshes since the last offer of high quality. */
  floodRefresh: number;
  /** Offers of high quality on the way to the chosen companion. */
  floodTimes: number;
  readonly refreshTotalCount: number;
  private chosenKind: number;

  constructor(data: Partial<PetLoginData> = {}) {
    this.tempPet = data.tempPet ?? {};
    this.freeRefreshCount = data.freeRefresh ?? 0;
    this.floodRefresh = data.floodRefresh ?? 0;
    this.floodTimes = data.defineQualities ?? 0;
    this.refreshTotalCount = data.refreshTotal ?? 0;
    this.chosenKind = data.selectGodPetId ?? 0;
  }

  get tempList(): OfferEntry[] {
    return Object.entries(this.tempPet).map(([tempKey, record]) => ({ ...record, tempKey }));
  }

  /** The kind that the player waits for; the first of high quality until they choose. */
  get floodPetId(): number {
    return this.chosenKind || (this.getAllFloodPet(PetValueConfigLO.DEFINE_REFRESH_PET_QUALITY)[0]?.id ?? 0);
  }
  set floodPetId(kind: number) {
    this.chosenKind = kind;
  }

  getAllFloodPet(quality: number) {
    return PetBaseConfigLO.getAll().filter((row) => row.quality >= quality);
  }

  /** The server doesn't send the counters; they are kept in step with it here. */
  refresh(records: OfferRecords, isFree: boolean): void {
    const { DEFINE_REFRESH_PET_QUALITY, DEFINE_REFRESH_PET_TIMES, PET_REFRESH_FLOOD_TIMES } = PetValueConfigLO;
    const limit = PrivilegeMgr.getValue(PrivilegeType.PET_REFRESH) || PET_REFRESH_FLOOD_TIMES;
    this.tempPet = records;
    const isHigh = this.tempList.some((entry) => qualityOf(entry) >= DEFINE_REFRESH_PET_QUALITY);
    if (isHigh) this.floodTimes++;
    if (this.floodTimes >= DEFINE_REFRESH_PET_TIMES) this.floodTimes = 0;
    if (isFree) this.freeRefreshCount++;
    this.floodRefresh++;
    if (isHigh || this.floodRefresh >= limit) this.floodRefresh = 0;
  }

  /** Whether one of at least this quality has not been summoned yet. */
  holds(quality: number): boolean {
    return this.tempList.some((entry) => !entry.wish && qualityOf(entry) >= quality);
  }
}

function qualityOf({ petId }: OfferRecord): number {
  return PetBaseConfigLO.get(petId)?.quality ?? 0;
}
