import { hostSources } from '#framework/core/hostSources';
import { clamp } from '#framework/core/numbers';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { SystemFacade } from './SystemFacade';
import { SystemMsg } from './SystemMsg';

/** A push hardly ever takes longer than this. */
const ON_ITS_WAY_MS = 1000;
/** Usual time of a request and its answer, until the line has proved faster. */
const USUAL_WAY_MS = 500;

const setTime = (time: number) => ModuleMgr.find('SystemModule')?.updateTime(time);

/**
 * Follows the time in a push, which is the time of its sending, so a clock a little ahead of it is right. If the clock
 * is far ahead, the push was slow or the clock is wrong, and the server is asked.
 */
function followPush(time: number): void {
  const now = TimerMgr.time;
  setTime(Math.max(now, time));
  if (now - time > ON_ITS_WAY_MS) SystemNetCmd.ins.getSystemTime();
}

/**
 * Keeps the clock at the server's present time, and handles its pushes of a new day. A clock that is late by the way of
 * a message would be wrong: when the server announces something that begins now, it would still lie in the future here.
 */
@SingletonM
export class SystemNetCmd extends SystemFacade {
  declare static readonly ins: SystemNetCmd;

  /** The shortest time that a request and its answer have taken together. */
  private fastestMs = USUAL_WAY_MS;

  /**
   * The server read its time somewhere between request and answer, so a clock within these limits stays as it is. The
   * answer itself took at least half of the fastest time, but it may have taken nearly all of its own if it had to wait
   * for a long frame.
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
   * The clock is set a millisecond past midnight. At midnight itself, days that are counted by rounding up have not
   * changed yet, and nothing counts them again later.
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
    ModuleMgr.ins.onInfoReset(time);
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
