import type { SkillRecord, SuperPetInfo, SuperPetRecord } from '#features/superPet/records';
import type { Id } from '#framework/requests/Commands';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetGalleryConfigLO } from '#tables/superPet/SuperPetGalleryConfigLO';
import { SuperPetLevelConfigLO } from '#tables/superPet/SuperPetLevelConfigLO';
import { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { PASSIVES, STAGE_WIDTH } from '../tables/superPet/beasts';

export type Beast = SuperPetRecord & { skillInfo: Record<number, SkillRecord> };

/** What the server keeps of a player's spirit pets. */
export interface Menagerie {
  pets: Beast[];
  petInfo: SuperPetInfo;
  lastId: number;
}

const FIRST_SLOTS = 4;
const EXP_PER_STAGE = 10;

export const emptySlot = (): SkillRecord => ({ skillId: null, skillLevel: 0 });

const kindOf = (baseId: number) => SuperPetConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);

export function limitsOf({ baseId }: Beast) {
  return SuperPetQualityConfigLO.get(kindOf(baseId).quality) ?? refuse(ErrorCode.NOT_FOUND);
}

export function newMenagerie(): Menagerie {
  const handbook = { handbooks: {}, handbooksExp: 0, handbooksLevel: 0, historyStars: {}, drawGallery: [] };
  return {
    pets: [],
    lastId: 0,
    petInfo: { ...handbook, incubateMap: { 0: { baseId: 0, endTime: 0 } }, skillBooks: {} },
  };
}

/** The first slots, with passives by their place in `PASSIVES`. */
export function slotsOf(passives: readonly number[], skillLevel = 1): Beast['skillInfo'] {
  const slots = Array.from({ length: Math.max(FIRST_SLOTS, passives.length) }, (_, slot) => {
    const skillId = PASSIVES[passives[slot] ?? -1]?.id;
    return skillId ? { skillId, skillLevel } : emptySlot();
  });
  return { ...slots };
}

/** Adds a newborn pet, unless `grown` says otherwise. */
export function addPet(menagerie: Menagerie, baseId: number, grown: Partial<Beast> = {}): Beast {
  const { quality, initValueLimit = [] } = kindOf(baseId);
  const id = ++menagerie.lastId;
  const pet: Beast = {
    id,
    baseId,
    level: 1,
    exp: 0,
    intelligence: quality * 30 + ((id * 17) % 40),
    battle: false,
    activeSkillLevel: 1,
    initValues: { ...initValueLimit.map((limit) => Math.round(limit * (0.8 + (id % 5) / 20))) },
    ...grown,
    skillInfo: grown.skillInfo ?? slotsOf([anyOf([...PASSIVES.keys()])]),
  };
  menagerie.pets.push(pet);
  noteStage(menagerie, pet);
  return pet;
}

export function findPet({ pets }: Menagerie, id: Id): Beast {
  return pets.find((pet) => pet.id === id) ?? refuse('灵宠不存在');
}

/** The pet that stays, and the one that is used up for it. */
export function findPair(menagerie: Menagerie, petId: Id, otherPetId: Id): [pet: Beast, other: Beast] {
  const [pet, other] = [findPet(menagerie, petId), findPet(menagerie, otherPetId)];
  return pet === other || other.battle ? refuse('这只灵宠不能被消耗') : [pet, other];
}

export function removePet(menagerie: Menagerie, gone: Beast): void {
  menagerie.pets = menagerie.pets.filter((pet) => pet !== gone);
}

export const stageOf = (pet: Beast) => Math.ceil(pet.intelligence / STAGE_WIDTH);

export function addExp(pet: Beast, exp: number): void {
  const { levelLimit } = limitsOf(pet);
  const needed = () => SuperPetLevelConfigLO.get(pet.level)?.exp ?? Number.POSITIVE_INFINITY;
  for (pet.exp += exp; pet.level < levelLimit && pet.exp >= needed(); pet.level++) pet.exp -= needed();
  if (pet.level === levelLimit) pet.exp = 0;
}

export function totalExp(pet: Beast): number {
  return SuperPetLevelConfigLO.getAll().reduce((sum, { id, exp }) => (id < pet.level ? sum + exp : sum), pet.exp);
}

const mostAptitude = (pet: Beast) => kindOf(pet.baseId).quality * STAGE_WIDTH;

/** The appointed skill, else the first that the pet lacks. Refuses when the pet would gain nothing from the other. */
export function skillToGain(pet: Beast, other: Beast, appointed?: SkillRecord): SkillRecord | null {
  const knows = ({ skillId }: SkillRecord) => Object.values(pet.skillInfo).some((slot) => slot.skillId === skillId);
  if (appointed) return knows(appointed) ? refuse('灵宠已经拥有该技能') : appointed;
  const skill = Object.values(other.skillInfo).find((each) => each.skillId && !knows(each)) ?? null;
  return skill || pet.intelligence < mostAptitude(pet) ? skill : refuse('灵宠资质已满，也没有新技能可获得');
}

/** The pet gets half of the other's aptitude, and a skill; a new stage raises the active one. */
export function devour(menagerie: Menagerie, pet: Beast, other: Beast, skill: SkillRecord | null): void {
  const stage = stageOf(pet);
  pet.intelligence = Math.min(mostAptitude(pet), pet.intelligence + Math.ceil(other.intelligence / 2));
  if (stageOf(pet) > stage) pet.activeSkillLevel = Math.min(limitsOf(pet).skillLevelLimit, pet.activeSkillLevel + 1);
  noteStage(menagerie, pet);
  removePet(menagerie, other);

  if (!skill) return;
  const free = Object.values(pet.skillInfo).find(({ skillId }) => !skillId);
  if (free) Object.assign(free, skill);
  else pet.swallowSkill = skill;
}

/** Enters kinds into the handbook, at their best stage. */
export function enterKinds({ petInfo }: Menagerie, baseIds: readonly number[]): void {
  for (const baseId of baseIds) petInfo.handbooks[baseId] = petInfo.historyStars[baseId] ?? 0;
  petInfo.handbooksExp = Object.values(petInfo.handbooks).reduce((sum, stage) => sum + stage * EXP_PER_STAGE, 0);
  const levels = SuperPetGalleryConfigLO.getAll();
  petInfo.handbooksLevel = (levels.find(({ exp }) => exp > petInfo.handbooksExp) ?? levels.at(-1))?.id ?? 0;
}

function noteStage({ petInfo }: Menagerie, pet: Beast): void {
  petInfo.historyStars[pet.baseId] = Math.max(petInfo.historyStars[pet.baseId] ?? 0, stageOf(pet));
}
