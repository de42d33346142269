import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import type { AttrValue } from '#model/attribute/AttrValue';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import type { SkillRecord } from '../records';
import { ACTIVE_SLOT } from '../superPetTypes';
import { getSkillPreList, skillLevelRow } from './rows';

/** One slot of a pet as it was when the pet's record came: a newer record brings new slots. */
export class SuperPetSkillVoData {
  static createVo(record: SkillRecord, posId: number): SuperPetSkillVoData {
    return new SuperPetSkillVoData(record.skillId ?? null, record.skillLevel ?? 0, posId);
  }

  private constructor(
    readonly skillId: Id | null,
    readonly skillLevel: number,
    readonly posId: number,
  ) {}

  get hasSkill(): boolean {
    return !!this.skillId;
  }

  get isPassive(): boolean {
    return this.posId !== ACTIVE_SLOT;
  }

  get skillBaseLo() {
    return this.skillId ? SuperPetSkillConfigLO.get(this.skillId) : undefined;
  }

  get skillName(): string {
    return this.skillBaseLo?.skillName ?? '';
  }

  get skillIcon(): string {
    return this.skillBaseLo?.skillIcon ?? '';
  }

  get skillLevelLo() {
    return skillLevelRow(this.skillId, this.skillLevel);
  }

  get nextSkillLevelLo() {
    return skillLevelRow(this.skillId, this.skillLevel + 1);
  }

  get skillDesc(): string {
    return this.skillLevelLo?.skillDesc ?? '';
  }

  get isMaxLevel(): boolean {
    const last = getSkillPreList(this.skillId).at(-1);
    return !!last && this.skillLevel >= last.level;
  }

  /** The battle skill of this level, if it has one. */
  get moduleSkillLo() {
    const text = this.skillLevelLo?.skillIds;
    return text ? battleSkillOf(text) : undefined;
  }

  getAttrs(): readonly AttrValue[] {
    return (this.moduleSkillLo ?? this.skillLevelLo)?.fixedValues ?? [];
  }
}

/** Reads `tag:2`, also written as `{"tag":2}` with straight or curly quotes. */
function battleSkillOf(text: string) {
  const [before = '', after, ...more] = text.split(':');
  if (after === undefined || more.length > 0) return warn(`skillIds 格式错误: ${text}`);
  const tag = before.slice(before.indexOf('{') + 1).replace(/^["“”]+|["“”]+$/g, '');
  const level = Number(after.split('}')[0]);
  if (Number.isNaN(level)) return warn(`skillIds 等级解析失败: ${text}`);
  return moduleSkill(tag, level) ?? warn(`ModuleSkillConfigLO has no ${text}`);
}

function warn(text: string): undefined {
  if (App.config?.isDebug) App.log.warn(`SuperPetSkillVoData: ${text}`);
}
