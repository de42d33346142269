import { ActivityModule } from '#features/activity/ActivityModule';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { FortuneCatConfigLO } from '#tables/smallEvents/FortuneCatConfigLO';
import { hasCatsBuilding } from './homestead';
import type { CatContent, CatDraw } from './records';

const RED_CHECK_MS = 1000;
/** How many draws of the normal cat it takes before the festival cat comes. */
const DRAWS_FOR_FESTIVAL = 2;

/** A cat that gives the reward which the player chooses, and has to rest after each. */
export class FortuneCatParser extends BaseActivityParser<CatContent> {
  private chosenId: Id | undefined;

  override init(record: ActivityRecord<CatContent>): void {
    super.init(record);
    this.timer.loop(RED_CHECK_MS, this, this.upDateRed);
  }

  get acConfigLo() {
    return FortuneCatConfigLO.get(this.activityId);
  }

  get isNormal(): boolean {
    return !this.acConfigLo?.isFestivalMode;
  }

  get drawTimes(): number {
    return this.content.drawTimes ?? 0;
  }

  get rewardIds(): readonly Id[] {
    return this.content.rewardIds ?? [];
  }

  /** The player's choice, while it is on offer. */
  get selectBaseId(): Id | undefined {
    return this.chosenId !== undefined && hasId(this.rewardIds, this.chosenId) ? this.chosenId : undefined;
  }

  set selectBaseId(id: Id | undefined) {
    this.chosenId = id;
  }

  /** When the next draw is allowed. */
  get waitTime(): number {
    const { drawTimes, acConfigLo } = this;
    const restSeconds = drawTimes === 1 ? acConfigLo?.secondResetTime : acConfigLo?.normalResetTime;
    return (this.content.preDrawTime ?? 0) + (drawTimes > 0 ? 1000 * (restSeconds ?? 0) : 0);
  }

  get isWait(): boolean {
    return this.waitTime > TimerMgr.time;
  }

  /** How many refreshes by advertisement a player has. */
  get freshAdTimes(): number {
    return this.acConfigLo?.advertisementNum ?? 0;
  }

  /** How many of them were used. */
  get adFreshTimes(): number {
    return this.content.adDrawTimes ?? 0;
  }

  get isCanWatchAd(): boolean {
    return this.adFreshTimes < this.freshAdTimes;
  }

  /** A condition of its UI setting decides alone; without one the cat belongs to the homestead. */
  isEnterOpen(): boolean {
    const condition = this.uisettingLo?.conditionID;
    if (condition) return ConditionMgr.checkCondition(condition);
    if (!hasCatsBuilding()) return false;
    if (this.isNormal) return true;
    const normalCat = FortuneCatConfigLO.getMultiOne(['isFestivalMode'], [false]);
    const normal = normalCat && ActivityModule.ins.getActivityVoById(normalCat.id, FortuneCatParser);
    return (normal?.drawTimes ?? 0) >= DRAWS_FOR_FESTIVAL;
  }

  override isShow(): boolean {
    return !!this.uisettingLo && this.isOpen() && this.isEnterOpen();
  }

  /** Also lights the red point of the homestead, which switches that off itself. */
  override upDateRed(): boolean {
    if (!this.isShow()) return false;
    if (!this.isWait) RedPointMgr.ins.updateRedPoint(RedPointId.INSTALLATION, true);
    return this.setRed(!this.isWait);
  }

  override updateAcitivityDraw({ rewardResults, additional }: CatDraw): void {
    RewardListScene.openTips(rewardResults);
    this.chosenId = undefined;
    this.updateActivityInfo(additional ?? this.content);
  }

  /** A video has refreshed the offer. */
  override updateActivityOperate(rewardIds: Id[]): void {
    this.chosenId = undefined;
    this.updateActivityInfo({ ...this.content, rewardIds, adDrawTimes: this.adFreshTimes + 1 });
  }
}
