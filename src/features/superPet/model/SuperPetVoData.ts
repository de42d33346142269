import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { type AttrChange, attrChanges } from '#model/attribute/attrChanges';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { SuperPetLevelConfigLO } from '#tables/superPet/SuperPetLevelConfigLO';
import { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import type { SkillRecord, SuperPetRecord } from '../records';
import { ACTIVE_SLOT } from '../superPetTypes';
import { bandsOf, getIntelligenceLo } from './rows';
import { SuperPetSkillVoData } from './SuperPetSkillVoData';

/** One spirit pet. Views may keep the object: `isRecover` tells them when the pet is gone. */
export class SuperPetVoData {
  static createVo(record: SuperPetRecord): SuperPetVoData {
    return new SuperPetVoData(record);
  }

  isRecover = false;

  private constructor(private _vo: SuperPetRecord) {}

  get data(): SuperPetRecord {
    return this._vo;
  }
  get id(): Id {
    return this._vo.id;
  }
  get baseId(): number {
    return this._vo.baseId;
  }
  get level(): number {
    return this._vo.level ?? 0;
  }
  get exp(): number {
    return this._vo.exp ?? 0;
  }
  get intelligence(): number {
    return this._vo.intelligence ?? 0;
  }
  get activeSkillLevel(): number {
    return this._vo.activeSkillLevel ?? 0;
  }
  get battle(): boolean {
    return this._vo.battle ?? false;
  }
  get swallowSkill(): SkillRecord | null {
    return this._vo.swallowSkill ?? null;
  }

  get configLo() {
    return SuperPetConfigLO.get(this.baseId);
  }
  get name(): string {
    return this.configLo?.name ?? '';
  }
  get quality(): number {
    return this.configLo?.quality ?? 0;
  }
  /** The type of its aptitude. */
  get initIntelligence(): number {
    return this.configLo?.initIntelligence ?? 0;
  }
  get petImg(): string {
    return this.configLo?.petImg ?? '';
  }
  get petBaseImg(): string {
    return this.configLo?.petBaseImg ?? '';
  }
  get hasModel(): boolean {
    return !!this.configLo?.petModelId;
  }

  get qualityConfigLo() {
    return SuperPetQualityConfigLO.get(this.quality);
  }
  get limitLevel(): number {
    return this.qualityConfigLo?.levelLimit ?? 0;
  }
  get skillLimitLevel(): number {
    return this.qualityConfigLo?.skillLevelLimit ?? 0;
  }
  get quailtyImg(): string {
    return this.qualityConfigLo?.quailtyImg || `img_cw_pz0${this.quality}`;
  }
  get baseQuailtyImg(): string {
    return this.qualityConfigLo?.baseQuailtyImg || `img_common_pzk0${this.quality}`;
  }

  get curIntelligenceLo() {
    return getIntelligenceLo(this);
  }
  get nextIntelligenceLo() {
    const band = this.curIntelligenceLo;
    const bands = bandsOf(this.baseId);
    return band && bands[bands.indexOf(band) + 1];
  }
  get IntelligenceInfoLo() {
    const band = this.curIntelligenceLo;
    return band && SuperPetIntelligenceInfoConfigLO.get(band.stage);
  }
  get inheritRate(): number {
    return this.IntelligenceInfoLo?.inheritRate ?? 0;
  }

  updateVo(record: SuperPetRecord | null | undefined): void {
    if (record) this._vo = record;
  }

  setBattleState(isInBattle: boolean): void {
    this._vo.battle = isInBattle;
  }

  /** Empties a passive slot; it stays open. */
  updateVoSkill(slot: number): void {
    if (slot >= 0) this.unLockSkillSlot(slot);
  }

  unLockSkillSlot(slot: number): void {
    this._vo.skillInfo = { ...this._vo.skillInfo, [slot]: { skillId: null, skillLevel: 0 } };
  }

  recover(): void {
    this.isRecover = true;
  }

  getPetModelURL(): string | null {
    return this.hasModel ? (RoleSkinLO.get(this.configLo?.petModelId ?? 0)?.URL ?? '') : null;
  }

  isLimitLevel(): boolean {
    return this.level >= this.limitLevel;
  }

  /** Whether nothing can raise the pet's aptitude any more. */
  isLimitIntelligence(): boolean {
    const bands = bandsOf(this.baseId);
    return bands.length > 0 && bands.every(({ min, max }) => this.intelligence >= Math.max(min, max));
  }

  getCurLevelLo() {
    return SuperPetLevelConfigLO.get(this.level);
  }

  getActiveSkillVo(): SuperPetSkillVoData {
    const record = { skillId: this.configLo?.skillId, skillLevel: this.activeSkillLevel };
    return SuperPetSkillVoData.createVo(record, ACTIVE_SLOT);
  }

  /** Nothing for a locked slot. */
  getSkillVoByPosId(slot: number): SuperPetSkillVoData | undefined {
    if (slot === ACTIVE_SLOT) return this.getActiveSkillVo();
    const record = this._vo.skillInfo?.[slot];
    return record && SuperPetSkillVoData.createVo(record, slot);
  }

  getSkillVoBySkillId(skillId: SkillRecord['skillId']): SuperPetSkillVoData | undefined {
    return skillId ? this.skills.find((skill) => isSameId(skill.skillId, skillId)) : undefined;
  }

  /** The open slots in their order, or only those that hold a skill. */
  getPassiveSkillVos(isLearnedOnly = false): SuperPetSkillVoData[] {
    return Object.entries(this._vo.skillInfo ?? {})
      .map(([slot, record]) => SuperPetSkillVoData.createVo(record, Number(slot)))
      .filter((skill) => skill.hasSkill || !isLearnedOnly);
  }

  getFreeSkillPosCount(): number {
    return this.getPassiveSkillVos().filter((skill) => !skill.hasSkill).length;
  }

  isSkillLevelLimitBySkillId(skillId: SkillRecord['skillId']): boolean {
    const skill = this.getSkillVoBySkillId(skillId);
    return !!skill && skill.skillLevel >= this.skillLimitLevel;
  }

  getSkillAttrs(): AttrValue[] {
    return this.skills.flatMap((skill) => skill.getAttrs());
  }

  getSelfBaseAttrs(level = this.level): AttrValue[] {
    const { INIT_VALUE: types, INTELLIGENCE_FORMULA: formula } = SuperPetValueConfigLO;
    if (!types || !formula) return [];
    const inputs = { intelligence: this.intelligence, intelligenceRate: this.curIntelligenceLo?.rate ?? 0, level };
    return types.map((type, at) => ({
      type,
      value: formula.calcVal({ ...inputs, init: this._vo.initValues?.[at] ?? 0 }),
    }));
  }

  getAllAttrs(): AttrValue[] {
    return [...this.getSkillAttrs(), ...this.getSelfBaseAttrs()];
  }

  /** Names and values of what the pet adds; those that every pet has come first. */
  getOutShowData(hasExtraRows = true): [name: string, value: string][] {
    const rows = AttributeMgr.ins
      .mergeFixedValues([...this.getSelfBaseAttrs(), ...this.getSkillAttrs()])
      .filter(isDisplayed)
      .map((attr): [string, string] => {
        const [name = '', value = ''] = AttributeMgr.getAlterTrans(attr);
        return [name, value];
      });
    if (hasExtraRows) rows.push(['资质', `${this.intelligence}`], ['等级', `${this.level}`]);
    return rows;
  }

  /** Its own values now and one level higher; a level changes nothing that skills give. */
  getOutShowChangeData(): AttrChange[] {
    const at = (level: number) => this.getSelfBaseAttrs(level).filter(isDisplayed);
    return attrChanges(at(this.level), this.isLimitLevel() ? undefined : at(this.level + 1));
  }

  private get skills(): SuperPetSkillVoData[] {
    return [this.getActiveSkillVo(), ...this.getPassiveSkillVos()];
  }
}

function isDisplayed({ type }: AttrValue): boolean {
  return PlayValuesLO.get(type)?.type === 'BASE';
}

/** The pet, unless it is gone. */
export function ifOwned(pet: SuperPetVoData | undefined): SuperPetVoData | undefined {
  return pet?.isRecover ? undefined : pet;
}
