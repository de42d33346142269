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

/** All times are server milliseconds. */
interface SystemInfo {
  systemTime: number;
  /** When the player's server opened; 0 when the server doesn't say. */
  systemOpen?: number;
}

type Known = Required<SystemInfo>;

const ASK_MS = 15000;
/** How long the push of a new day can take at most. */
const WORD_MS = 10_000;

/** Keeps the server's time and the time of its opening. */
@MVCRegister('SystemModule')
export class SystemModule extends BaseModule {
  declare static readonly ins: SystemModule;
  static override readonly moduleId = SystemModuleIdx.MODULE;
  /** An interval of the host, so that the clock is also corrected while the game stands still. */
  private static _getSysTimerId: ReturnType<typeof setInterval> | undefined;

  private info: Known | null = null;
  /** When the server last told the client which day it is: at the login or at midnight. */
  private dayToldAt = 0;

  override onInit(info?: SystemInfo): void {
    if (!info) return;
    const before = this.info;
    TimerMgr.upTime(info.systemTime);
    const systemTime = TimerMgr.time;
    this.dayToldAt = systemTime;
    this.info = { systemTime, systemOpen: TimerMgr.isPlausible(info.systemOpen) ? info.systemOpen : systemTime };
    this.reSendTime();
    // The device's clock may have stood still while the game was hidden.
    App.appInfo?.on(AppInfo.ONSHOW, this, this.askForTime);
    // The push at midnight was lost with the line. The models have the new day from the login data, but not the views.
    if (before && daysSince(before.systemTime, systemTime) > 0) this.updateModel(SystemMsg.ZERO_EVENT);
  }

  /** Asks for the time again, as that in the login data is late by the way of the message. */
  override onEnterGame(): void {
    this.askForTime();
  }

  get systemOpen(): number | undefined {
    return this.info?.systemOpen;
  }

  /**
   * A time of the day in which the server has made its latest answer. Just after midnight that is still yesterday,
   * until the push of the new day has come.
   */
  get answerTime(): number {
    const { time } = TimerMgr;
    const midnight = dayStartOf(time);
    const isWordAwaited = this.dayToldAt < midnight && time < midnight + WORD_MS;
    return isWordAwaited ? midnight - 1 : time;
  }

  /** Views are told on the next frame, when the models have reset their day. */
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

  /** Asks the server for its time at intervals. A new login restarts them. */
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
