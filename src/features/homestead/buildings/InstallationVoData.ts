import { App } from '#framework/App';
import { withoutNoise } from '#framework/core/numbers';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { openView } from '#model/openView';
import type { QueueRecord } from '../queues/records';
import { TimeQueueModule } from '../queues/TimeQueueModule';
import { TimeQueueType } from '../queues/TimeQueueType';
import { BuildingPage, BuildingState, MarkerState } from './buildingStates';
import { Furnishing } from './Furnishing';
import type { InstallationConfig } from './InstallationConfig';
import type { InstallationLevelConfig } from './InstallationLevelConfig';
import { InstallationModule } from './InstallationModule';
import { InstallationResourceModule } from './InstallationResourceModule';
import type { BuildingRecord, Stations } from './records';
import { Staff } from './Staff';
import { shownMap } from './shownMap';
import { trace } from './trace';

/** The server tells a new level right after its job has ended. */
const LEVEL_COMES_WITHIN_MS = 10_000;

/** One building, or the place where it can be built. It stays the same object for the whole run. */
export class InstallationVoData {
  readonly furnishing = new Furnishing(this);
  readonly staff = new Staff(this);
  /** Whether a construction, or an upgrade, has ended that the player has not seen yet. */
  isBuildFinish = false;
  isUpgradFinish = false;
  private record: BuildingRecord;
  /** What the last job brings, and when. */
  private awaited = { level: 0, time: 0 };

  constructor(
    readonly baseLo: InstallationConfig,
    readonly index: number,
  ) {
    this.record = this.emptyPlace;
  }

  /** Empties the place before new login data: what is not in them is not there. */
  reset(): void {
    this.record = this.emptyPlace;
    this.isBuildFinish = this.isUpgradFinish = false;
    this.awaited = { level: 0, time: 0 };
  }

  setInfo(record: BuildingRecord): void {
    trace('', record);
    this.record = record;
  }

  updateLevel(level: number): void {
    this.record.level = level;
    this.record.levelUpCdTime = 0;
    this.isUpgradFinish = true;
    this.awaited = { level: 0, time: 0 };
  }

  updateAutoGatherTime(time: number): void {
    this.record.autoGatherTime = time;
  }

  /** Without a companion the place becomes free. */
  updateEntryPetId(place: number, petId?: Id | null): void {
    const { [place]: _before, ...others } = this.entryPetIds;
    this.record.entryPetIds = petId ? { ...others, [place]: petId } : others;
  }

  /** A piece has been raised. */
  updateFurnitureLv(id: number): void {
    const piece = this.furnishing.showFurnitureLos().find((each) => each.id === id);
    if (piece) this.record.furnitures = { ...this.furnitures, [id]: this.furnishing.furnitureLv(piece) + 1 };
  }

  /** A job brings that level at that time. */
  expectLevel(level: number, time: number): void {
    this.awaited = { level, time };
  }

  /** A job is over, and its level has not come yet. An upgrade now would be paid for a level that nobody has seen. */
  get isLevelDue(): boolean {
    const { level, time } = this.awaited;
    const since = TimerMgr.time - time;
    return this.level < level && since >= 0 && since < LEVEL_COMES_WITHIN_MS;
  }

  /** Nothing before it is bought. */
  get onlyId(): Id | undefined {
    return this.record.id;
  }

  get baseId(): number {
    return this.baseLo.id;
  }

  get level(): number {
    return this.record.level;
  }

  get autoGatherTime(): number {
    return this.record.autoGatherTime ?? 0;
  }

  /** A place that was left may still be named, with nobody. */
  get entryPetIds(): Stations {
    const isTaken = (entry: [string, Id | null]): entry is [string, Id] => !!entry[1];
    return Object.fromEntries(Object.entries(this.record.entryPetIds ?? {}).filter(isTaken));
  }

  get furnitures(): Readonly<Record<number, number>> {
    return this.record.furnitures ?? {};
  }

  /** The end of its construction or upgrade. */
  get levelUpCdTime(): number {
    return this.job?.endTime ?? this.record.levelUpCdTime ?? 0;
  }

  get name(): string {
    const name = this.level > 1 || this.isBuildComplete() ? this.levelLo.buildName : this.baseLo.name;
    return this.baseLo.limit > 1 ? `${name}${this.index}` : name;
  }

  /** The row of its level; before it is built, that of the first. */
  get levelLo(): InstallationLevelConfig {
    const { levels } = this.baseLo;
    // There is a first level: kinds without any have no buildings.
    return levels.filter(({ level }) => level <= this.level).at(-1) ?? (levels[0] as InstallationLevelConfig);
  }

  getLevelLo(level: number): InstallationLevelConfig | undefined {
    return this.baseLo.levels.find((row) => row.level === level);
  }

  get maxLevel(): number {
    return this.baseLo.levels.at(-1)?.level ?? 0;
  }

  // States

  isUnlock(): boolean {
    return this.onlyId !== undefined;
  }

  /** Whether the building works, also while it is being upgraded. */
  isBuildComplete(): boolean {
    return this.isUnlock() && (!!this.job || !this.isUnderConstruction);
  }

  getState(): BuildingState {
    if (!this.isUnlock()) {
      const isPayable = this.baseLo.buyCosts?.isEnough() ?? true;
      return this.checkUnlockIsAchieve() && isPayable ? BuildingState.BUYABLE : BuildingState.LOCKED;
    }
    if (this.job) return BuildingState.UPGRADING;
    if (this.isUnderConstruction) return BuildingState.UNDER_CONSTRUCTION;
    if (this.level >= this.maxLevel) return BuildingState.HIGHEST;
    const isReady = this.furnishing.checkSelfUpgradBaseIsAchieve() && this.checkPreUpgradBaseIsAchieve();
    return isReady && (this.levelLo.levelUpCost?.isEnough() ?? true) ? BuildingState.UPGRADABLE : BuildingState.UNMET;
  }

  showState(): MarkerState {
    if (!this.isBuildComplete()) return MarkerState.NONE;
    const stocks = InstallationResourceModule.ins;
    const { isResource } = this.baseLo;
    if (isResource && stocks.resourceInfoNum(this) >= 1 && stocks.resourceIsOverHour(this)) return MarkerState.HARVEST;
    if (this.getState() === BuildingState.UPGRADABLE) return MarkerState.UPGRADE;
    if (this.isCanEnter()) return MarkerState.STATION;
    return isResource && this.addTotalValue() > 0 ? MarkerState.HARVEST : MarkerState.NONE;
  }

  /** Whether something waits here that can be fetched. */
  get hasHarvest(): boolean {
    return this.baseLo.isResource && InstallationResourceModule.ins.resourceInfoNum(this) >= 1;
  }

  /** Whether a companion could come to work. */
  isCanEnter(): boolean {
    return this.isBuildComplete() && !this.isBuildFinish && !this.isUpgradFinish && this.staff.checkCanEnterPet();
  }

  checkUnlockIsAchieve(showTips = false): boolean {
    return ConditionMgr.checkCondition(this.baseLo.lockCondition, showTips);
  }

  /** What the next level asks of the player and of other buildings. */
  checkPreUpgradBaseIsAchieve(showTips = false): boolean {
    const { levelCondition, upgradeBaseIds = [], upgradeLevels = [] } = this.levelLo;
    if (!ConditionMgr.checkCondition(levelCondition, showTips)) return false;
    for (const [at, baseId] of upgradeBaseIds.entries()) {
      const kind = InstallationModule.ins.getBaseIdLoData(baseId);
      const wanted = upgradeLevels[at] ?? 0;
      if ((kind?.maxLevelVo()?.level ?? -1) >= wanted) continue;
      if (showTips) App.tips.toast(`${kind?.baseLo.name ?? ''}需达到${wanted}级`);
      return false;
    }
    return true;
  }

  // What it brings

  /** The yield in one unit of time. */
  addTotalValue(): number {
    if (!this.isBuildComplete()) return 0;
    return withoutNoise(this.levelLo.rewardAmount * (1 + (this.staff.curStageLo()?.per ?? 0)));
  }

  addMinuteValue(): number {
    return this.baseLo.perMinute(this.addTotalValue());
  }

  totalAttrs(): readonly AttrValue[] {
    return (this.isUnlock() && this.levelLo.fixedValues) || [];
  }

  // Where a tap leads

  buildIconClick(): void {
    if (this.isUnlock()) this.openPage(this.mainPage);
    else openView('InstallationUnlockWin', this);
  }

  upgradStateClick(): void {
    this.openPage(BuildingPage.UPGRADE);
  }

  enterStateClick(): void {
    this.openPage(BuildingPage.STAFF);
  }

  /** Called when the building is built: the map unveils it. */
  openBuildSuccessWin(): void {
    this.isBuildFinish = false;
    shownMap()?.buildCom(this);
    InstallationModule.ins.updateState();
  }

  openUpgradSuccessWin(): void {
    this.isUpgradFinish = false;
    shownMap()?.upgradCom(this);
    InstallationModule.ins.updateState();
  }

  /** The map shows the building above the window. */
  protected openPage(page: BuildingPage, onClosed?: () => unknown): void {
    openView('InsBuildUpgradMainScene', this, page, () => shownMap()?.localScale(this), onClosed);
  }

  protected get mainPage(): BuildingPage {
    const { HIGHEST, UPGRADING, UNDER_CONSTRUCTION } = BuildingState;
    const state = this.getState();
    const isBusy = state === HIGHEST || state === UPGRADING || state === UNDER_CONSTRUCTION;
    return isBusy || this.furnishing.isEmpty ? BuildingPage.UPGRADE : BuildingPage.FURNITURE;
  }

  private get job(): QueueRecord | undefined {
    return this.isUnlock()
      ? TimeQueueModule.ins.timeQueueInfoToContent(TimeQueueType.INSTALLATION, this.onlyId)
      : undefined;
  }

  private get isUnderConstruction(): boolean {
    return (this.record.levelUpCdTime ?? 0) > TimerMgr.time;
  }

  private get emptyPlace(): BuildingRecord {
    return { baseId: this.baseId, index: this.index, level: 0 };
  }
}
