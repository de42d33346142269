import type { PetBuffRecord, PetBuffRecords, PetLoginData, PetRecord } from '#features/pet/records';
import type { Id } from '#framework/requests/Commands';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetLevelConfigLO } from '#tables/pet/PetLevelConfigLO';
import { PetStageUpBaseConfigLO } from '#tables/pet/PetStageUpBaseConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { ART_PASSIVES_OF_PETS, ATTRIBUTE_PASSIVES, PASSIVE_QUALITIES, SKILL_LEVELS } from '../tables/pet/companions';

export interface Roster extends PetLoginData {
  lastId: number;
  /** The seed of the roster's dice, so that a play always sees the same rolls. */
  seed: number;
}

/** Who is owned, and who of them fights. */
export type Lineup = Pick<Roster, 'petVoList' | 'battlePetId' | 'assistPets'>;

const PASSIVES: readonly { buffId: number; quality?: number }[] = [...ATTRIBUTE_PASSIVES, ...ART_PASSIVES_OF_PETS];

export function newRoster(): Roster {
  const offer = (petId: number) => ({ petId, wish: false });
  return {
    lastId: 0,
    seed: 7,
    petVoList: [],
    battlePetId: null,
    assistPets: {},
    pets: [],
    historyPetStage: {},
    trammels: [],
    tempPet: { 1: offer(9), 2: offer(12), 3: offer(11) },
    freeRefresh: 0,
    floodRefresh: 0,
    refreshTotal: 0,
    defineQualities: 0,
    selectGodPetId: 0,
    commonExp: 0,
    commonLevel: 1,
    commonExpTemp: {},
    petAchievementInfos: [],
    petDrawAchievementInfos: {},
  };
}

export function pick<Thing>(roster: Roster, things: readonly Thing[]): Thing {
  roster.seed = (roster.seed * 48_271) % 2_147_483_647;
  return things[(roster.seed >> 8) % things.length] ?? refuse(ErrorCode.NOT_FOUND);
}

/** A new passive under each key. */
export function rollPassives(roster: Roster, keys: readonly (string | number)[]): PetBuffRecords {
  const roll = (): PetBuffRecord => {
    const { buffId, quality = pick(roster, PASSIVE_QUALITIES) } = pick(roster, PASSIVES);
    return { buffId, quality, level: pick(roster, SKILL_LEVELS), lock: false };
  };
  return Object.fromEntries(keys.map((key) => [key, roll()]));
}

export function addPet(roster: Roster, baseId: number, more: Partial<PetRecord> = {}): PetRecord {
  const buffVos = rollPassives(roster, [0, 1, 2, 3].slice(0, Math.max(2, kindOf({ baseId }).quality)));
  const pet = {
    petId: ++roster.lastId,
    baseId,
    level: 1,
    stageLv: 1,
    soulLevel: 0,
    lockStatus: false,
    buffVos,
    ...more,
  };
  roster.petVoList.push(pet);
  if (!roster.pets.includes(baseId)) roster.pets.push(baseId);
  noteStars(roster, pet);
  return pet;
}

export function noteStars({ historyPetStage }: Roster, { baseId, stageLv }: PetRecord): void {
  historyPetStage[baseId] = Math.max(historyPetStage[baseId] ?? 0, stageLv);
}

export function findPet({ petVoList }: Pick<Roster, 'petVoList'>, id: Id): PetRecord {
  return petVoList.find(({ petId }) => `${petId}` === `${id}`) ?? refuse(ErrorCode.NOT_FOUND);
}

/** The deployed companions, the battle companion first. */
export function deployed(roster: Lineup): PetRecord[] {
  const ids = new Set([roster.battlePetId, ...Object.values(roster.assistPets)]);
  return [...ids].flatMap((id) => (id ? findPet(roster, id) : []));
}

export const isFree = (roster: Roster, pet: PetRecord) => !pet.lockStatus && !deployed(roster).includes(pet);

export function removePet(roster: Roster, pet: PetRecord): PetRecord {
  roster.petVoList = roster.petVoList.filter((each) => each !== pet);
  return pet;
}

export const kindOf = ({ baseId }: Pick<PetRecord, 'baseId'>) =>
  PetBaseConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);

export const levelRowOf = (pet: PetRecord, level = pet.level) =>
  PetLevelConfigLO.getMultiOne(['quality', 'level'], [kindOf(pet).quality, level]);

export const starRowOf = (pet: PetRecord) =>
  PetStageUpBaseConfigLO.getMultiOne(['quality', 'stage'], [kindOf(pet).quality, pet.stageLv]);
