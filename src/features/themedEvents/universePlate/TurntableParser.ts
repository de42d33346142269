import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { HeldDraw } from '#features/activity/HeldDraw';
import { openActivity } from '#features/lottery/common/openActivity';
import { App } from '#framework/App';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { isFunctionOpen } from '#model/isFunctionOpen';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { TurntableAchievementConfigLO } from '#tables/universePlate/TurntableAchievementConfigLO';
import { TurntableBaseConfigLO } from '#tables/universePlate/TurntableBaseConfigLO';
import { TurntableRewardConfigLO } from '#tables/universePlate/TurntableRewardConfigLO';
import type { PlatePrize } from './plateInfo';
import type { PlateContent, PlateDraw, PlateInfo, PlateNews } from './records';

export const OUTER_PRIZES = 10;

/** A request's draws as the plate plays them. */
export interface PlateSpins {
  rewards: RewardRecord[];
  prizes: readonly (PlatePrize | undefined)[];
  /** The record as it was before the first draw. */
  before: PlateInfo;
}

export const openPlate = () => openActivity(UiId.UNIVERSE_PLATE_MAIN, TurntableParser);

/** A plate of two rings. One place of the inner ring leads to the outer, each of whose prizes is won only once. */
export class TurntableParser extends BaseActivityParser<PlateContent> {
  readonly draw = new HeldDraw<PlateSpins>('UNIVERSE_PLATE_123138');

  /** A draw and filling the ring wait for each other. */
  override readonly isOneAtATime = true;

  /** The achievements go by the grand prizes that all players have won. */
  readonly achievements = new Thresholds({
    rows: () => TurntableAchievementConfigLO.getMulti(['activityId'], [this.activityId]),
    needOf: ({ times }) => times,
    value: () => this.content.globalInfo?.drawGrandTimes,
    drawn: () => this.info.achievementDraws,
  });

  get baseLo() {
    return TurntableBaseConfigLO.get(this.activityId);
  }

  get info(): PlateInfo {
    return this.content.info ?? {};
  }

  getRewardLos(): readonly PlatePrize[] {
    return this.baseLo ? TurntableRewardConfigLO.getMulti(['poolId'], [this.baseLo.poolId]) : [];
  }

  get innerPrizes(): PlatePrize[] {
    return this.getRewardLos().filter(({ rewardType }) => rewardType);
  }

  getOuterRewardLos(): PlatePrize[] {
    return this.getRewardLos().filter(({ rewardType }) => !rewardType);
  }

  /** The prizes for the list of chances: the grand prize comes last. */
  getRewardLosSort(): PlatePrize[] {
    const worthOf = ({ grand, rewardType }: PlatePrize) => Number(grand) * 10 + Number(!rewardType);
    return [...this.getRewardLos()].sort((a, b) => worthOf(a) - worthOf(b));
  }

  isGetALLOuterRewards(): boolean {
    return this.info.outerDraws?.length === OUTER_PRIZES;
  }

  isCanLottery(times = 1): boolean {
    return !!this.baseLo?.lotteryCost?.isEnough(false, times);
  }

  /** Draws, or says why not. */
  lottery(times: 1 | 10): void {
    if (this.draw.isPlaying) App.tips.toast('正在抽奖');
    else if (!this.isOpen()) App.tips.toast('活动已结束');
    else if (this.isGetALLOuterRewards()) App.tips.toast('已抽完所有外圈奖励，请重置');
    else if (!this.baseLo?.lotteryCost) App.tips.toast('扣费不足');
    else if (this.baseLo.lotteryCost.isEnough(true, times)) ActivityNetCmd.ins.buyGoods(this.activityId, null, times);
  }

  override upDateRed(): boolean {
    const hasAchievement = isFunctionOpen(UiId.UNIVERSE_PLATE_ACH) && this.achievements.due.length > 0;
    RedPointMgr.ins.updateRedPoint(UiId.UNIVERSE_PLATE_ACH, this.isOpen() && hasAchievement);
    return this.setRed(this.isOpen() && this.isCanLottery());
  }

  override updateItemChange(): void {
    this.setRed(this.isOpen() && this.isCanLottery());
  }

  override updateActivityBuyGoods({ rewards, addition }: PlateDraw): void {
    const before = this.info;
    if (addition) this.content.info = addition.info;
    const prizes = addition?.configIds.map((id) => TurntableRewardConfigLO.get(id)) ?? [];
    this.draw.receive({ rewards, prizes, before });
    this.upDateRed();
  }

  /** The outer ring has been filled again. */
  override updateActivityOperate(info: PlateInfo | null): void {
    if (info) this.content.info = info;
    this.upDateRed();
  }

  override updateAcitivityDraw({ rewardResults }: { rewardResults: RewardRecord[] }, [id]: [Id]): void {
    this.content.info = { ...this.info, achievementDraws: withIds(this.info.achievementDraws, id) };
    RewardListScene.openTips(rewardResults);
    this.upDateRed();
  }

  override updateActivityGlobalInfoChange(news: PlateNews): void {
    this.content.globalInfo = news;
    this.upDateRed();
  }

  override disposeObj(): void {
    super.disposeObj();
    RedPointMgr.ins.updateRedPoint(UiId.UNIVERSE_PLATE_ACH, false);
  }
}
