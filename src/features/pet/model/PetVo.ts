import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { PetSoulModelConfigLO } from '#tables/pet/PetSoulModelConfigLO';
import { PetSuccinctConfigLO } from '#tables/pet/PetSuccinctConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import type { PetBuffRecords, PetRecord } from '../records';
import { PetBuffVo } from './PetBuffVo';
import { PetHelper } from './PetHelper';
import { PetModule } from './PetModule';
import { levelRow, maxLevelOf, maxStarOf, soulMaxStarOf, soulRow, soulRows, starRow } from './petRows';
import { LAST_BASE_KEY, NO_POSITION, PetLineupPos } from './petTypes';

export type PetBuffMap = Record<string, PetBuffVo>;

/** One owned companion. It lasts as long as the companion does; all it says is read from its current record. */
export class PetVo {
  /** The passive that the last soul choice added. */
  newBuffId: number | undefined;

  constructor(public vo: PetRecord) {}

  get petId(): Id {
    return this.vo.petId;
  }

  get baseId(): number {
    return this.vo.baseId;
  }

  get baseLO(): PetBaseConfig | undefined {
    return PetBaseConfigLO.get(this.baseId);
  }

  get name(): string {
    return this.baseLO?.name ?? '';
  }

  get quality(): number {
    return this.baseLO?.quality ?? 0;
  }

  // Level and stars

  get level(): number {
    return this.vo.level;
  }

  /** Stars. */
  get stage(): number {
    return this.vo.stageLv ?? 0;
  }

  get maxLv(): number {
    return maxLevelOf(this.quality);
  }

  get isMax(): boolean {
    return this.level >= this.maxLv;
  }

  get maxStar(): number {
    return maxStarOf(this.quality);
  }

  /** The most stars that its soul level allows. */
  get soulMaxStar(): number {
    return soulMaxStarOf(this.quality, this.soulLevel);
  }

  get currentLvConfig() {
    return levelRow(this.quality, this.level);
  }

  get canUpgrade(): boolean {
    return !this.isMax && !!this.currentLvConfig?.cost?.isEnough();
  }

  get stageConfig() {
    return starRow(this.quality, this.stage);
  }

  get nextStageConfig() {
    return starRow(this.quality, this.stage + 1);
  }

  get levelSoulDesc(): string {
    return `${this.isSoul ? `${this.soulLevel}阶` : ''}${this.level}级`;
  }

  // Attributes

  /** The attributes of its level. */
  get attrs(): readonly AttrValue[] {
    return this.discounted(this.currentLvConfig?.attrs);
  }

  /** The attributes with one level more; nothing at the highest. */
  get nextLvAttrs(): readonly AttrValue[] | undefined {
    return levelRow(this.quality, this.level + 1)?.attrs;
  }

  get stageAttrs(): readonly AttrValue[] {
    return this.discounted(this.stageConfig?.fixedValues);
  }

  get hideAttrs(): readonly AttrValue[] {
    return this.discounted(this.baseLO?.hideAttrs);
  }

  get nextStageAttrs(): readonly AttrValue[] {
    return this.nextStageConfig?.fixedValues ?? this.stageAttrs;
  }

  /** All attributes but the hidden ones. */
  get totalAttrs(): AttrSums {
    return AttributeMgr.ins.mergeFixedValue({}, [...this.attrs, ...this.stageAttrs]);
  }

  get soulAttrs(): readonly AttrValue[] {
    const reached = soulRows(this.baseId).filter(({ level }) => level <= this.soulLevel);
    return this.discounted(reached.flatMap((row) => row.fixedValues ?? []));
  }

  get buffAttrs(): readonly AttrValue[] {
    return this.buffList.flatMap(({ buffId, level, quality }) => {
      const row = PetBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, level, quality]);
      return row?.fixedValues?.[0] ?? [];
    });
  }

  // Passives

  /** Soul passives are among them only while it has souls. */
  get buffMap(): PetBuffMap {
    return buffMapOf(this.vo.buffVos, this.isSoul ? Number.POSITIVE_INFINITY : LAST_BASE_KEY);
  }

  get buffList(): PetBuffVo[] {
    return Object.values(this.buffMap);
  }

  get succinctBuffMap(): PetBuffMap {
    return buffMapOf(this.vo.succinctBuffList);
  }

  get hasUnsureWash(): boolean {
    return Object.keys(this.vo.succinctBuffList ?? {}).length > 0;
  }

  get skillTemp(): PetBuffMap {
    return buffMapOf(this.vo.skillTemp);
  }

  get lockBuffNum(): number {
    return this.buffList.filter((buff) => buff.isLock).length;
  }

  /** The price of a wash with the locks that it has now. */
  get baptizeLO() {
    return PetSuccinctConfigLO.getMultiOne(['quality', 'lockNumber'], [this.quality, this.lockBuffNum]);
  }

  get isBaptize(): boolean {
    return this.stage >= PetValueConfigLO.PET_SUCCINCT_STAR && PetModule.ins.isOpenBaptize();
  }

  setBuffVos(buffs: PetBuffRecords): void {
    this.vo.buffVos = buffs;
  }

  setSkillTemp(candidates: PetBuffRecords): void {
    this.vo.skillTemp = candidates;
  }

  /** Files one of the soul passives on offer behind the others, and drops the offer. */
  learnCandidate(candidateKey: number): void {
    const chosen = this.vo.skillTemp?.[candidateKey];
    this.setSkillTemp({});
    if (!chosen) return;
    const lastKey = Math.max(0, ...Object.keys(this.vo.buffVos ?? {}).map(Number));
    this.setBuffVos({ ...this.vo.buffVos, [Math.max(lastKey + 1, this.baseLO?.cellNumber ?? 0)]: chosen });
    this.newBuffId = chosen.buffId;
  }

  // Lineup

  get isMainPos(): boolean {
    return isSameId(PetModule.ins.battlePetId, this.petId);
  }

  get assistPos(): number {
    return PetModule.ins.getAssistPos(this.petId);
  }

  get isAssist(): boolean {
    return this.assistPos !== NO_POSITION;
  }

  get isBattle(): boolean {
    return this.isMainPos || this.isAssist;
  }

  get position(): number {
    return this.isMainPos ? PetLineupPos.MAIN : this.assistPos;
  }

  get isOtherLineup(): boolean {
    return PetModule.ins.checkIsOtherLineup(this.petId);
  }

  // Souls

  get soulLevel(): number {
    return this.vo.soulLevel ?? 0;
  }

  get isOpenSoul(): boolean {
    return this.quality >= PetValueConfigLO.SOUL_QUALITY && PetModule.ins.isOpenSoul();
  }

  get isSoul(): boolean {
    return this.isOpenSoul && !!soulRow(this.baseId, 1);
  }

  get soulLvConfig() {
    return soulRow(this.baseId, this.soulLevel);
  }

  /** The price of the next soul level; nothing at the last. */
  getSoulCost() {
    return soulRow(this.baseId, this.soulLevel + 1)?.costs;
  }

  get isCanSoul(): boolean {
    return this.stage >= PetValueConfigLO.PET_SUCCINCT_STAR && !!this.getSoulCost()?.isEnough();
  }

  get soulSkillDesc(): string {
    return PetHelper.ins.getSoulSkillByPetSkill(this.baseId, this.level, this.soulLevel)?.desc ?? '';
  }

  // Looks

  get isOpenModel(): boolean {
    return PetValueConfigLO.PET_SOUL_MODEL_CONDITION;
  }

  /** The first figure of the table that its soul level has reached. */
  get soulModelId(): number | undefined {
    const rows = PetSoulModelConfigLO.getMulti(['petConfigId'], [this.baseId]);
    return rows.find((row) => row.soulLevel <= this.soulLevel)?.model;
  }

  getSoulModel(): string {
    return this.soulSkin?.URL ?? '';
  }

  get modelURL(): string {
    return this.getSoulModel() || (this.baseLO?.roleSkin?.URL ?? '');
  }

  get icon(): string {
    return this.soulSkin?.squareIcon || (this.baseLO?.headImg ?? '');
  }

  get roundIcon(): string {
    return this.soulSkin?.circleIcon || (this.baseLO?.roundImg ?? '');
  }

  private get soulSkin() {
    const modelId = this.isOpenModel ? this.soulModelId : undefined;
    return modelId ? RoleSkinLO.get(modelId) : undefined;
  }

  private discounted(attrs: readonly AttrValue[] = []): readonly AttrValue[] {
    return this.isAssist ? PetHelper.ins.calcDiscountAttr(this.quality, attrs) : attrs;
  }
}

function buffMapOf(records: PetBuffRecords | null | undefined, lastKey = Number.POSITIVE_INFINITY): PetBuffMap {
  const map: PetBuffMap = {};
  for (const [key, record] of Object.entries(records ?? {})) {
    if (Number(key) <= lastKey) map[key] = PetBuffVo.create(record, key);
  }
  return map;
}
