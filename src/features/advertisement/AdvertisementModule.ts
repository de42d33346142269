import { App } from '#framework/App';
import { MVCRegister, RegGlobalM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { BaseModule } from '#framework/modules/BaseModule';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { AdvertisementModuleIdx } from '#net/protocol/AdvertisementModuleIdx';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';
import { AdvertisementValueConfigLO } from '#tables/shop/AdvertisementValueConfigLO';
import { AdvertisementNetCmd } from './AdvertisementNetCmd';
import type { AdvertisementInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    AdvertisementModule: AdvertisementModule;
  }
}

/** The gate of every video that brings a reward. The reward itself is the feature's own request. */
@RegGlobalM('AdvertisementModule')
@MVCRegister('AdvertisementModule')
export class AdvertisementModule extends BaseModule {
  declare static readonly ins: AdvertisementModule;
  static override readonly moduleId = AdvertisementModuleIdx.MODULE;
  static readonly ADVERTISEMENT_TIMES_UPDATE = 'ADVERTISEMENT_TIMES_UPDATE';

  private viewTimes: Record<string, number> = {};
  /** When a video last began or ended. */
  private lastTime = 0;
  /** The end of a video waits for its reply, which a broken line never brings. */
  private onReturn: (() => void) | undefined;

  override onInit(info?: AdvertisementInfo): void {
    this.setTimes(info?.viewTimes ?? {});
  }

  /** Called after every reconnection, too. */
  override onEnterGame(): void {
    this.onReturn?.();
  }

  override onZeroHour(): void {
    this.setTimes({});
  }

  /** The player has the card that brings the rewards without the videos. */
  get isSpared(): boolean {
    return PrivilegeMgr.has(PrivilegeType.SKIP_ADVERTISEMENT);
  }

  /** Whether buttons for advertisements are shown at all. */
  checkOpen(showTips = false): boolean {
    return (
      !SdkFacade.checkFlag(ChannelFlag.ADVERTISEMENT_HIDE) &&
      ConditionMgr.checkCondition(AdvertisementValueConfigLO.OPEN_ID, showTips)
    );
  }

  checkCanWatchAd(showTips: boolean): boolean {
    if (!ConditionMgr.checkCondition(AdvertisementValueConfigLO.OPEN_ID, showTips)) return false;
    if (SdkFacade.checkFlag(ChannelFlag.ADVERTISEMENT_OFF)) return true;
    const secondsLeft = AdvertisementValueConfigLO.AD_CD - (TimerMgr.time - this.lastTime) / 1000;
    const isCooling = secondsLeft > 0;
    if (isCooling && showTips) App.tips.toast(`广告冷却中，剩余${Math.floor(secondsLeft)}秒`);
    return !isCooling;
  }

  getTimes(type: string): number {
    return Math.max(0, this.viewTimes[type] ?? 0);
  }

  adFreeTotalTimes(type: string): number {
    return AdvertisementConfigLO.get(type)?.dailyTimes ?? 0;
  }

  /** The viewings that are left today. It can be below 0. */
  residueAdTimes(type: string): number {
    const total = this.adFreeTotalTimes(type);
    return total > 0 ? total - this.getTimes(type) : 0;
  }

  /** `onDone` runs once the server knows of the end, and not at all after a refusal. The caller minds the day's limit. */
  async watchAdvertisement(type: string, onDone: (isWatched: boolean) => void): Promise<void> {
    const server = AdvertisementNetCmd.ins;
    if (server.isAsking || !this.checkCanWatchAd(true)) return;
    if (!(await server.reqViewAd(type))) return;

    const isSkipped = this.isSpared || SdkFacade.checkFlag(ChannelFlag.ADVERTISEMENT_OFF);
    const isWatched = isSkipped || (await this.play(type));
    this.lastTime = TimerMgr.time;
    if (!(await this.tellEnd(type, isWatched))) return;

    this.lastTime = TimerMgr.time;
    onDone(isWatched);
  }

  /**
   * False when the server refuses. A device may drop the line of a game that a video covers: then the end is told once
   * more over the new one, unless the new login data count it already.
   */
  private async tellEnd(type: string, isWatched: boolean): Promise<boolean> {
    const before = this.getTimes(type);
    const isBack = new Promise<void>((resolve) => {
      this.onReturn = resolve;
    });
    const isAgreed = await Promise.race([AdvertisementNetCmd.ins.viewAdFinish(), isBack]);
    this.onReturn = undefined;
    if (isAgreed === undefined) return this.getTimes(type) > before || this.tellEnd(type, isWatched);
    if (isAgreed && isWatched) this.setTimes({ ...this.viewTimes, [type]: this.getTimes(type) + 1 });
    return isAgreed;
  }

  private play(type: string): Promise<boolean> {
    this.lastTime = TimerMgr.time;
    const videos = SdkFacade.channelObj?.videoId;
    return new Promise((resolve) =>
      SdkFacade.playAdvertisement(videos?.[type] ?? videos?.default ?? '', this, resolve),
    );
  }

  private setTimes(viewTimes: Record<string, number>): void {
    this.viewTimes = viewTimes;
    this.updateModel(AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE);
  }
}
