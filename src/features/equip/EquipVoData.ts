import { App } from '#framework/App';
import { Pool } from '#framework/core/Pool';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { fightWith } from '#model/attribute/fightWith';
import { PlayerModule } from '#model/player/PlayerModule';
import { EquipConfigLO } from '#tables/gear/EquipConfigLO';
import { EquipLevelConfigLO } from '#tables/gear/EquipLevelConfigLO';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';
import { EquipTypeConfigLO } from '#tables/gear/EquipTypeConfigLO';
import { EquipDetailState } from './EquipDetailState';
import { EquipModule } from './EquipModule';
import type { EquipRecord } from './records';
import { EquipRefineMgr } from './refine/EquipRefineMgr';
import { EquipDetailWin } from './view/EquipDetailWin';

/** A piece whose score is below this share of another's loses against it, whatever it has rolled. */
const LEAST_SCORE_SHARE = 0.9;

/** One piece of gear. Pieces are pooled: code that waits for the player or the server keeps the id. */
export class EquipVoData {
  private info: EquipRecord | undefined;
  private cache: { own?: AttrValue[]; random?: AttrValue[]; score?: number; fight?: number } = {};

  static get(record: EquipRecord): EquipVoData {
    return Pool.get(EquipVoData).setEquipInfo(record);
  }

  setEquipInfo(record: EquipRecord): this {
    this.disposeObj();
    if (record?.id) this.info = record;
    else App.log.warn('创建了空的装备vo');
    return this;
  }

  isEmpty(): boolean {
    return !this.info;
  }

  get id(): Id {
    return this.info?.id ?? 0;
  }

  get configId(): number {
    return this.info?.configId ?? 0;
  }

  get equipLv(): number {
    return this.info?.equipLv ?? 0;
  }

  get lo() {
    return EquipConfigLO.get(this.configId);
  }

  get name(): string {
    return this.lo?.name ?? '';
  }

  get title(): string {
    return `[${this.quailtyName}]${this.name}`;
  }

  get quality(): number {
    return this.lo?.quality ?? 1;
  }

  get quailtyLo() {
    return EquipQualityConfigLO.get(this.quality);
  }

  get quailtyName(): string {
    return this.quailtyLo?.name ?? '';
  }

  get quailtyColor(): string {
    return this.quailtyLo?.color ?? '';
  }

  get strokeColor(): string {
    return this.quailtyLo?.strokeColor ?? '';
  }

  get type(): number {
    return this.lo?.type ?? 0;
  }

  get equiptypeLo() {
    return EquipTypeConfigLO.getMultiOne(['equipType'], [this.type]);
  }

  get typeName(): string {
    return this.equiptypeLo?.name ?? '';
  }

  get emptyImg(): string {
    return this.typePicture('kong');
  }

  get randomIcon(): string {
    return `Equip_${this.type}`;
  }

  getShowImg(): string {
    return this.lo?.icon ?? '';
  }

  getSceneShowImg(): string {
    return this.typePicture(this.quality);
  }

  getSceneQualityDk(): string {
    return this.getSceneShowImg();
  }

  getEffUrl(): string | undefined {
    return this.quailtyLo?.qualityAnim;
  }

  get equipAttrs(): readonly AttrValue[] {
    return this.info?.equipAttrs ?? [];
  }

  /** Base and extra attributes as they were rolled. */
  get equipSlefAttrs(): readonly AttrValue[] {
    this.cache.own ??= [...this.equipAttrs, ...this.extraAttrs()];
    return this.cache.own;
  }

  /** The extra attributes, one entry a type. */
  get randomAttrs(): readonly AttrValue[] {
    this.cache.random ??= AttributeMgr.ins.mergeFixedValues(this.extraAttrs());
    return this.cache.random;
  }

  equipAttr(isBase: boolean, type: string): AttrValue | undefined {
    return (isBase ? this.equipAttrs : this.randomAttrs).find((attr) => attr.type === type);
  }

  get isWear(): boolean {
    return EquipModule.ins.isWear(this.type, this.id);
  }

  /** Depends on level and quality alone. */
  get score(): number {
    if (!this.cache.score) {
      const first = EquipLevelConfigLO.get(this.equipLv)?.baseAttrs?.[0];
      this.cache.score = first ? first.value * (this.quailtyLo?.baseAttrRatio?.get(first.type) ?? 0) : 0;
    }
    return this.cache.score;
  }

  /** The player's whole fight power with this piece in its slot. */
  get fight(): number {
    this.cache.fight ??= fightWith(AttrSourceType.EQUIP, [
      ...EquipModule.ins.exceptTypeEquipAttrs(this.type),
      ...this.equipSlefAttrs,
    ]);
    return this.cache.fight;
  }

  get changeFight(): number {
    return this.fight - PlayerModule.ins.fight;
  }

  isOutclassedBy(other: EquipVoData): boolean {
    return this.score < LEAST_SCORE_SHARE * other.score;
  }

  isWorseThan(other: EquipVoData): boolean {
    return this.isOutclassedBy(other) || this.fight < other.fight;
  }

  /** Whether it is worth decomposing: never while its slot is empty. */
  checkDecompose(): boolean {
    const worn = EquipModule.ins.oldEquip(this.type);
    return !!worn && !worn.isEmpty() && (this.isOutclassedBy(worn) || this.changeFight <= 0);
  }

  /** It would replace what is worn, and no other pending piece is better still. */
  get isSpared(): boolean {
    return !this.checkDecompose() && EquipModule.ins.bestPending(this.type) === this;
  }

  get isShowRefine(): boolean {
    return this.isWear && EquipRefineMgr.ins.isRefineUnlock;
  }

  get refineLevel(): number {
    return this.isShowRefine ? EquipRefineMgr.ins.typeLevel(this.type) : 0;
  }

  get refineStage(): number {
    return EquipRefineMgr.ins.stage;
  }

  get refineStageLo() {
    return EquipRefineMgr.ins.curStageLo;
  }

  get refineBaseAttrs(): AttrValue[] {
    return EquipRefineMgr.ins.levelAttrs(this.refineLevel);
  }

  /** What the stage adds to the base attributes; speed takes nothing. */
  get refineSatgeAttrs(): AttrValue[] {
    const stage = this.refineStageLo;
    if (!stage?.fixedValues) return [];
    const attrs = this.equipAttrs.filter(({ type }) => !type.includes('SPEED'));
    return attrs.map(({ type, value }) => ({ type, value: value * stage.rate }));
  }

  clickHandler(hasButtons = true): void {
    EquipDetailWin.openUI(this, hasButtons ? EquipDetailState.OWN : EquipDetailState.LOOKING);
  }

  /** The player's attributes have changed: its fight power is worked out anew. */
  clearData(): void {
    this.cache.fight = undefined;
  }

  private extraAttrs(): AttrValue[] {
    return [...(this.info?.equipRates1 ?? []), ...(this.info?.equipRates2 ?? [])];
  }

  private typePicture(ending: string | number): string {
    const prefix = this.equiptypeLo?.prefix;
    return prefix ? `${prefix}${ending}` : '';
  }

  recover(): void {
    Pool.recover(this);
  }

  disposeObj(): void {
    this.info = undefined;
    this.cache = {};
  }
}
