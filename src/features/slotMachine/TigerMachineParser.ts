import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { TigerAchievementConfigLO } from '#tables/smallEvents/TigerAchievementConfigLO';
import { TigerActivityConfigLO } from '#tables/smallEvents/TigerActivityConfigLO';
import { TigerConfigLO } from '#tables/smallEvents/TigerConfigLO';
import type { SlotMachineContent, SlotMachineDraw } from './records';

type Achievement = TableRow<typeof TigerAchievementConfigLO>;

/** The slot machine. Its free draws come back with the server's content. */
export class TigerMachineParser extends BaseActivityParser<SlotMachineContent> {
  get activityConfigLo() {
    return TigerActivityConfigLO.get(this.activityId);
  }

  get totalTimes(): number {
    return this.content.totalTimes ?? 0;
  }

  isFreeLottery(): boolean {
    return (this.activityConfigLo?.dailyFreeTimes ?? 0) > (this.content.dailyFreeTimes ?? 0);
  }

  /** A reel ends with the symbol that it begins with. */
  getShowRewards() {
    const symbols = TigerConfigLO.getMulti(['activityId'], [this.activityId]);
    return [...symbols, ...symbols.slice(0, 1)];
  }

  getAchLos(): readonly Achievement[] {
    return TigerAchievementConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  getAchState({ id, times }: Achievement): ClaimState {
    return claimStateOf(this.totalTimes >= times, hasId(this.content.drawIds, id));
  }

  override upDateRed(): boolean {
    const hasPrize = () => this.getAchLos().some((each) => this.getAchState(each) === ClaimState.CLAIMABLE);
    return this.setRed(this.isFreeLottery() || hasPrize());
  }

  /** Draws, or shows where to get what is missing. */
  lottery(): void {
    const isFree = this.isFreeLottery();
    if (!this.isOpen() || !(isFree || this.activityConfigLo?.costItems?.item1st?.isEnough(true))) return;
    ActivityNetCmd.ins.lottery<SlotMachineDraw | null>(this.activityId, null, null, isFree, false, (result) =>
      RewardListScene.openTips(result?.rewards),
    );
  }

  override updateActivityLottery(result: SlotMachineDraw | null, _useDiamond: unknown, isFree: boolean | null): void {
    if (!result) return;
    if (isFree) this.content.dailyFreeTimes = (this.content.dailyFreeTimes ?? 0) + 1;
    this.content.totalTimes = this.totalTimes + 1;
    this.upDateRed();
  }

  override updateAcitivityDraw(drawn: { rewardResults: RewardRecord[] } | null, [id]: [Id]): void {
    if (!drawn) return;
    RewardListScene.openTips(drawn.rewardResults);
    this.content.drawIds = withIds(this.content.drawIds, id);
    this.upDateRed();
  }
}
