import type { Achiever } from '#features/firstAchieve/FirstAchieveModel';
import type { Bare, Id } from '#framework/requests/Commands';
import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';

/** A passive of a companion. */
export interface PetBuffRecord {
  buffId: number;
  quality: number;
  level: number;
  /** A wash leaves it as it is. */
  lock?: boolean;
}

/** Passives by their key: 0 to 3 are the base ones, higher keys come with souls. */
export type PetBuffRecords = Record<string, PetBuffRecord>;

export interface PetRecord {
  petId: Id;
  /** The kind of companion. */
  baseId: number;
  level: number;
  /** Stars. */
  stageLv: number;
  soulLevel: number;
  lockStatus: boolean;
  buffVos?: PetBuffRecords | null;
  /** A wash that is neither saved nor dropped yet. */
  succinctBuffList?: PetBuffRecords | null;
  /** The soul passives on offer after a place was opened. */
  skillTemp?: PetBuffRecords | null;
}

/** Companion ids by position; an empty position may be listed with null. */
export type AssistPets = Record<number, Id | null>;

/** One companion of the summon offer. */
export interface OfferRecord {
  /** A kind, in spite of its name. */
  petId: number;
  /** Whether the companion has been summoned. */
  wish: boolean;
}

export type OfferRecords = Record<string, OfferRecord>;

export interface CommonLevel {
  commonExp: number;
  commonLevel: number;
}

/** Who was the first to reach each achievement of the kind `id`. */
export interface FirstAchievers {
  id: number;
  firstAchieveMap: Record<number, Id>;
}

export interface AchievementPush {
  baseId: number;
  achievementIds: number[];
  playerId: Id;
}

export interface AchievementInfo {
  achievementId: number;
  playerBaseVo: Achiever;
}

export interface PetLoginData extends CommonLevel {
  petVoList: PetRecord[];
  battlePetId: Id | null;
  assistPets: AssistPets;
  /** The kinds ever owned. */
  pets: number[];
  /** The most stars that each kind has had. */
  historyPetStage: Record<number, number>;
  /** The activated bonds. */
  trammels: number[];
  tempPet: OfferRecords;
  freeRefresh: number;
  floodRefresh: number;
  refreshTotal: number;
  defineQualities: number;
  selectGodPetId: number;
  commonExpTemp: Record<string, number>;
  petAchievementInfos: FirstAchievers[];
  petDrawAchievementInfos: Record<string, number[]>;
  /** The companions of each lineup, by its number. */
  lineupInfos?: Record<number, { battlePetId: Id | null; assistPetIds: AssistPets }> | null;
}

interface Paid {
  costs: readonly RewardRecord[];
}

/** The server answers these with a bare code, and may refuse them in an envelope. */
export type ResultCode = number | { code: number };

export interface PetCommands {
  [Idx.PET_EAT_EXP](args: { petId: Id }): Paid & { infoVo: Pick<PetRecord, 'petId' | 'level'> };
  [Idx.PET_BATTLE](args: { petId: Id }): Bare<ResultCode>;
  [Idx.PET_BUY_CELL](): Paid;
  [Idx.PET_REFRESH](args: { free: boolean }): Paid & { tempPets: OfferRecords };
  [Idx.PET_WISH](args: { tempKey: string }): CostAndReward;
  [Idx.PET_RELEASE](args: { petId: Id }): RewardRecord[];
  [Idx.PET_RESET](args: { petId: Id }): CostAndReward;
  [Idx.PET_SWALLOW](args: { petId: Id; costPetIds: Id[] }): { petVo: PetRecord };
  [Idx.PET_UPGRADE](args: { petId: Id }): Paid & { petVo: PetRecord };
  [Idx.PET_TRAMMEL](args: { trammelsId: number }): RewardRecord[];
  [Idx.PET_LOCK](args: { petId: Id; lockStatus: boolean }): Bare<ResultCode>;
  [Idx.SOUL_LEVEL_UP](args: { petId: Id }): Paid;
  [Idx.SOUL_UNLOCK_SLOT](args: { petId: Id; slotId: number }): { skillTemp: PetBuffRecords };
  /** `skillId` is a key of `skillTemp`. */
  [Idx.SELECT_SKILL](args: { petId: Id; skillId: number }): Bare<ResultCode>;
  [Idx.SELECT_GOD_PET](args: { petConfigId: number }): Bare<ResultCode>;
  [Idx.ASSIST_PETS](args: { assistPets: AssistPets }): Bare<ResultCode>;
  [Idx.DRAW_COMMON_EXP](): CommonLevel;
  [Idx.SUCCINCT_LOCK](args: { petId: Id; key: number; lockStatus: boolean }): Bare<ResultCode>;
  [Idx.SUCCINCT](args: { petId: Id }): Paid & { newBuffVos: PetBuffRecords };
  [Idx.SUCCINCT_OPERATION](args: { petId: Id; save: boolean }): Bare<ResultCode>;
  [Idx.DRAW_ACHIEVEMENT_REWARD](args: { achievementId: number }): RewardRecord[];
  [Idx.GET_ACHIEVEMENT_INFO](args: { baseId: number }): AchievementInfo[];
  [Idx.COMPOSITE_FRAGMENT](args: { petConfigId: number[] }): CostAndReward;
}
