import { App } from '#framework/App';
import { Pool } from '#framework/core/Pool';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { fightWith } from '#model/attribute/fightWith';
import { PlayerModule } from '#model/player/PlayerModule';
import { EquipmentAttrDepotConfigLO } from '#tables/gear/EquipmentAttrDepotConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { EquipmentSkillGroupConfigLO } from '#tables/gear/EquipmentSkillGroupConfigLO';
import { EquipmentTypeConfigLO } from '#tables/gear/EquipmentTypeConfigLO';
import { EquipmentModule } from './EquipmentModule';
import type { SoulRecord } from './records';
import { equipmentBaseAtrr, skillOf } from './soulAttrs';

/** One artifact soul. Souls are pooled and new login data replaces them all: views keep the id. */
export class EquipmentVoData {
  /** Whether it is marked for decomposition in the bag. */
  isDecom = false;
  private info: SoulRecord | undefined;
  /** The entries that the next wash leaves alone, rising. */
  private lockedIndexes: number[] = [];

  static get(record: SoulRecord): EquipmentVoData {
    return Pool.get(EquipmentVoData).setEquipmentInfo(record);
  }

  setEquipmentInfo(record: SoulRecord): this {
    if (!record?.id) return this;
    this.info = record;
    this.lockedIndexes = [...(record.lockIndexes ?? [])];
    if (!this.lo) App.log.log(`EquipmentConfig表中${record.configId}没有找到表数据`);
    return this;
  }

  get id(): Id {
    return this.info?.id ?? 0;
  }

  get configId(): number {
    return this.info?.configId ?? 0;
  }

  get lv(): number {
    return this.info?.level ?? 0;
  }

  get lo() {
    return EquipmentBaseConfigLO.get(this.configId);
  }

  get type(): string {
    return this.lo?.type ?? '';
  }

  /** The place of its slot among the twelve. */
  get TypeSortNum(): number {
    return EquipmentTypeConfigLO.getMultiOne(['equipType'], [this.type])?.id ?? 0;
  }

  get name(): string {
    return this.lo?.name ?? '';
  }

  get icon(): string {
    return this.lo?.icon ?? '';
  }

  get quality(): number {
    return this.lo?.quality ?? 0;
  }

  get qualityLo() {
    return EquipmentQualityConfigLO.get(this.quality);
  }

  get suitType(): string {
    return this.lo?.suitType ?? '';
  }

  get isSuitComp(): boolean {
    return this.suitType !== '';
  }

  /** Pieces of a suit have no skill of their own. */
  get compsSkillLo() {
    const skillId = this.isSuitComp ? undefined : this.info?.skillId;
    return skillId ? skillOf(EquipmentSkillGroupConfigLO.get(skillId)?.skillTag2Lv) : undefined;
  }

  /** Whether the soul only stands for its kind in the handbook. */
  get isHandBookShow(): boolean {
    return Number(this.id) < 0;
  }

  get isWear(): boolean {
    return EquipmentModule.ins.equipmentTypeVo(this.type) === this;
  }

  get isNew(): boolean {
    return EquipmentModule.ins.newEquipment.has(this.id);
  }

  /** Called when the player has seen the soul. */
  setNewState(): void {
    EquipmentModule.ins.newEquipment.delete(this.id);
  }

  /** Whether it is locked against decomposition. */
  get isSuo(): boolean {
    return this.info?.locked ?? false;
  }

  setSuoState(isLocked: boolean): void {
    if (this.info) this.info.locked = isLocked;
    if (isLocked) this.isDecom = false;
  }

  get randomAttrs(): readonly AttrValue[] {
    return this.info?.randomAttrs ?? [];
  }

  /** What the random entry at that index can be. */
  attrDepLosByIndex(index: number) {
    const group = this.lo?.randomAttrGroups?.[index];
    return group === undefined ? [] : EquipmentAttrDepotConfigLO.getMulti(['group'], [group]);
  }

  equipmentSelfAttrs(): AttrValue[] {
    const random = AttributeMgr.ins.mergeFixedValues(this.randomAttrs);
    return [...equipmentBaseAtrr(this), ...random, ...(this.compsSkillLo?.fixedValues ?? [])];
  }

  /** The player's whole fight power with this soul in its slot. */
  get totalFight(): number {
    return fightWith(AttrSourceType.EQUIPMENT, EquipmentModule.ins.attrsWith(this));
  }

  get diffFight(): number {
    return this.totalFight - PlayerModule.ins.fight;
  }

  /** The candidates of a wash that waits for a decision. */
  get washRandomAttrs(): readonly AttrValue[] {
    return this.info?.washRandomAttrs ?? [];
  }

  get hasWaitingWash(): boolean {
    return this.washRandomAttrs.length > 0;
  }

  get washTimes(): number {
    return this.info?.washTimes ?? 0;
  }

  getSuoList(): readonly number[] {
    return this.lockedIndexes;
  }

  isWashItemSuoState(index: number): boolean {
    return this.lockedIndexes.includes(index);
  }

  /** Locks or unlocks an entry; one always stays unlocked. */
  setWashSuoState(index: number): void {
    const locked = this.lockedIndexes;
    if (locked.includes(index)) this.lockedIndexes = locked.filter((each) => each !== index);
    else if (this.randomAttrs.length - locked.length <= 1) App.tips.toast('已达到最大锁定数量');
    else this.lockedIndexes = [...locked, index].sort((a, b) => a - b);
  }

  resetLockIndexes(): void {
    this.lockedIndexes = [];
  }

  /** Takes or drops the waiting result. The entries that were locked for it stay so for the next wash. */
  washFinshed(save: boolean): void {
    const { info } = this;
    if (!info || !this.hasWaitingWash) return;
    this.lockedIndexes = [...(info.lockIndexes ?? [])];
    if (save) info.randomAttrs = [...this.washRandomAttrs];
    info.washRandomAttrs = info.lockIndexes = null;
    info.washTimes = this.washTimes + 1;
  }

  recover(): void {
    Pool.recover(this);
  }

  disposeObj(): void {
    this.info = undefined;
    this.lockedIndexes = [];
    this.isDecom = false;
  }
}
