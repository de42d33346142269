import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import type { CostSOs } from '#model/reward/CostSOs';
import { WingModuleIdx as Idx } from '#net/protocol/WingModuleIdx';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { WingLvUpConfigLO } from '#tables/wing/WingLvUpConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { WingStageUpLvConfigLO } from '#tables/wing/WingStageUpLvConfigLO';
import { WingValueConfigLO } from '#tables/wing/WingValueConfigLO';
import type { WingInfo, WingLevel } from './records';
import { starLevelOf } from './starLevels';
import { WingMsg } from './WingMsg';
import { WingState } from './WingState';

declare module '#framework/modules/Modules' {
  interface Modules {
    WingModule: WingModule;
  }
}

/** The server may leave out experience of 0. */
const FIRST_LEVEL: WingLevel = { exp: 0, level: 1, stage: 1 };

/** The wing, which players see as the pet that follows their hero: its level, its stage and its skins. */
@MVCRegister('WingModule')
export class WingModule extends BaseModule {
  declare static readonly ins: WingModule;
  static override readonly moduleId = Idx.MODULE;

  /** The followed skin; 0 without one. */
  skinId = 0;
  /** The stars of each owned skin. */
  skins: Record<string, number> = {};
  private lvVo = FIRST_LEVEL;
  private attrs: AttrValue[] | undefined;

  override onInit(info?: WingInfo): void {
    this.lvVo = { ...FIRST_LEVEL, ...info?.lvVo };
    this.skinId = info?.skinId ?? 0;
    this.skins = info?.skins ?? {};
    this.setDirty();
    this.updateModel(WingMsg.WING_RECONNECT);
  }

  override onEnterGame(): void {
    if (!this.isUnlock) ConditionMgr.regViewFunByUiSettingId(UiId.WING, this, this.changeWingUnSend);
    followOwned(this, this.upRedPoint);
    this.upRedPoint();
  }

  get isUnlock(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.WING);
  }

  get wingName(): string {
    const [title = '', tabTitle = title] = UiSettingLO.get(UiId.WING)?.title.split('|') ?? [];
    return tabTitle;
  }

  getCurExp(): number {
    return this.lvVo.exp;
  }

  getCurLevel(): number {
    return this.lvVo.level;
  }

  getCurStage(): number {
    return this.lvVo.stage;
  }

  get levelLo() {
    return WingLvUpConfigLO.get(this.lvVo.level);
  }

  get stageLo() {
    return WingStageUpLvConfigLO.get(this.lvVo.stage);
  }

  /** The experience that fills the level. */
  get tolExp(): number {
    return this.levelLo?.tolExp ?? 0;
  }

  get isMaxLevel(): boolean {
    return this.lvVo.level >= (WingLvUpConfigLO.getLast()?.id ?? 0);
  }

  get isMaxStage(): boolean {
    return this.lvVo.stage >= (WingStageUpLvConfigLO.getLast()?.id ?? 0);
  }

  get isMaxStageLevel(): boolean {
    return this.lvVo.level >= capOf(this.lvVo.stage);
  }

  checkIsUpgrad(): boolean {
    return this.lvVo.exp < this.tolExp || !this.isMaxStageLevel;
  }

  checkState(): WingState {
    if (this.lvVo.level <= capOf(this.lvVo.stage) && this.checkIsUpgrad()) return WingState.LEVEL_UP;
    return this.isMaxStage ? WingState.FULL : WingState.STAGE_UP;
  }

  /** The price of one feeding. */
  getWingCaSo(): CostSOs | undefined {
    return WingValueConfigLO.WING_EXP_COST_TEMPLATE;
  }

  get upAddExp(): number {
    return WingValueConfigLO.UP_LVE_EXP;
  }

  /** The feedings that fill the level; 0 when it is full. */
  get oneKeyTimes(): number {
    return Math.max(0, Math.ceil((this.tolExp - this.lvVo.exp) / this.upAddExp));
  }

  /** Whether one feeding can be paid; if not, the player is shown how to get more. */
  checkUpLvCondition(): boolean {
    return this.getWingCaSo()?.isEnough(true) ?? true;
  }

  /** The levels that are left before the next stage. */
  getNextStageLevel(): number {
    return this.isMaxStage ? 0 : capOf(this.lvVo.stage) - this.lvVo.level;
  }

  getCurStageLevel(): string {
    return levelText(this.lvVo.stage, this.lvVo.level);
  }

  getNextStageLevelByNow(): string {
    const { stage, level } = this.lvVo;
    if (!this.isMaxStageLevel) return levelText(stage, level + 1);
    return this.isMaxStage ? '已满级' : levelText(stage + 1, capOf(stage) + 1);
  }

  /** Nothing for a skin that is not owned. */
  getCurSkinLevel(skinId: number): number | undefined {
    return this.skins[skinId];
  }

  checkIsActiveSkin(skinId: number): boolean {
    return skinId in this.skins;
  }

  checkIsUseSkin(skinId: number): boolean {
    return skinId === this.skinId;
  }

  /** Whether the wing has the stage that the skin asks for. */
  checkIsCanUnlock(skinId: number): boolean {
    return (WingSkinConfigLO.get(skinId)?.unlockStage ?? 0) <= this.lvVo.stage;
  }

  checkIsFreeSkin(skinId: number): boolean {
    return !WingSkinConfigLO.get(skinId)?.costs;
  }

  checkHasSkill(skinId: number): boolean {
    return !!WingSkinConfigLO.get(skinId)?.skill;
  }

  getFreeSkinId(): number | undefined {
    return WingSkinConfigLO.getAll().find(({ costs }) => !costs)?.id;
  }

  getSkinAttrsdDesc(skinId = this.skinId): string {
    return WingSkinConfigLO.get(skinId)?.desc ?? '';
  }

  /** The figure of the skin that a record names: the player's own wing, or that of another. */
  getWingSkinLo({ skinId }: { skinId: number }) {
    return RoleSkinLO.get(WingSkinConfigLO.get(skinId)?.modelId ?? 0);
  }

  getWingSkinURL(skinId: number): string | undefined {
    return this.getWingSkinLo({ skinId })?.URL;
  }

  getCurUseWingSkin() {
    return this.getWingSkinLo(this);
  }

  getCurUseWingSkinURL(): string | undefined {
    return this.getCurUseWingSkin()?.URL;
  }

  /** The skill of the followed skin at its stars. */
  getCurSkinSkillLO() {
    const tag = WingSkinConfigLO.get(this.skinId)?.skill;
    const level = starLevelOf(this.skinId, this.getCurSkinLevel(this.skinId))?.skillLevel;
    return tag && level ? moduleSkill(tag, level) : undefined;
  }

  /** No attributes while the function is closed. */
  getAttr(): readonly AttrValue[] | undefined {
    if (!this.isUnlock) return undefined;
    this.attrs ??= [
      ...(this.levelLo?.attributesByLevel ?? []),
      ...this.getStageAttrs(),
      ...this.getSkinAttrs(),
      ...this.getSkinSkillAttrs(),
    ];
    return this.attrs;
  }

  getStageAttrs(): AttrValue[] {
    return AttributeMgr.ins.mergeFixedValues(this.stageLo?.attributesByStage ?? []);
  }

  /** The attributes of all owned skins. */
  getSkinAttrs(): AttrValue[] {
    return AttributeMgr.ins.mergeFixedValues(
      Object.keys(this.skins).flatMap((id) => WingSkinConfigLO.get(id)?.fixedValues ?? []),
    );
  }

  getSkinSkillAttrs(): AttrValue[] {
    return AttributeMgr.ins.mergeFixedValues(this.getCurSkinSkillLO()?.fixedValues ?? []);
  }

  setDirty(): void {
    this.attrs = undefined;
  }

  /** Called after any change: the fight power and the red points follow. */
  changeWingUnSend(): void {
    this.setDirty();
    AttributeMgr.ins.check(AttrSourceType.WING);
    this.upRedPoint();
  }

  upRedPoint(): void {
    const canRise = this.isUnlock && (this.checkEnoughLevelUp() || this.checkStageUp());
    RedPointMgr.ins.updateRedPoint(RedPointId.WING_MAIN, canRise);
    RedPointMgr.ins.updateRedPoint(RedPointId.WING_SKIN, this.checkEnoughUnLock());
  }

  /** Whether a whole level can be paid. */
  checkEnoughLevelUp(): boolean {
    return !this.isMaxStageLevel && (this.getWingCaSo()?.isEnough(false, this.oneKeyTimes) ?? true);
  }

  /** Whether the next stage can be paid. One without a price is not the player's to take. */
  checkStageUp(): boolean {
    return this.checkState() === WingState.STAGE_UP && !!this.stageLo?.costs?.isEnough();
  }

  checkEnoughUnLock(): boolean {
    return WingSkinConfigLO.getAll().some(({ id }) => this.checkEnoughSkinUnLock(id));
  }

  /** Whether the skin can be unlocked now. */
  checkEnoughSkinUnLock(skinId: number): boolean {
    if (!this.isUnlock || this.checkIsActiveSkin(skinId) || !this.checkIsCanUnlock(skinId)) return false;
    return WingSkinConfigLO.get(skinId)?.costs?.isEnough() ?? true;
  }

  upgradeS2C(sent: WingLevel, onGain: (gain: number) => void): void {
    const before = this.lvVo;
    const now = { ...FIRST_LEVEL, ...sent };
    const gain = now.exp - before.exp + (now.level === before.level ? 0 : this.tolExp);
    this.lvVo = now;
    if (now.level > before.level) this.changeWingUnSend();
    else if (now.exp <= before.exp) App.tips.toast('提升失败');
    onGain(gain);
    this.upRedPoint();
  }

  upStageS2C(now: WingLevel): void {
    this.lvVo = { ...FIRST_LEVEL, ...now };
    this.announce(WingMsg.WING_UPSTAGE);
  }

  unlockSkinS2C(skinId: number): void {
    this.skins[skinId] ??= 0;
    this.announce(WingMsg.UNLOCK_SKIN, skinId);
  }

  levelUpSkinS2C(skinId: number): void {
    this.skins[skinId] = (this.skins[skinId] ?? 0) + 1;
    this.announce(WingMsg.LEVEL_SKIN, skinId);
  }

  wearSkinS2C(skinId: number): void {
    this.skinId = skinId;
    App.tips.toast('宠物成功跟随');
    this.announce(WingMsg.CHANGE_SKIN);
  }

  private announce(event: WingMsg, skinId?: number): void {
    this.changeWingUnSend();
    this.updateModel(event, skinId);
  }
}

function capOf(stage: number): number {
  return WingStageUpLvConfigLO.get(stage)?.maxLevel ?? 0;
}

/** Players count the levels of each stage anew. */
function levelText(stage: number, level: number): string {
  return `${stage}阶${level - capOf(stage - 1)}级`;
}
