import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { DartsModuleIdx as Idx } from '#net/protocol/DartsModuleIdx';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsConfigValueLO } from '#tables/darts/DartsConfigValueLO';
import { DartsLevelConfigLO } from '#tables/darts/DartsLevelConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';
import { DartsLotteryCost } from './DartsLotteryCost';
import { DartsMsg } from './DartsMsg';
import { DartsStateMgr } from './DartsStateMgr';
import { DartsVoData } from './DartsVoData';
import { DartsDeployState, DartsSlotState, NO_WEAPON } from './dartsTypes';
import {
  type ByWeapon,
  type DartsLoginData,
  type DartsLotteryInfoVo,
  type DartsVo,
  type LotteryResult,
  numericEntries,
  type SlotMap,
} from './records';
import { type DartsRow, isTopQuality, placeCostOf, type SlotRow } from './rows';

declare module '#framework/modules/Modules' {
  interface Modules {
    DartsModule: DartsModule;
  }
}

interface LiveInfo {
  dartsFragment: ByWeapon;
  dartsIds: SlotMap;
  lotteryInfoVo: DartsLotteryInfoVo;
}

const FIRST_LOTTERY_LEVEL = 1;
/** Spare fragments from which the combining tab is offered, whatever a place costs. */
const FRAGMENTS_TO_COMBINE = 3;

/** The player's hidden weapons, their fragments and slots, and what they add to the fight power. */
@MVCRegister('DartsModule')
export class DartsModule extends BaseModule {
  declare static readonly ins: DartsModule;
  static override readonly moduleId = Idx.MODULE;

  private loginInfo: LiveInfo | undefined;
  private readonly dataMap = new Map<number, DartsVoData>();
  private costList: DartsLotteryCost[] = [];
  /** Won, and not yet celebrated. */
  private readonly newDartsGet = new Set<number>();
  private readonly qualitySet = new Set<number>();
  private baseAttrs: readonly AttrValue[] | undefined;
  private attrTypes: string[] | undefined;
  private isDrawHidden = false;

  override onInit(data?: DartsLoginData): void {
    this.dropWeapons();
    this.loginInfo = {
      dartsFragment: { ...data?.dartsFragment },
      dartsIds: { ...data?.dartsIds },
      lotteryInfoVo: data?.lotteryInfoVo ?? { level: FIRST_LOTTERY_LEVEL },
    };
    for (const vo of data?.dartsVos ?? []) this.updateDartsVo(vo);
    // A screen that has stayed open through a reconnection still shows the old weapons, and choices that are gone.
    this.updateModel(DartsMsg.DARTS_GET_CHANGE);
    this.updateModel(DartsMsg.DARTS_DEPLOY_CHANGE);
    this.updateModel(DartsMsg.DARTS_LOTTERY_CHANGE);
  }

  override onEnterGame(): void {
    const prices = DartsConfigValueLO.LOTTERY_COST_TIMES;
    this.costList =
      prices?.keys.map((times, index) => new DartsLotteryCost(Number(times), prices.values[index] ?? 0)) ?? [];
    if (!this.CheckIsOpen()) ConditionMgr.regViewFunByUiSettingId(UiId.WEAPON, this, this.checkFight);
    this.keepRedPoints();
  }

  override onExitGame(): void {
    this.dropWeapons();
  }

  CheckIsOpen(showTips = false): boolean {
    return ConditionMgr.checkCondition(DartsConfigValueLO.CONDITION_ID, showTips);
  }

  // Weapons and fragments

  /** In the order in which they came. */
  get weapons(): DartsVoData[] {
    return [...this.dataMap.values()];
  }

  GetDartsData(id: number): DartsVoData | undefined {
    return this.dataMap.get(Number(id));
  }

  GetHasDartsLos(): DartsRow[] {
    return this.weapons.map(({ lo }) => lo);
  }

  HasQuality(quality: number): boolean {
    return this.qualitySet.has(quality);
  }

  IsNewDarts(id: number): boolean {
    return this.newDartsGet.has(id);
  }

  markCelebrated(id: number): void {
    this.newDartsGet.delete(id);
  }

  GetDartsFragmentAmount(id: number): number {
    return this.loginInfo?.dartsFragment[id] ?? 0;
  }

  /** Whether the weapon is not owned, and its fragments are complete. */
  canMake({ id, compositeNum }: DartsRow): boolean {
    return !this.dataMap.has(id) && this.GetDartsFragmentAmount(id) >= compositeNum;
  }

  canUpgradeAny(): boolean {
    return this.weapons.some((weapon) => weapon.IsCanUpgrade());
  }

  /** The qualities that weapons come in, as the table first names them. */
  GetDartsQArr(): number[] {
    return [...new Set(DartsConfigLO.getAll().map(({ quality }) => quality))];
  }

  /** The weapon that a view shows first. */
  defaultSelectConfigId(): number {
    const first = this.deployed()[0] ?? this.weapons.sort((a, b) => b.lo.quality - a.lo.quality)[0];
    return first?.code ?? NO_WEAPON;
  }

  compositeIsShow(): boolean {
    const qualities = this.GetDartsQArr();
    return this.weapons.some(
      (weapon) =>
        weapon.IsMaxLevel() && qualities.includes(weapon.lo.quality + 1) && weapon.fragments >= FRAGMENTS_TO_COMBINE,
    );
  }

  /** The weapons whose fragments can be combined, in the table's order. */
  getCombinableLos(): DartsRow[] {
    return DartsConfigLO.getAll().filter(
      ({ id, quality }) => this.dataMap.get(id)?.IsMaxLevel() && !isTopQuality(quality),
    );
  }

  // Slots

  GetDeploy(): Readonly<SlotMap> | undefined {
    return this.loginInfo?.dartsIds;
  }

  GetSlotData(slotId: number): DartsVoData | undefined {
    return this.GetDartsData(this.GetDeploy()?.[slotId] ?? NO_WEAPON);
  }

  GetSlotState({ id, conditionId }: SlotRow): DartsSlotState {
    if (!ConditionMgr.checkCondition(conditionId)) return DartsSlotState.LOCKED;
    return this.GetSlotData(id) ? DartsSlotState.USED : DartsSlotState.EMPTY;
  }

  getEmptySlots(): SlotRow[] {
    return DartsSlotConfigLO.getAll().filter((slot) => this.GetSlotState(slot) === DartsSlotState.EMPTY);
  }

  GetEmptySlot(): SlotRow | undefined {
    return this.getEmptySlots()[0];
  }

  /** The first slot that is unlocked. */
  GetCurSlot(): SlotRow | undefined {
    return DartsSlotConfigLO.getAll().find((slot) => this.GetSlotState(slot) !== DartsSlotState.LOCKED);
  }

  /** By rising slot id. A slot that names a weapon which is not owned is empty. */
  deployed(): DartsVoData[] {
    return Object.values(this.GetDeploy() ?? {}).flatMap((id) => this.GetDartsData(id) ?? []);
  }

  slotIdOf(id: number): number | undefined {
    return numericEntries(this.GetDeploy()).find(([, held]) => held === id)?.[0];
  }

  IsInDeploy(id: number): boolean {
    return this.slotIdOf(id) !== undefined;
  }

  IsInDeployOne(id: number): DartsDeployState {
    const [first, second] = this.deployed();
    if (!first) return DartsDeployState.NONE;
    if (second) return DartsDeployState.SEVERAL;
    return first.code === id ? DartsDeployState.ONLY_THIS : DartsDeployState.ONE_OTHER;
  }

  // The draw

  get lottery(): DartsLotteryInfoVo | undefined {
    return this.loginInfo?.lotteryInfoVo;
  }

  GetLotteryCost(index = 0): DartsLotteryCost | undefined {
    return this.costList[index];
  }

  /** While a draw is still in the forge, the fight power must not tell what it has brought. */
  hideDraw(isHidden: boolean): void {
    this.isDrawHidden = isHidden;
    this.checkFight();
    this.updateModel(DartsMsg.DARTS_LOTTERY_PLAYANI, isHidden);
  }

  // Attributes

  /** What owning the weapons gives; without any, every attribute that one could give, at 0. */
  getBaseAttrs(): readonly AttrValue[] {
    this.baseAttrs ??=
      this.dataMap.size > 0 ? this.weapons.flatMap(({ levelLo }) => levelLo?.fixedValue ?? []) : this.zeroAttrs();
    return this.baseAttrs;
  }

  getAttr(): AttrValue[] | undefined {
    return this.CheckIsOpen() ? this.attrsWith(this.deployed()) : undefined;
  }

  /** What the hidden weapons give with these in the slots. */
  attrsWith(weapons: readonly DartsVoData[]): AttrValue[] {
    return [...this.getBaseAttrs(), ...weapons.flatMap(({ skillLo }) => skillLo?.fixedValues ?? [])];
  }

  checkFight(showEffect = true): void {
    if (!this.isDrawHidden) AttributeMgr.ins.check(AttrSourceType.DARTS, showEffect);
  }

  // Changes

  /** A draw brings dozens of records at once, so fight power follows once a frame. */
  writeReward({ type, code, amount, contents }: RewardRecord): void {
    if (type === RewardType.DARTS.name) {
      if (contents) this.updateDartsVo(contents, true);
      this.updateModel(DartsMsg.DARTS_GET_CHANGE);
      App.timer.callLater(this, this.checkFight);
    } else if (type === RewardType.DARTS_FRAGMENT.name) {
      this.addFragments(code, amount);
      this.updateModel(DartsMsg.DARTS_FRAGMEMT_GET_CHANGE);
    }
  }

  writeCost({ type, code, amount }: RewardRecord): void {
    if (type !== RewardType.DARTS_FRAGMENT.name) return;
    this.addFragments(code, -amount);
    this.updateModel(DartsMsg.DARTS_FRAGMEMT_COST_CHANGE);
  }

  UpdateLottery({ infoVo }: LotteryResult): void {
    if (!this.loginInfo) return;
    this.loginInfo.lotteryInfoVo = infoVo ?? this.loginInfo.lotteryInfoVo;
    this.updateModel(DartsMsg.DARTS_LOTTERY_CHANGE);
  }

  UpdateDeploy(slots: SlotMap): void {
    if (!this.loginInfo) return;
    this.loginInfo.dartsIds = slots;
    this.checkFight();
    this.updateModel(DartsMsg.DARTS_DEPLOY_CHANGE);
  }

  UpdatePreset(presets: ByWeapon): void {
    if (!this.loginInfo) return;
    for (const [id, presetId] of numericEntries(presets)) this.dataMap.get(id)?.OnSetPresetId(presetId);
    this.updateModel(DartsMsg.DARTS_PRESET_CHANGE);
  }

  UpdateDartsLevel(levels: ByWeapon): void {
    if (!this.loginInfo) return;
    for (const [id, count] of numericEntries(levels)) this.dataMap.get(id)?.OnLevelUp(count);
    this.baseAttrs = undefined;
    this.checkFight();
    this.updateModel(DartsMsg.DARTS_UPGRADE_CHANGE);
  }

  UpdateComposite(): void {
    this.updateModel(DartsMsg.DARTS_SYNTHESIS_CHANGE);
  }

  UpdateCompositeFragment(): void {
    this.updateModel(DartsMsg.DARTS_COMPOSITE_FRAGMENT_CHANGE);
  }

  // Red points

  /** The qualities whose spare fragments fill all places. */
  combinableQualities(): number[] {
    const places = new Map<number, number>();
    for (const { id, quality } of this.getCombinableLos()) {
      const filled = Math.floor(this.GetDartsFragmentAmount(id) / placeCostOf(quality));
      places.set(quality, (places.get(quality) ?? 0) + filled);
    }
    return DartsQualityConfigLO.getAll().flatMap(({ id, num }) => ((places.get(id) ?? -1) >= num ? id : []));
  }

  /** Whether some weapon can be made from its own fragments. */
  checkCompositeFrameRed(): boolean {
    return DartsConfigLO.getAll().some((row) => this.canMake(row));
  }

  private keepRedPoints(): void {
    /** A tab may be open before the hidden weapons are, and then lights no red point. */
    const whileOpen = (test: () => boolean) => () => this.CheckIsOpen() && test();
    const canFillSlot = whileOpen(
      () => !!this.GetEmptySlot() && this.weapons.some(({ code }) => !this.IsInDeploy(code)),
    );
    const canMakeOrRaise = whileOpen(() => this.checkCompositeFrameRed() || this.canUpgradeAny());
    keepRedPoints(UiId.WEAPON_LOTTERY, [this], {
      [RedPointId.DARTS_LOTTERY]: whileOpen(() => this.costList.every((cost) => cost.IsEnough())),
    });
    // An empty slot is filled on another tab, which has to say so.
    keepRedPoints(UiId.WEAPON_DEPLOY, [this], { [UiId.WEAPON_DEPLOY]: canFillSlot });
    keepRedPoints(UiId.WEAPON_SEIKO, [this], { [RedPointId.DARTS_SEIKO]: () => canMakeOrRaise() || canFillSlot() });
    keepRedPoints(UiId.WEAPON_HANDBOOK, [this], { [RedPointId.DARTS_HANDBOOK]: canMakeOrRaise });
    keepRedPoints(UiId.WEAPON_COMPOSITE, [this], {
      [RedPointId.DARTS_COMPOSITE]: whileOpen(() => this.combinableQualities().length > 0),
    });
  }

  private updateDartsVo(vo: DartsVo, isNew = false): void {
    const owned = this.dataMap.get(vo.baseId);
    const row = DartsConfigLO.get(vo.baseId);
    this.baseAttrs = undefined;
    owned?.setDartsVo(vo);
    if (owned || !row) return;
    this.dataMap.set(row.id, DartsVoData.CreateVo(vo, row));
    this.qualitySet.add(row.quality);
    if (isNew) this.newDartsGet.add(row.id);
  }

  private addFragments(id: number, amount: number): void {
    if (this.loginInfo) this.loginInfo.dartsFragment[id] = this.GetDartsFragmentAmount(id) + amount;
  }

  private zeroAttrs(): AttrValue[] {
    this.attrTypes ??= [
      ...new Set(DartsLevelConfigLO.getAll().flatMap(({ fixedValue }) => fixedValue?.map(({ type }) => type) ?? [])),
    ];
    return this.attrTypes.map((type) => ({ type, value: 0 }));
  }

  private dropWeapons(): void {
    this.loginInfo = this.baseAttrs = undefined;
    this.isDrawHidden = false;
    this.dataMap.clear();
    this.qualitySet.clear();
    DartsStateMgr.ins.releaseAll();
  }
}
