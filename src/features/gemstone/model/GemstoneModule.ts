import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { GemstoneModuleIdx } from '#net/protocol/GemstoneModuleIdx';
import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { EquipGemstoneModel } from '../equip/EquipGemstoneModel';
import { GemstoneMsg as Msg } from '../GemstoneMsg';
import type { DoubleAttrResult, GemstoneLoginInfo, LevelUpResult, StyleInfo } from '../records';
import { type GemGroup, GemStock } from './GemStock';
import { firstStyleLevel, GEM_REWARD, type GemSlot, gemstoneStyleLo, onlyIdOf, type StyleLevel } from './gemRows';
import { StyleState } from './StyleState';

declare module '#framework/modules/Modules' {
  interface Modules {
    GemstoneModule: GemstoneModule;
  }
}

const NO_LEVEL = -1;
const NEVER_UNLOCKED = 999_999;

/** The gems that martial arts wear, and the style that each card follows. */
@MVCRegister('GemstoneModule')
export class GemstoneModule extends BaseModule {
  declare static readonly ins: GemstoneModule;
  static override readonly moduleId = GemstoneModuleIdx.MODULE;

  readonly stock = new GemStock();
  private styles: Record<number, StyleInfo> = {};

  override onInit(loginInfo?: Partial<GemstoneLoginInfo>): void {
    if (!loginInfo) return;
    this.stock.restock(loginInfo);
    this.styles = loginInfo.gemstoneStyleInfo ?? {};
    for (const style of Object.values(this.styles)) {
      style.curLevel ??= 0;
      style.maxLevel ??= 0;
    }
  }

  override onEnterGame(): void {
    EquipGemstoneModel.ins.onEnterGame();
    this.updateModel(Msg.GEMSTONE_GET_OR_RECOVER);
  }

  writeReward(reward: RewardRecord): void {
    if (reward.type !== GEM_REWARD) return;
    this.stock.addVoMap(reward.contents);
    this.updateModel(Msg.GEMSTONE_GET_OR_RECOVER);
  }

  /** Does nothing, as each reply that uses gems up names them itself. */
  writeCost(): void {}

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.MARTIAL_ARTS_GEMSTONE);
  }

  checkIsShowStyle(battleType: string): boolean {
    return !isAssistType(battleType);
  }

  // Slots

  isWearAll(cardId: number): boolean {
    return GemstoneInlayConfigLO.getAll().every(({ id }) => this.stock.wornIn(cardId, id));
  }

  marGemstoneTotalLv(cardId: number): number {
    return this.stock.wornBy(cardId).reduce((sum, { level }) => sum + level, 0);
  }

  marWearGemstoneAttrs(cardId: number): AttrValue[] {
    return AttributeMgr.ins.mergeFixedValues(this.stock.wornBy(cardId).flatMap((gem) => gem.baseAttrs));
  }

  /** What a slot may take: the free gems of the card's style, except those that equal the one it holds. */
  getNoWearGemstoneInfos(cardId: number, wornOnlyId?: string): readonly GemGroup[] {
    const style = this.styles[cardId];
    const groups = style ? this.stock.freeGroups(style.baseId) : [];
    const worn = this.stock.gemstoneVoToOnlyId(wornOnlyId);
    return worn ? groups.filter(({ type, level }) => type !== worn.gemstoneType || level !== worn.level) : groups;
  }

  /** Whether the style's level in effect would fall if the slot got this gem, or were emptied. */
  checkIsNeedResetStyleOrLowerLv(cardId: number, slot: number, onlyId?: string): boolean {
    const current = this.marStyleLO(cardId);
    if (!current) return false;
    if (!onlyId) return true;
    const gems = GemstoneInlayConfigLO.getAll().map(({ id }) =>
      id === slot ? this.stock.gemstoneVoToOnlyId(onlyId) : this.stock.wornIn(cardId, id),
    );
    return gems.reduce((sum, gem) => sum + (gem?.level ?? 0), 0) < current.unlockLevel;
  }

  // Styles

  gemstoneStyleInfo(cardId: number): Readonly<StyleInfo> | undefined {
    return this.styles[cardId];
  }

  IsCanSelectStyle(cardId: number): boolean {
    return !this.styles[cardId];
  }

  /** The level in effect. */
  marStyleLO(cardId: number): StyleLevel | undefined {
    const style = this.styles[cardId];
    return style?.active ? gemstoneStyleLo(style.baseId, style.curLevel) : undefined;
  }

  /** What comes after the level in effect; without one, the first. */
  nextStyleLO(cardId: number): StyleLevel | undefined {
    const style = this.styles[cardId];
    if (!style) return undefined;
    return this.marStyleLO(cardId) ? gemstoneStyleLo(style.baseId, style.curLevel + 1) : firstStyleLevel(style.baseId);
  }

  marStyleAttrs(cardId: number): readonly AttrValue[] {
    return this.marStyleLO(cardId)?.baseAttrs ?? [];
  }

  gemstoneStyleState(cardId: number): StyleState {
    const style = this.styles[cardId];
    if (!style) return StyleState.NONE;
    if (!this.isWearAll(cardId) || !this.reaches(cardId, firstStyleLevel(style.baseId))) return StyleState.LOCKED;
    if (!style.active) return StyleState.CAN_ACTIVATE;
    if (!this.marStyleLO(cardId)) return StyleState.UNKNOWN_LEVEL;
    if (style.curLevel < style.maxLevel) return StyleState.LOWERED;
    return this.nextStyleLO(cardId) ? StyleState.CAN_RAISE : StyleState.FULL;
  }

  /** Whether the card's gems are high enough for this level. */
  reaches(cardId: number, level: StyleLevel | undefined): boolean {
    return !!level && level.unlockLevel <= this.marGemstoneTotalLv(cardId);
  }

  styleMinUnlockLv(): number {
    const levels = GemstoneStyleTypeConfigLO.getAll().flatMap(({ id }) => firstStyleLevel(id)?.unlockLevel ?? []);
    return Math.min(NEVER_UNLOCKED, ...levels);
  }

  // Red points

  marGemstoneRed({ onlyId, battleType }: { onlyId: number; battleType: string }): boolean {
    if (!this.isOpen() || !this.checkIsShowStyle(battleType)) return false;
    return this.gemstoneStyleRed(onlyId) || this.marGemstoneWearRed(onlyId);
  }

  gemstoneStyleRed(cardId: number): boolean {
    if (this.IsCanSelectStyle(cardId)) return true;
    const next = this.nextStyleLO(cardId);
    return this.isWearAll(cardId) && this.reaches(cardId, next) && (next?.costItems?.isEnough() ?? true);
  }

  marGemstoneWearRed(cardId: number): boolean {
    return GemstoneInlayConfigLO.getAll().some((slot) => this.marGemstoneIsRed(cardId, slot));
  }

  marGemstoneIsRed(cardId: number, { id, condition }: GemSlot): boolean {
    const [best] = this.getNoWearGemstoneInfos(cardId);
    return !!best && best.level > (this.stock.wornIn(cardId, id)?.level ?? 0) && ConditionMgr.checkCondition(condition);
  }

  // Replies

  updateSingleInlay(cardId: number, slot: number, onlyId: string): void {
    this.stock.putIn(cardId, slot, onlyId);
    this.followSlots(cardId);
  }

  updateUnload(cardId: number, slot: number): void {
    this.stock.takeOut(cardId, slot);
    this.followSlots(cardId);
  }

  updateSelectStyle(cardId: number, styleId: number): void {
    this.styles[cardId] = { baseId: styleId, curLevel: NO_LEVEL, maxLevel: NO_LEVEL, active: false };
    this.checkMarFight(cardId);
    this.updateModel(Msg.GEMSTONE_STYLE_UPDATE);
  }

  updateStyleUnlock(cardId: number, styleId: number): void {
    const style = this.styles[cardId];
    if (!style) return;
    style.active = true;
    style.curLevel = style.maxLevel = firstStyleLevel(styleId)?.level ?? NO_LEVEL;
    this.checkMarFight(cardId);
    this.updateModel(Msg.GEMSTONE_STYLE_UPDATE);
  }

  updateStyleLevelUp(cardId: number): void {
    const style = this.styles[cardId];
    if (!style) return;
    style.maxLevel = Math.max(style.maxLevel, ++style.curLevel);
    this.checkMarFight(cardId);
    this.updateModel(Msg.GEMSTONE_STYLE_UPDATE);
  }

  updateStyleReset(cardId: number): void {
    delete this.styles[cardId];
    for (const slot of Object.keys(this.stock.gemstoneInlayInfo[cardId] ?? {}))
      this.stock.takeOut(cardId, Number(slot));
    delete this.stock.gemstoneInlayInfo[cardId];
    this.followSlots(cardId);
    this.updateModel(Msg.GEMSTONE_STYLE_UPDATE);
  }

  updateGemstoneTransform(stackId: number, amount: number): void {
    this.stock.recoverGemstoneVo(onlyIdOf(stackId), amount);
    this.updateModel(Msg.GEMSTONE_GET_OR_RECOVER);
  }

  updateLevelUp(lowerStackId: number, { vo, reduce = 0 }: LevelUpResult): void {
    this.stock.addVoMap(vo);
    this.stock.recoverGemstoneVo(onlyIdOf(lowerStackId), reduce);
    this.updateModel(Msg.GEMSTONE_GET_OR_RECOVER);
  }

  updateDoubleAttrSynthesis({ gemstoneVo, costIds }: DoubleAttrResult): void {
    this.stock.addVoMap(gemstoneVo);
    for (const id of costIds ?? []) this.stock.recoverGemstoneVo(onlyIdOf(id), 1);
    this.updateModel(Msg.GEMSTONE_GET_OR_RECOVER);
  }

  /** Gems reach the player's fight power through the card that wears them. */
  checkMarFight(cardId: number): void {
    this.event(Msg.GEMSTONE_CARD_CHANGE, cardId);
  }

  private followSlots(cardId: number): void {
    this.updateStyleLevel(cardId);
    this.checkMarFight(cardId);
    this.updateModel(Msg.GEMSTONE_WEAR_TAKEOFF);
  }

  /** In effect is the highest level that was paid for and that a full set of gems reaches. */
  private updateStyleLevel(cardId: number): void {
    const style = this.styles[cardId];
    if (!style) return;
    let row = this.isWearAll(cardId) ? gemstoneStyleLo(style.baseId, style.maxLevel) : undefined;
    while (row && !this.reaches(cardId, row)) row = gemstoneStyleLo(style.baseId, row.level - 1);
    style.curLevel = row?.level ?? NO_LEVEL;
    this.updateModel(Msg.GEMSTONE_STYLE_UPDATE);
  }
}
