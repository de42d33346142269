import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { HeldDraw } from '#features/activity/HeldDraw';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { App } from '#framework/App';
import { hasId } from '#framework/tally';
import { LuckyWheelBaseConfigLO } from '#tables/smallEvents/LuckyWheelBaseConfigLO';
import { LuckyWheelMultiConfigLO } from '#tables/smallEvents/LuckyWheelMultiConfigLO';
import { LuckyWheelRewardConfigLO } from '#tables/smallEvents/LuckyWheelRewardConfigLO';
import { LuckyWheelTaskConfigLO } from '#tables/smallEvents/LuckyWheelTaskConfigLO';
import type { LuckySpin, LuckyWheelContent, LuckyWheelPush, SpinRecord } from './records';

const KEPT_RECORDS = 100;

/** The lucky wheel: a multiplier and a reward with one spin, and spins for charging. */
export class LuckyWheelParser extends BaseActivityParser<LuckyWheelContent> {
  readonly draw = new HeldDraw<LuckySpin>('luckyWheel');

  override regView(): void {
    // At midnight the count of videos is reset later than this activity, so its red point is tested again then.
    this.regViewFun(AdvertisementModule.ins, AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE, this.upDateRed);
  }

  get baseLo() {
    return LuckyWheelBaseConfigLO.get(this.activityId);
  }

  get multiList() {
    return LuckyWheelMultiConfigLO.getMulti(['baseId'], [this.activityId]);
  }

  get rewardList() {
    return LuckyWheelRewardConfigLO.getMulti(['baseId'], [this.activityId]);
  }

  get taskList() {
    return LuckyWheelTaskConfigLO.getMulti(['baseId'], [this.activityId]);
  }

  /** In fen. */
  get money(): number {
    return this.content.info?.money ?? 0;
  }

  get records(): readonly SpinRecord[] {
    return this.content.records?.slice(-KEPT_RECORDS) ?? [];
  }

  /** The next charge target. */
  get currentTaskCfg() {
    return this.taskList.find(({ money }) => money > this.money);
  }

  canAutoDrawTask(): boolean {
    return this.taskList.some(({ id, money }) => money <= this.money && !hasId(this.content.info?.tasks, id));
  }

  /** Whether a spin can be paid. If not, the player is shown how to get more. */
  isCanLottery(): boolean {
    if (!this.baseLo) App.log.log(`配置不存在${this.activityId}`);
    return !!this.baseLo?.lotteryCost?.isEnough(true);
  }

  /** The spins for a video that are left today. */
  get videoSpins(): number {
    const videos = AdvertisementModule.ins;
    return videos.checkOpen() ? Math.max(0, videos.residueAdTimes(AdvertisementType.LUCKY_WHEEL)) : 0;
  }

  isCanWatchAd(): boolean {
    return this.videoSpins > 0;
  }

  spin(): void {
    if (this.isCanLottery() && !this.draw.isPlaying) this.send('', false);
  }

  spinForVideo(): void {
    if (!this.isCanWatchAd() || this.draw.isPlaying || ActivityNetCmd.ins.isOnItsWay('lottery', this.activityId))
      return;
    void AdvertisementModule.ins.watchAdvertisement(AdvertisementType.LUCKY_WHEEL, (isWatched) => {
      if (isWatched) this.send(null, true);
    });
  }

  override upDateRed(): boolean {
    return this.setRed(this.canAutoDrawTask() || this.isCanWatchAd() || !!this.baseLo?.lotteryCost?.isEnough());
  }

  override updateActivityInfo(value: LuckyWheelPush): void {
    if (typeof value !== 'object') {
      const money = Number.parseInt(`${value}`, 10);
      if (money > 0) this.content.info = { ...this.content.info, money };
    } else if (value && 'rewardId' in value) {
      this.content.records = [...this.records, value];
    } else if (value?.info) {
      super.updateActivityInfo(value);
    }
    this.upDateRed();
  }

  override updateActivityLottery(): void {
    this.upDateRed();
  }

  override updateItemChange(): void {
    this.upDateRed();
  }

  /** One request collects every target that is reached. */
  override updateTaskRewardVo(): void {
    const tasks = this.taskList.filter(({ money }) => money <= this.money).map(({ id }) => id);
    this.content.info = { ...this.content.info, tasks };
    this.upDateRed();
  }

  override zeroUpdate(): void {
    if (this.baseLo?.dailyResetMoney) this.content.info = {};
    this.upDateRed();
  }

  private send(lotteryId: string | null, isForVideo: boolean): void {
    ActivityNetCmd.ins.lottery<LuckySpin | null>(this.activityId, lotteryId, null, null, isForVideo, (result) => {
      if (result) this.draw.receive(result);
    });
  }
}
