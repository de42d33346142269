import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import { BaseModule } from '#framework/modules/BaseModule';
import { dayStartOf, daysSince } from '#framework/time/midnights';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { SystemMsg } from './SystemMsg';
import { SystemNetCmd } from './SystemNetCmd';

declare module '#framework/modules/Modules' {
  interface Modules {
    SystemModule: SystemModule;
  }
}

/** All times in server milliseconds. */
interface SystemInfo {
  systemTime: number;
  /** When the player's server opened; 0 when it has not said so. */
  systemOpen?: number;
}

type Known = Required<SystemInfo>;

const ASK_MS = 15000;
/** The word of a new day is not longer on its way. */
const WORD_MS = 10_000;

/** Keeps the server's clock, and when the server opened. */
@MVCRegister('SystemModule')
export class SystemModule extends BaseModule {
  declare static readonly ins: SystemModule;
  static override readonly moduleId = SystemModuleIdx.MODULE;
  /** Of the host: the clock is kept right while the game stands still, too. */
  private static _getSysTimerId: ReturnType<typeof setInterval> | undefined;

  private info: Known | null = null;
  /** When the server told of its day last: at the login or at midnight. */
  private dayToldAt = 0;

  override onInit(info?: SystemInfo): void {
    if (!info) return;
    const before = this.info;
    TimerMgr.upTime(info.systemTime);
    const systemTime = TimerMgr.time;
    this.dayToldAt = systemTime;
    this.info = { systemTime, systemOpen: TimerMgr.isPlausible(info.systemOpen) ? info.systemOpen : systemTime };
    this.reSendTime();
    // The clock may have rested with the device.
    App.appInfo?.on(AppInfo.ONSHOW, this, this.askForTime);
    // Midnight was told on a line that has broken. The models have their new day by now, views have not.
    if (before && daysSince(before.systemTime, systemTime) > 0) this.updateModel(SystemMsg.ZERO_EVENT);
  }

  /** The login data have been on their way for a while, and their time with them. */
  override onEnterGame(): void {
    this.askForTime();
  }

  get systemOpen(): number | undefined {
    return this.info?.systemOpen;
  }

  /**
   * A time of the day on which the server has decided what arrives now. That may be yesterday: what it decides after
   * midnight comes after its word of the new day.
   */
  get answerTime(): number {
    const { time } = TimerMgr;
    const midnight = dayStartOf(time);
    const isWordAwaited = this.dayToldAt < midnight && time < midnight + WORD_MS;
    return isWordAwaited ? midnight - 1 : time;
  }

  /** The models reset their day first; views hear of it on the next frame. */
  beginDay(): void {
    this.dayToldAt = TimerMgr.time;
    this.updateModel(SystemMsg.ZERO_EVENT);
  }

  updateTime(time: number): void {
    TimerMgr.upTime(time);
    if (this.info) this.info.systemTime = TimerMgr.time;
  }

  updateOpenTime(time: number): void {
    if (this.info && TimerMgr.isPlausible(time)) this.info.systemOpen = time;
  }

  /** Asks the server for its time again and again; a new login takes the place of the last one. */
  reSendTime(): void {
    SystemModule.stopAsking();
    SystemModule._getSysTimerId = setInterval(() => this.askForTime(), ASK_MS);
  }

  static stopAsking(): void {
    clearInterval(SystemModule._getSysTimerId);
  }

  private askForTime(): void {
    SystemNetCmd.ins.getSystemTime();
  }
}
