import { hostSources } from '#framework/core/hostSources';
import { clamp } from '#framework/core/numbers';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { SystemFacade } from './SystemFacade';
import { SystemMsg } from './SystemMsg';

/** A push is hardly ever longer on its way. */
const ON_ITS_WAY_MS = 1000;
/** There and back, until the line has shown that it is faster. */
const USUAL_WAY_MS = 500;

const setTime = (time: number) => ModuleMgr.find('SystemModule')?.updateTime(time);

/**
 * A push tells the time at which it set out, so a clock that is ahead of it may be right. If it is far ahead, either the
 * push was held up or the clock is wrong: the answer to a question tells.
 */
function followPush(time: number): void {
  const now = TimerMgr.time;
  setTime(Math.max(now, time));
  if (now - time > ON_ITS_WAY_MS) SystemNetCmd.ins.getSystemTime();
}

/**
 * The server's time, and its word that a day has passed. Every push brings the time. The clock here has to be the
 * server's, not what it was when the answer left: the server tells of what begins at that very moment, and a clock
 * that is behind would find it yet to come.
 */
@SingletonM
export class SystemNetCmd extends SystemFacade {
  declare static readonly ins: SystemNetCmd;

  /** The least that a question and its answer have taken together. */
  private fastestMs = USUAL_WAY_MS;

  /**
   * The server said its time somewhen between question and answer: a clock that agrees with that stays as it is. No
   * answer takes less than half of the fastest way, but one that waits for the end of a long frame takes nearly all
   * of its own.
   */
  getSystemTime(): void {
    const askedAt = hostSources.steady();
    this.netGetSystemTime((time) => {
      const wayMs = hostSources.steady() - askedAt;
      this.fastestMs = Math.min(this.fastestMs, wayMs);
      setTime(clamp(TimerMgr.time, time + this.fastestMs / 2, time + wayMs));
    });
  }

  requestDescription(callback: (packed: ArrayBuffer) => void): void {
    this.netRequestDescription(callback);
  }

  md5Description(): void {
    this.netMd5Description();
  }

  @PushNetCmd(SystemModuleIdx.PUSH_SYSTEM_TIME)
  pushSystemTime(time: number): void {
    followPush(time);
  }

  /**
   * On the very stroke, days that are counted by rounding up have not changed yet, and nobody counts them again: a
   * moment after it they have.
   */
  @PushNetCmd(SystemModuleIdx.PUSH_ZERO_HOUR)
  pushZeroHour(time: number): void {
    followPush(time + 1);
    ModuleMgr.find('SystemModule')?.beginDay();
    ModuleMgr.ins.onZeroHour();
  }

  @PushNetCmd(SystemModuleIdx.PUSH_FIVE_HOUR)
  pushFiveHour(time: number): void {
    followPush(time);
    ModuleMgr.find('SystemModule')?.updateModel(SystemMsg.RESET_EVENT);
    ModuleMgr.ins.onInfoReset();
  }

  @PushNetCmd(SystemModuleIdx.PUSH_OPEN_SERVER)
  pushOpenServer(time: number): void {
    followPush(time);
  }

  @PushNetCmd(SystemModuleIdx.PUSH_RESET_HOUR)
  pushResetHour(time: number): void {
    followPush(time);
  }

  @PushNetCmd(SystemModuleIdx.PUSH_CHARGE_COMPLEMENT)
  pushChargeComplement(): void {}
}
