import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import type { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { moduleSkill } from '#tables/battle/moduleSkill';
import type { TableRow } from '#tables/core/TableRow';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetSoulLevelConfigLO } from '#tables/pet/PetSoulLevelConfigLO';
import { PetSoulModelConfigLO } from '#tables/pet/PetSoulModelConfigLO';
import { PetSoulSlotConfigLO } from '#tables/pet/PetSoulSlotConfigLO';
import { PetSoulStageSkillConfigLO } from '#tables/pet/PetSoulStageSkillConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import type { PetVo } from './PetVo';
import { levelRow, levelRows, maxLevelOf, maxStarOf, soulRows, starRow, starRows } from './petRows';
import { PetLineupPos, PetSoulType } from './petTypes';

export type PetSkill = TableRow<typeof ModuleSkillConfigLO>;
export type PetSoulLevel = TableRow<typeof PetSoulLevelConfigLO>;

/** More stars than any companion can have, for a level that stars never bring. Souls may still do so. */
export const NEVER_UNLOCKED = 51;
/** The qualities from 1, as the names of pictures spell them. */
const QUALITY_WORDS = ['xuchang', 'youxiu', 'zuoyue', 'chaunqi', 'wushaung'];
const QUALITY_EFFECTS: Readonly<Record<number, string>> = { 5: 'cheng', 6: 'hong' };

const qualityOf = (kind: number) => PetBaseConfigLO.get(kind)?.quality ?? 0;

/** The half of `PetHelper` that only reads the tables. */
export class PetLookups extends Listener {
  static readonly PET_POS_DESC: Readonly<Record<number, string>> = {
    [PetLineupPos.MAIN]: '主战',
    [PetLineupPos.ASSIST_ONE]: '助战一',
    [PetLineupPos.ASSIST_TWO]: '助战二',
  };

  /** The attribute types of "HP", "ATTACK" and "DEFEND", in the order in which they are shown. */
  static get BASE_TYPES(): Readonly<Record<string, string>> {
    const { keys = [], values = [] } = PetValueConfigLO.PET_BASE_TYPES ?? {};
    return Object.fromEntries(keys.map((name, index) => [name, values[index] ?? name]));
  }

  /** The skills of a kind at this many stars. */
  static getSkills(kind: number, stage: number): PetSkill[] {
    const levels = starRow(qualityOf(kind), stage)?.skillLvList ?? [];
    return (PetBaseConfigLO.get(kind)?.petSkills ?? []).flatMap((tag, index) => {
      const level = levels[index];
      const skill = level ? moduleSkill(tag, level) : undefined;
      if (level && !skill) App.log.warn(`找不到宠物技能: tag:${tag} level:${level}`);
      return skill ?? [];
    });
  }

  /** The companion's first skill with one star more. */
  static getNextStageSkill(kind: number, stage: number): PetSkill | undefined {
    const tag = PetBaseConfigLO.get(kind)?.petSkills?.[0];
    const level = starRow(qualityOf(kind), stage + 1)?.skillLvList?.[0];
    return tag && level ? moduleSkill(tag, level) : undefined;
  }

  /** The stars at which a skill reaches a level. */
  static getUnlockSkillLevel(kind: number, tag: string, level: number): number {
    const index = PetBaseConfigLO.get(kind)?.petSkills?.indexOf(tag) ?? -1;
    return starRows(qualityOf(kind)).find((row) => (row.skillLvList?.[index] ?? 0) >= level)?.stage ?? NEVER_UNLOCKED;
  }

  static getSummonNameBg(quality: number): string {
    const picture = PetLookups.getLimitTimeGiftNameBg(quality);
    return picture && `${picture}01`;
  }

  static getLimitTimeGiftNameBg(quality: number): string {
    const word = QUALITY_WORDS[quality - 1];
    return word ? `img_xk_icon_${word}` : '';
  }

  getEffectNameByQuality(quality: number): string {
    return QUALITY_EFFECTS[quality] ?? '';
  }

  getMaxStar(kind: number): number {
    return maxStarOf(qualityOf(kind));
  }

  getMaxLevel(kind: number): number {
    return maxLevelOf(qualityOf(kind));
  }

  getMaxAttr(kind: number): AttrValue[] {
    const quality = qualityOf(kind);
    const ofLevel = levelRow(quality, maxLevelOf(quality))?.attrs ?? [];
    return [...ofLevel, ...(starRow(quality, maxStarOf(quality))?.fixedValues ?? [])];
  }

  getBaseAttr(kind: number, level: number, type: string): AttrValue | undefined {
    return levelRow(qualityOf(kind), level)?.attrs?.find((attr) => attr.type === type);
  }

  /** What `pet` would have after eating `food`. */
  getSwallowAttrs(pet: PetVo, food: PetVo): AttrSums {
    const stars = starRow(pet.quality, Math.min(pet.stage + food.stage + 1, pet.maxStar));
    return AttributeMgr.ins.mergeFixedValue({}, [...pet.attrs, ...(stars?.fixedValues ?? [])]);
  }

  /** What counts of an assistant's attributes: all of them, whatever its quality. */
  calcDiscountAttr(_quality: number, attrs: readonly AttrValue[]): AttrValue[] {
    return attrs.map(({ type, value }) => ({ type, value }));
  }

  /** What its levels have cost. */
  getNowLvCostAmount(pet: PetVo): number {
    const passed = levelRows(pet.quality).filter(({ level }) => level < pet.level);
    return passed.reduce((sum, { cost }) => sum + (cost?.amount ?? 0), 0);
  }

  getNowSoulLvCostAmount(pet: PetVo): number {
    const reached = soulRows(pet.baseId).filter(({ level }) => level <= pet.soulLevel);
    return reached.reduce((sum, { costs }) => sum + (costs?.amount ?? 0), 0);
  }

  /** The best skill that level and soul level have reached. The kind's first row, the plain skill, never counts. */
  getSoulSkillByPetSkill(kind: number, level: number, soulLevel: number) {
    const rows = PetSoulStageSkillConfigLO.getMulti(['petConfigId'], [kind]).slice(1);
    return rows.reverse().find((row) => row.level <= level && row.soulLevel <= soulLevel);
  }

  getSoulTypeByPet(kind: number, soulLevel: number): PetSoulType[] {
    const keys = ['petConfigId', 'soulLevel'] as const;
    const types: PetSoulType[] = [];
    if (PetSoulModelConfigLO.getMultiOne(keys, [kind, soulLevel])) types.push(PetSoulType.VARIANT);
    if (PetSoulSlotConfigLO.getMultiOne(['soulLevel'], [soulLevel])) types.push(PetSoulType.PASSIVE);
    if (PetSoulStageSkillConfigLO.getMultiOne(keys, [kind, soulLevel])) types.push(PetSoulType.SKILL);
    return types;
  }

  /** While souls don't change figures, the soul level that would do so is not shown. */
  shownSoulLevels(kind: number, rows: readonly PetSoulLevel[] = soulRows(kind)): PetSoulLevel[] {
    const variant = PetSoulModelConfigLO.getMultiOne(['petConfigId'], [kind]);
    return rows.filter(({ level }) => PetValueConfigLO.PET_SOUL_MODEL_CONDITION || level !== variant?.soulLevel);
  }

  /** The soul levels in groups, the highest group first. A short group ends with a null. */
  getSoulList(kind: number, groupSize: number): (PetSoulLevel | null)[][] {
    const ofQuality = PetSoulLevelConfigLO.getMulti(['quality'], [qualityOf(kind)]);
    const rows = this.shownSoulLevels(kind, ofQuality).filter(({ level }) => level !== 0);
    return Array.from({ length: Math.ceil(rows.length / groupSize) }, (_, index) => {
      const group = rows.slice(index * groupSize, (index + 1) * groupSize);
      return group.length < groupSize ? [...group, null] : group;
    }).reverse();
  }
}
