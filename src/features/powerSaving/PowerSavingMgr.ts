import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { BattleUnitHelper } from '#battle/view/actors/BattleUnitHelper';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { onReset } from '#framework/modules/singletons';
import { TimerMgr } from '#framework/time/TimerMgr';
import { AccountModule } from '#login/account/AccountModule';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { offered } from '#model/lateModel';
import { LocalSettings, SettingFlag } from '#model/settings/LocalSettings';
import { PowerSavingValueConfigLO } from '#tables/main/PowerSavingValueConfigLO';
import { LayerType } from '#ui/layers/LayerType';

declare module '#model/lateModel' {
  interface Managers {
    PowerSavingMgr: PowerSavingMgr;
  }
}

/** Battles that the player watches. */
const WATCHED = ['DARK_SINGLE', 'TEST'];
const DOZING_FRAME_RATE = 30;

/**
 * Lets the screen sleep after a while without a touch: fewer frames, no sound, one picture, while the idle
 * battle goes on. Each time it takes longer until it comes again.
 */
@offered('PowerSavingMgr')
@SingletonM
export class PowerSavingMgr extends Listener {
  declare static readonly ins: PowerSavingMgr;
  static isPowerSaving = false;
  /** The player's switch; unset until the game has been entered. */
  static isSettingOpen: boolean | undefined;
  /** The scene that is shown meanwhile. The contribution sets it, because the scene itself imports this class. */
  static lockScreen: { openUI(): void; closeUI(): void } | null = null;
  /** How often the screen has fallen asleep in this run. */
  static triggerCount = 0;

  static get isShowing(): boolean {
    return PowerSavingMgr.isPowerSaving;
  }

  get isShowing(): boolean {
    return PowerSavingMgr.isShowing;
  }

  /** Checks the conditions whenever one of them may have come true, until power saving is open. */
  override regView(): void {
    followLevel(this, this.checkUnlock);
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.checkUnlock);
    this.regViewFun(TaskModule.ins, [TaskMsg.TASK_FINISH, TaskMsg.TASK_REFENCE], this.checkUnlock);
  }

  checkUnlock(): void {
    if (!PowerSavingMgr.isUnlock()) return;
    PowerSavingMgr.refreshTimer();
    this.unRegView();
  }

  static init(): void {
    PowerSavingMgr.ins.checkUnlock();
    PowerSavingMgr.isSettingOpen ??= LocalSettings.hasFlag(SettingFlag.SAVING);
    // Back from another app: its sound is back too, but the screen still sleeps.
    App.appInfo.on(AppInfo.ONSHOW, PowerSavingMgr, PowerSavingMgr.keepQuiet);
    PowerSavingMgr.refreshTimer();
  }

  /** A new role sees the game awake for a while; then conditions decide. Never on a computer. */
  static isUnlock(): boolean {
    const openAt = (AccountModule.ins.vo?.createdOn ?? 0) + PowerSavingValueConfigLO.FIRST_NOT_TRIGGER_TIME * 1000;
    if (TimerMgr.time < openAt) {
      App.timer.once(openAt - TimerMgr.time, PowerSavingMgr, PowerSavingMgr.init);
      return false;
    }
    return !PlatformInfo.onPC && ConditionMgr.checkCondition(PowerSavingValueConfigLO.ISOPEN);
  }

  /** The switch of the settings; `locked` turns power saving off. */
  static setLock(locked: boolean): void {
    PowerSavingMgr.isSettingOpen = !locked;
    if (locked) {
      App.timer.clearAll(PowerSavingMgr);
      PowerSavingMgr.close();
    } else {
      PowerSavingMgr.refreshTimer();
    }
  }

  /** Every touch begins the wait anew. */
  static refreshTimer(): void {
    App.timer.clear(PowerSavingMgr, PowerSavingMgr.open);
    if (!PowerSavingMgr.isSettingOpen || !PowerSavingMgr.isUnlock()) return;
    const waits = PowerSavingValueConfigLO.TIME_BY_TRIGGER_COUNT ?? [];
    const seconds = waits[Math.min(PowerSavingMgr.triggerCount, waits.length - 1)];
    if (seconds !== undefined) App.timer.once(seconds * 1000, PowerSavingMgr, PowerSavingMgr.open);
  }

  /** False during a battle that wants to be watched. */
  static canTrigger(): boolean {
    const rooms = BattleRoomMgr.ins;
    if (rooms.getBattleRoom('FAMOUS_BOSS_PVE')?.isBackOut === false) return false;
    return !WATCHED.includes(rooms.getCurrentScene()?.data.battleType ?? '');
  }

  static open(): void {
    if (!PowerSavingMgr.canTrigger()) {
      PowerSavingMgr.refreshTimer();
      return;
    }
    if (PowerSavingMgr.isPowerSaving) return;
    PowerSavingMgr.triggerCount++;
    PowerSavingMgr.isPowerSaving = true;
    App.appInfo.setFrameRate(DOZING_FRAME_RATE);
    App.gui.hideLayers([LayerType.TOP]);
    App.audio.pauseAll();
    HangBattleMgr.ins.setActive(false);
    PowerSavingMgr.lockScreen?.openUI();
  }

  static close(): void {
    if (!PowerSavingMgr.isPowerSaving) return;
    PowerSavingMgr.isPowerSaving = false;
    App.appInfo.setFrameRate(LocalSettings.isFastFrame ? 60 : DOZING_FRAME_RATE);
    App.audio.resumeAll();
    App.gui.showLayers();
    HangBattleMgr.ins.setActive(true);
    // A battle has the screen to itself.
    if (BattleRoomMgr.ins.isFighting) BattleUnitHelper.showOtherLayerUI(false);
    PowerSavingMgr.lockScreen?.closeUI();
    PowerSavingMgr.refreshTimer();
  }

  static reset(): void {
    PowerSavingMgr.isPowerSaving = false;
    PowerSavingMgr.isSettingOpen = undefined;
    PowerSavingMgr.triggerCount = 0;
  }

  private static keepQuiet(): void {
    if (PowerSavingMgr.isPowerSaving) App.audio.pauseAll();
  }
}

onReset(() => PowerSavingMgr.reset());
