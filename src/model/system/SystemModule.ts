import { BaseModule } from '#framework/BaseModule';
import { MVCRegister } from '#framework/decorators';
import { daysSince } from '#framework/midnights';
import { TimerMgr } from '#framework/TimerMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { SystemMsg } from './SystemMsg';
import { SystemNetCmd } from './SystemNetCmd';

declare module '#framework/Modules' {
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

const ASK_MS = 15000;

/** Keeps the server's clock, and when the server opened. */
@MVCRegister('SystemModule')
export class SystemModule extends BaseModule {
  declare static readonly ins: SystemModule;
  static override readonly moduleId = SystemModuleIdx.MODULE;
  /** Of the host: the clock is kept right while the game stands still, too. */
  private static _getSysTimerId: ReturnType<typeof setInterval> | undefined;

  private info: SystemInfo | null = null;

  override onInit(info?: SystemInfo): void {
    if (!info) return;
    const before = this.info;
    this.info = info;
    info.systemOpen ||= info.systemTime;
    TimerMgr.upTime(info.systemTime);
    this.reSendTime();
    // Midnight was told on a line that has broken. The models have their new day by now, views have not.
    if (before && daysSince(before.systemTime, info.systemTime) > 0) this.updateModel(SystemMsg.ZERO_EVENT);
  }

  get systemOpen(): number | undefined {
    return this.info?.systemOpen;
  }

  updateTime(time: number): void {
    if (this.info) this.info.systemTime = time;
    TimerMgr.upTime(time);
  }

  updateOpenTime(time: number): void {
    if (this.info) this.info.systemOpen = time;
  }

  /** Asks the server for its time again and again; a new login takes the place of the last one. */
  reSendTime(): void {
    SystemModule.stopAsking();
    SystemModule._getSysTimerId = setInterval(() => SystemNetCmd.ins.getSystemTime(), ASK_MS);
  }

  static stopAsking(): void {
    clearInterval(SystemModule._getSysTimerId);
  }
}
