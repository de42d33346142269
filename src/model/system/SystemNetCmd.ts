import { hostSources } from '#framework/core/hostSources';
import { clamp } from '#framework/core/numbers';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { SystemFacade } from './SystemFacade';
import { SystemMsg } from './SystemMsg';

const setTime = (time: number) => ModuleMgr.find('SystemModule')?.updateTime(time);

/** The server's time, and its word that a day has passed. Every push brings the time. */
@SingletonM
export class SystemNetCmd extends SystemFacade {
  declare static readonly ins: SystemNetCmd;

  /** The server said its time somewhen between question and answer: a late answer doesn't set back a clock that is right. */
  getSystemTime(): void {
    const askedAt = hostSources.steady();
    this.netGetSystemTime((time) => setTime(clamp(TimerMgr.time, time, time + hostSources.steady() - askedAt)));
  }

  requestDescription(callback: (packed: ArrayBuffer) => void): void {
    this.netRequestDescription(callback);
  }

  md5Description(): void {
    this.netMd5Description();
  }

  @PushNetCmd(SystemModuleIdx.PUSH_SYSTEM_TIME)
  pushSystemTime(time: number): void {
    setTime(time);
  }

  /**
   * The models reset their day first; views hear of it on the next frame. On the very stroke, days that are
   * counted by rounding up have not changed yet, and nobody counts them again: a moment after it they have.
   */
  @PushNetCmd(SystemModuleIdx.PUSH_ZERO_HOUR)
  pushZeroHour(time: number): void {
    setTime(time + 1);
    ModuleMgr.find('SystemModule')?.updateModel(SystemMsg.ZERO_EVENT);
    ModuleMgr.ins.onZeroHour();
  }

  @PushNetCmd(SystemModuleIdx.PUSH_FIVE_HOUR)
  pushFiveHour(time: number): void {
    setTime(time);
    ModuleMgr.find('SystemModule')?.updateModel(SystemMsg.RESET_EVENT);
    ModuleMgr.ins.onInfoReset();
  }

  @PushNetCmd(SystemModuleIdx.PUSH_OPEN_SERVER)
  pushOpenServer(time: number): void {
    setTime(time);
  }

  @PushNetCmd(SystemModuleIdx.PUSH_RESET_HOUR)
  pushResetHour(time: number): void {
    setTime(time);
  }

  @PushNetCmd(SystemModuleIdx.PUSH_CHARGE_COMPLEMENT)
  pushChargeComplement(): void {}
}
