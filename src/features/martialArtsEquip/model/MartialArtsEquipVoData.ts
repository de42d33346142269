import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsUtil } from '#features/martialArts/model/MartialArtsUtil';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { EquipExtraAttr, EquipRecord } from '#features/martialArts/records';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { MartialArtsEquipRefineConfigLO } from '#tables/martialArts/MartialArtsEquipRefineConfigLO';
import { MartialArtsEquipStageConfigLO } from '#tables/martialArts/MartialArtsEquipStageConfigLO';
import { MartialArtsEquipStageFixedValueConfigLO } from '#tables/martialArts/MartialArtsEquipStageFixedValueConfigLO';
import { EquipItems } from './EquipItems';
import { EquipKind } from './EquipKind';
import {
  expBelow,
  extraAttrOf,
  type Grade,
  type KindRow,
  progressOf,
  type RefineRow,
  refineCurve,
  type StageRow,
  type SuitRow,
  suitRows,
} from './equipRows';
import { MartialArtsEquipMgr } from './MartialArtsEquipMgr';

export interface SuitInfo {
  /** The pieces worn, and those that the whole suit needs. */
  readonly num: number;
  readonly total: number;
  readonly los: readonly SuitRow[];
}

/** One place of a quality rise's price: for another piece of a `quality`, or for items. */
export interface QualityCost {
  readonly index: number;
  readonly quality?: number;
  readonly rew?: BaseRewardParser;
}

const merged = (attrs: readonly AttrValue[]) => AttributeMgr.ins.mergeFixedValues(attrs);

function levelRow({ quality, type }: Grade, level: number): RefineRow | undefined {
  return MartialArtsEquipRefineConfigLO.getMultiOne(['quality', 'type', 'level'], [quality, type, level]);
}

function stageAttrs({ quality, type }: Grade, stage: number): readonly AttrValue[] | undefined {
  return MartialArtsEquipStageFixedValueConfigLO.getMultiOne(['quality', 'stage', 'type'], [quality, stage, type])
    ?.fixedValues;
}

/** One owned piece: the server's record and all that follows from it. Nothing is cached, so nothing goes stale. */
export class MartialArtsEquipVoData extends EquipKind {
  constructor(private record: EquipRecord) {
    super();
  }

  get onlyId(): number {
    return this.record.id;
  }

  override get baseId(): number {
    return this.record.baseId;
  }

  get level(): number {
    return this.record.level ?? 0;
  }

  get exp(): number {
    return this.record.exp ?? 0;
  }

  get stage(): number {
    return this.record.stage ?? 0;
  }

  get equipAttrs(): readonly EquipExtraAttr[] {
    return this.record.equipAttrs ?? [];
  }

  get washEquipAttrs(): readonly EquipExtraAttr[] {
    return this.record.washEquipAttrs ?? [];
  }

  /** The card that wears it. */
  get martialArtsVo(): MartialArtsVoData | undefined {
    return this.record.wearId ? MartialArtsModule.ins.martialArtsVoToOnlyId(this.record.wearId) : undefined;
  }

  updateVo(record: EquipRecord): void {
    this.record = record;
    this.martialArtsVo?.updateFight();
  }

  /** Moves it to a card, whose old piece becomes free; without a card it is taken off. */
  updateWearOrTaskOff(card?: MartialArtsVoData): void {
    const wearer = this.martialArtsVo;
    if (wearer) {
      wearer.updateEquipIds(Object.fromEntries(Object.entries(wearer.equipIds).filter(([, id]) => id !== this.onlyId)));
    }
    this.record.wearId = card?.onlyId;
    if (!card) return;
    MartialArtsEquipMgr.ins.pieceIn(card, this.type)?.updateWearOrTaskOff();
    card.updateEquipIds({ ...card.equipIds, [this.type]: this.onlyId });
  }

  redPoint(): boolean {
    return this.refineRedPoint() || this.upStageRed();
  }

  // Attributes

  /** The attributes of its kind, its level and its stage. */
  totalBaseAttrs(): AttrValue[] {
    return [...this.baseAttrs(), ...(this.curLvLo?.fixedValues ?? []), ...(stageAttrs(this, this.stage) ?? [])];
  }

  showAttrs(): AttrValue[] {
    return merged(this.totalBaseAttrs());
  }

  stageExtraAttrs(): AttrValue[] {
    return this.equipAttrs.flatMap((entry) => extraAttrOf(entry) ?? []);
  }

  /** What it gives its card, without suits. */
  totalAttrs(): AttrValue[] {
    return [...this.totalBaseAttrs(), ...this.stageExtraAttrs()];
  }

  // Suits

  /** All suits of its card with the rows that count: every piece of one card gives the same answer. */
  activateSuitInfo(): SuitInfo[] {
    const suits = new Set(this.martialArtsVo?.wornPieces().map(({ suit }) => suit));
    return [...suits]
      .sort((a, b) => a - b)
      .map((suit) => this.suitInfo(suit))
      .map((info) => ({ ...info, los: info.los.filter(({ num }) => num <= info.num) }))
      .filter(({ los }) => los.length > 0);
  }

  /** Its own suit with all rows. */
  activateShowSuitInfo(): SuitInfo {
    return this.suitInfo(this.suit);
  }

  suitAttrs(): AttrValue[] {
    return this.activateSuitInfo().flatMap(({ los }) => los.flatMap((row) => row.fixedValues ?? []));
  }

  suitRateAttrs(): AttrValue[] {
    return this.activateSuitInfo().flatMap(({ los }) => los.flatMap((row) => row.fixedValuesRate ?? []));
  }

  // Levels

  get curLvLo(): RefineRow | undefined {
    return levelRow(this, this.level);
  }

  get maxLevel(): number {
    return refineCurve(this).at(-1)?.level ?? 0;
  }

  /** All experience since its first level. */
  get totalExp(): number {
    return expBelow(refineCurve(this), this.level) + this.exp;
  }

  isLevelLimit(): boolean {
    return this.level >= this.maxLevel;
  }

  /** The bonus of its level, beside that of another. */
  showLvAttrs(level: number): readonly AttrValue[] {
    return MartialArtsUtil.attrAddValue(this.curLvLo?.fixedValues, levelRow(this, level)?.fixedValues);
  }

  /** The bag pays for the next level. */
  refineRedPoint(): boolean {
    const row = this.curLvLo;
    return !!row && !this.isLevelLimit() && EquipItems.ins.ownedExp() >= Math.max(1, row.exp - this.exp);
  }

  // Stages

  get curStageLo(): StageRow | undefined {
    return MartialArtsEquipStageConfigLO.getMultiOne(['quality', 'stage'], [this.quality, this.stage]);
  }

  get nextStageLo(): StageRow | undefined {
    return MartialArtsEquipStageConfigLO.getMultiOne(['quality', 'stage'], [this.quality, this.stage + 1]);
  }

  isCanUpStage(): boolean {
    return !!this.curStageLo && !!this.nextStageLo;
  }

  /** The next stage can't fail: an item has nothing to add. */
  get isStageSure(): boolean {
    return (this.curStageLo?.rate ?? 0) >= 1;
  }

  /** The bonus of its stage, beside that of the next. */
  stageBaseAttrs(): readonly AttrValue[] {
    return MartialArtsUtil.attrAddValue(stageAttrs(this, this.stage), stageAttrs(this, this.stage + 1));
  }

  upStageRed(): boolean {
    return this.isCanUpStage() && (this.curStageLo?.costItemList?.isEnough() ?? true);
  }

  isCanUpStageZhiyin(): boolean {
    return this.upStageRed() && (this.isStageSure || EquipItems.ins.equipStageCostRed());
  }

  isCanWash(): boolean {
    return this.equipAttrs.length > 0 && !!this.curStageLo;
  }

  // Quality

  /** The table names the kind that it becomes; else the server chooses one. */
  isZhiDingNextQuality(): boolean {
    const nextId = this.baseLo?.nextEquipId;
    return !!nextId && MartialArtsEquipConfigLO.has(nextId);
  }

  /** A kind that names itself is the last of its line. */
  get nextQualityBaseLo(): KindRow | undefined {
    const nextId = this.baseLo?.nextEquipId;
    return nextId && nextId !== this.baseId ? MartialArtsEquipConfigLO.get(nextId) : undefined;
  }

  get nextQualityLo() {
    return this.nextGrade && MartialArtsEquipQualityConfigLO.get(this.nextGrade.quality);
  }

  /** The stage with which it begins after a quality rise. */
  get nextQualityStageLo(): StageRow | undefined {
    return this.nextGrade && MartialArtsEquipStageConfigLO.getMultiOne(['quality'], [this.nextGrade.quality]);
  }

  get nextQualityMaxLevel(): number {
    return this.nextCurve.at(-1)?.level ?? 0;
  }

  /** The level that it has after a quality rise, to which its experience is carried over. */
  get nextQualityLvLo(): RefineRow | undefined {
    return this.nextGrade && levelRow(this.nextGrade, progressOf(this.nextCurve, this.totalExp).level);
  }

  isCanUpQuality(): boolean {
    if (this.isCanUpStage() || !this.nextQualityLo || !this.nextQualityStageLo) return false;
    return !this.isZhiDingNextQuality() || this.nextCurve.length > 0;
  }

  /** Its attributes, with their values after a quality rise where the next kind is known. */
  upQualityShowAttrs(): readonly AttrValue[] {
    const kind = this.nextQualityBaseLo;
    const after = kind && [
      ...(kind.fixedValues ?? []),
      ...(this.nextQualityLvLo?.fixedValues ?? []),
      ...(stageAttrs(kind, this.nextQualityStageLo?.stage ?? 0) ?? []),
    ];
    return MartialArtsUtil.attrAddValue(this.showAttrs(), after && merged(after));
  }

  upQualityCosts(): QualityCost[] {
    const pieces = this.piecesNeeded.flatMap(([quality, count]) => Array.from({ length: count }, () => ({ quality })));
    const items = (this.quailtyLo?.costItemList?.parserList ?? []).map((rew) => ({ rew }));
    return [...pieces, ...items].map((cost, index) => ({ ...cost, index }));
  }

  isCanUpQualityZhiyin(): boolean {
    return (
      this.isCanUpQuality() &&
      (this.quailtyLo?.costItemList?.isEnough() ?? true) &&
      this.piecesNeeded.every(
        ([quality, count]) => MartialArtsEquipMgr.ins.equipCostOnlyIds(quality, [this.onlyId], true).length >= count,
      )
    );
  }

  private get nextGrade(): Grade | undefined {
    return this.isZhiDingNextQuality() ? this.nextQualityBaseLo : { quality: this.quality + 1, type: this.type };
  }

  private get nextCurve(): readonly RefineRow[] {
    return this.nextGrade ? refineCurve(this.nextGrade) : [];
  }

  private get piecesNeeded(): [quality: number, count: number][] {
    const needed = this.quailtyLo?.costEquips;
    return needed?.keys.map((quality) => [Number(quality), needed.get(quality) ?? 0]) ?? [];
  }

  private suitInfo(suit: number): SuitInfo {
    const los = suitRows(suit);
    const num = this.martialArtsVo?.wornPieces().filter((piece) => piece.suit === suit).length ?? 0;
    return { num, total: Math.max(0, ...los.map((row) => row.num)), los };
  }
}
