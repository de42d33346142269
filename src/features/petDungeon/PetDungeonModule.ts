import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PetDungeonModuleIdx } from '#net/protocol/PetDungeonModuleIdx';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { PetDungeonCultivateMgr } from './cultivation/PetDungeonCultivateMgr';
import { DungeonData } from './DungeonData';
import { levelAfter } from './levels';
import { PetDungeonMapMovementManager } from './map/PetDungeonMapMovementManager';
import { PetDungeonMsg } from './PetDungeonMsg';
import { PetDungeonNetCmd } from './PetDungeonNetCmd';
import type { PetDungeonInfo } from './records';
import { newDungeonInfo } from './run/newRun';
import { PetDungeonEventUIManager } from './run/PetDungeonEventUIManager';
import { PetDungeonEventUpDataMgr } from './run/PetDungeonEventUpDataMgr';
import { SavedPlaces } from './run/SavedPlaces';

declare module '#framework/modules/Modules' {
  interface Modules {
    PetDungeonModule: PetDungeonModule;
  }
}

/** The companion dungeon: a season of runs with a spirit pet, and what is raised between them. */
@MVCRegister('PetDungeonModule')
export class PetDungeonModule extends BaseModule {
  declare static readonly ins: PetDungeonModule;
  static override readonly moduleId = PetDungeonModuleIdx.MODULE;

  readonly cultivation = new PetDungeonCultivateMgr(this);
  readonly run = new PetDungeonEventUpDataMgr(this);
  readonly places = new SavedPlaces(this);
  private readonly seasonEnd = new Deadline();

  override onInit(info?: Partial<PetDungeonInfo>): void {
    PetDungeonEventUIManager.ins.clear();
    DungeonData.ins.info = newDungeonInfo();
    this.initLoginInfo(info);
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.PET_DUNGEON, this, this.askWhenOpened);
    keepRedPoints(UiId.PET_DUNGEON, [this], {
      [RedPointId.PET_DUNGEON_ATTR_RED]: () => this.isShow() && this.cultivation.attrLvRedPoint(),
      [RedPointId.PET_DUNGEON_ACHIEVE_RED]: () => this.isShow() && this.cultivation.achieveRedPoint(),
    });
    PetDungeonMapMovementManager.ins.reconnect();
  }

  /** Takes new data from the server in the midst of the game, as after a reconnection. */
  resume(info: Partial<PetDungeonInfo> | null | undefined): void {
    if (!info) return;
    this.onInit(info);
    PetDungeonMapMovementManager.ins.reconnect();
  }

  /** The server's data, wherever they come from. The first ones also say where the run stands. */
  initLoginInfo(info: Partial<PetDungeonInfo> | null | undefined): void {
    if (!info) return;
    const isFirst = !this.info.seasonTime;
    DungeonData.ins.info = { ...newDungeonInfo(), ...info };
    this.run.values.clearEventTotalBaseAttrsObj();
    if (isFirst) this.run.restore();
    if (this.checkSeasonReset()) this.seasonEnd.clear();
    else this.seasonEnd.set(this.info.seasonTime, () => this.onSeasonEnd());
    this.updateModel(PetDungeonMsg.UPDATE_DEPLOY_PET);
  }

  /** Replaced whole by every login, at the end of a run and of a season, and when the pet has died. */
  get info(): PetDungeonInfo {
    return DungeonData.ins.info;
  }

  get petId(): Id | null {
    return this.info.petId;
  }

  /** The level to be played. */
  get level(): number {
    return levelAfter(this.info.level);
  }

  /** All levels are passed. */
  isLimit(): boolean {
    return !PetDungeonLvConfigLO.has(this.level);
  }

  /** The level to be played; when all are passed, the last one. */
  get shownLevel() {
    return PetDungeonLvConfigLO.get(this.isLimit() ? this.info.level : this.level);
  }

  /** The most days that were ever completed in one level. */
  maxDay(): number {
    const { lv2MaxDays, days, level } = this.info;
    const current = this.isLimit() ? lv2MaxDays[level] : lv2MaxDays[this.level] || days - 1;
    return Math.max(0, current ?? 0, ...Object.values(lv2MaxDays));
  }

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.PET_DUNGEON, false);
  }

  /** Open, and a season is on. */
  isShow(): boolean {
    return this.isOpen() && !this.checkSeasonReset();
  }

  checkSeasonReset(showTip = false): boolean {
    const isOver = this.info.seasonTime < TimerMgr.time;
    if (isOver && showTip) App.tips.toast('赛季已重置');
    return isOver;
  }

  /** Whether the dungeon can be entered. If the next season has not arrived by itself, it is asked for. */
  checkEntry(): boolean {
    if (!this.isOpen()) return false;
    if (!this.checkSeasonReset(true)) return true;
    PetDungeonNetCmd.ins.getModuleInfo();
    return false;
  }

  private askWhenOpened(): void {
    if (this.isOpen() && !this.isShow()) PetDungeonNetCmd.ins.getModuleInfo();
  }

  private onSeasonEnd(): void {
    this.seasonEnd.clear();
    if (!this.isOpen()) return;
    this.places.clear();
    PetDungeonEventUIManager.ins.resetActivity();
    DungeonData.ins.info = newDungeonInfo();
    PetDungeonNetCmd.ins.getModuleInfo();
  }
}
