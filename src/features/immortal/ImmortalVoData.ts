import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ItemUseType } from '#model/bag/ItemType';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardType } from '#model/reward/RewardType';
import type { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import type { TableRow } from '#tables/core/TableRow';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { ImmortalLevelConfigLO } from '#tables/immortal/ImmortalLevelConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { ImmortalModule } from './ImmortalModule';
import { extraBuffAttrDesc } from './immortalTexts';
import type { ImmortalRecord } from './records';

export type ImmortalKind = TableRow<typeof ImmortalBaseConfigLO>;
export type FavourLevel = TableRow<typeof ImmortalLevelConfigLO>;
type Skill = TableRow<typeof ModuleSkillConfigLO>;

/** How many gifts go at once while the player's switch is on. */
export const MANY_GIFTS = 10;

/** One immortal, locked or not. A locked one shows its first level as a preview and gives nothing. */
export class ImmortalVoData {
  private _vo: ImmortalRecord | undefined;
  private levels: readonly FavourLevel[] = [];
  private gifts: BaseRewardParser[] | undefined;
  /** Values that follow from the record, kept once they have been asked for. */
  private known: {
    baseAttrs?: readonly AttrValue[];
    totalAttr?: AttrValue[];
    pending?: FavourLevel[];
    skillLos?: Skill[];
  } = {};

  private constructor(public lo: ImmortalKind) {
    this.setLo(lo);
  }

  static create(lo: ImmortalKind, record?: ImmortalRecord): ImmortalVoData {
    const immortal = new ImmortalVoData(lo);
    immortal.setVo(record);
    return immortal;
  }

  setLo(lo: ImmortalKind): void {
    this.lo = lo;
    this.levels = ImmortalLevelConfigLO.getMulti(['baseId'], [lo.id]);
    this.gifts = undefined;
  }

  setVo(record: ImmortalRecord | undefined): void {
    this._vo = record;
    if (record && record.configId !== this.lo.id) this.setLo(ImmortalBaseConfigLO.get(record.configId) ?? this.lo);
    this.resetData();
  }

  updateVo(level: number, exp: number): void {
    this.setVo(this._vo && { ...this._vo, level, exp });
  }

  updateLevelRew(levels: readonly number[]): void {
    this.setVo(this._vo && { ...this._vo, drawLevelRewards: [...(this._vo.drawLevelRewards ?? []), ...levels] });
  }

  resetData(): void {
    this.known = {};
  }

  get name(): string {
    return this.lo.name;
  }

  get skinLo() {
    return RoleSkinLO.get(this.lo.model);
  }

  get level(): number {
    return this._vo?.level ?? this.levels[0]?.level ?? 0;
  }

  get exp(): number {
    return this._vo?.exp ?? 0;
  }

  /** How full the level is, from 0 to 1. */
  get progress(): number {
    return this.isLvLimit ? 1 : Math.min(1, this.exp / (this.curimmortalLvLo?.tolExp || 1));
  }

  get isUnlock(): boolean {
    return !!this._vo;
  }

  /** The condition for inviting holds. */
  get isOpen(): boolean {
    return ConditionMgr.checkCondition(this.lo.unlockOpenId);
  }

  get isCanUnlock(): boolean {
    return this.isOpen && (this.lo.unlockCosts?.isEnough() ?? true);
  }

  get unLockCondition(): string {
    const id = this.lo.unlockOpenId;
    const desc = ConditionSettingLO.get(id)?.desc || ConditionMgr.conditionDesc(id);
    return desc && `解锁条件：${desc}`;
  }

  get isLvLimit(): boolean {
    return !this.immortalLvLo(this.level + 1);
  }

  immortalLvLo(level: number): FavourLevel | undefined {
    return ImmortalLevelConfigLO.getMultiOne(['baseId', 'level'], [this.lo.id, level]);
  }

  get curimmortalLvLo(): FavourLevel | undefined {
    return this.immortalLvLo(this.level);
  }

  /** The level whose reward is previewed. */
  get levleLo(): FavourLevel | undefined {
    const current = this.curimmortalLvLo;
    return !this.isUnlock && current?.rewards ? current : (this.immortalLvLo(this.level + 1) ?? current);
  }

  /** Summed over all levels reached. */
  get baseAttrs(): readonly AttrValue[] {
    this.known.baseAttrs ??= this.isUnlock
      ? AttributeMgr.ins.mergeFixedValues(this.reached.flatMap((each) => each.fixedValues ?? []))
      : (this.curimmortalLvLo?.fixedValues ?? []);
    return this.known.baseAttrs;
  }

  get totalAttr(): readonly AttrValue[] {
    this.known.totalAttr ??= [
      ...this.reached.flatMap((each) => each.fixedValues ?? []),
      ...(this.curLevelToExtraLo?.subFixedValues ?? []),
    ];
    return this.known.totalAttr;
  }

  get curLevelToExtraLo(): FavourLevel | undefined {
    return this.reached.filter((each) => each.subFixedValues).at(-1);
  }

  get curLevelToBuffLo(): FavourLevel | undefined {
    return this.reached.filter((each) => each.privilegedIds).at(-1);
  }

  /** The extra attributes in force, or those that inviting would bring. */
  get subFixedValues(): readonly AttrValue[] {
    return (this.isUnlock ? this.curLevelToExtraLo : this.levels[0])?.subFixedValues ?? [];
  }

  /** The privileges in force, or those that inviting would bring. */
  get playBuffValues(): readonly number[] {
    return (this.isUnlock ? this.curLevelToBuffLo : this.levels[0])?.privilegedIds ?? [];
  }

  /** The milestones: levels that bring extra attributes or privileges. */
  get attrSameLevels(): number[] {
    return this.levels.filter((each) => each.subFixedValues || each.privilegedIds).map(({ level }) => level);
  }

  /** The next milestone, or the last. */
  get showLevel(): number | undefined {
    const milestones = this.attrSameLevels;
    return milestones.find((level) => level > this.level) ?? milestones.at(-1);
  }

  buffPreviewDesc(level: number): string {
    const milestone = this.immortalLvLo(level);
    return milestone ? extraBuffAttrDesc(milestone, '#6B839D', '#358C09') : '';
  }

  /** The ids of the level rows whose rewards wait. */
  get canDrawLevelRew(): number[] {
    return this.pending.map(({ id }) => id);
  }

  get canDrawLevelRewLv(): number[] {
    return this.pending.map(({ level }) => level);
  }

  get levelRewRed(): boolean {
    return this.pending.length > 0;
  }

  get skillLo(): Skill | undefined {
    return this.skillAt(this.curimmortalLvLo?.skillTagLv ?? 0);
  }

  /** Every level of the skill that favour can bring. */
  get skillLos(): readonly Skill[] {
    if (!this.lo.skillTag) return [];
    this.known.skillLos ??= [...new Set(this.levels.map((each) => each.skillTagLv))]
      .filter(Boolean)
      .flatMap((level) => {
        const skill = this.skillAt(level);
        if (!skill && PlatformInfo.isDebug) App.log.warn(`没有找到tag为${this.lo.skillTag}，等级为${level}的技能`);
        return skill ?? [];
      });
    return this.known.skillLos;
  }

  /** One of each gift that this immortal takes. The second field of an item's content may name the only taker. */
  get sendGiftCost(): readonly BaseRewardParser[] {
    this.gifts ??= ItemConfigLO.getMulti(['useType'], [ItemUseType.IMMORTAL_GIFT.name]).flatMap(
      ({ id, useContent }) => {
        const taker = useContent.split(',')[1];
        if (taker && Number(taker) !== this.lo.id) return [];
        return RewardModel.ins.getClientParser({ type: RewardType.ITEM.name, code: id, amount: 1 }, true) ?? [];
      },
    );
    return this.gifts;
  }

  /** The first gift that there is enough of, else the first. */
  get defaultSendGiftCost(): [gift: BaseRewardParser | undefined, index: number] {
    const index = Math.max(0, this.sendGiftCost.findIndex(isAvailable));
    return [this.sendGiftCost[index], index];
  }

  get checkSendGiftCost(): boolean {
    return !this.isLvLimit && this.sendGiftCost.some(isAvailable);
  }

  get redPoint(): boolean {
    return this.isUnlock ? this.checkSendGiftCost || this.levelRewRed : this.isCanUnlock;
  }

  private get reached(): FavourLevel[] {
    return this.isUnlock ? this.levels.filter(({ level }) => level <= this.level) : [];
  }

  private get pending(): FavourLevel[] {
    this.known.pending ??= this.reached.filter(
      ({ rewards, level }) => rewards && !this._vo?.drawLevelRewards?.includes(level),
    );
    return this.known.pending;
  }

  private skillAt(level: number): Skill | undefined {
    return moduleSkill(this.lo.skillTag, level);
  }
}

function isAvailable(gift: BaseRewardParser): boolean {
  return ImmortalModule.ins.isChooseTenSendGift ? gift.amount * MANY_GIFTS < gift.getTotalNum() : gift.checkCost();
}
