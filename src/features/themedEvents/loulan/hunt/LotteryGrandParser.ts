import { type GrandAchievement, GrandLotteryParser } from '#features/lottery/grand/GrandLotteryParser';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { LotteryGrandAchievementConfigLO } from '#tables/loulan/LotteryGrandAchievementConfigLO';
import { LotteryGrandConfigLO } from '#tables/loulan/LotteryGrandConfigLO';
import { LotteryGrandRewardConfigLO } from '#tables/loulan/LotteryGrandRewardConfigLO';
import type { HuntInfo, HuntRecord } from './records';
import { LotteryGrandToFaceWin } from './view/LotteryGrandToFaceWin';
import { MartialArtsGoodOrEvilToFaceWin } from './view/MartialArtsGoodOrEvilToFaceWin';

interface Claimed {
  rewardResults?: RewardRecord[];
  /** The achievements that were claimed. */
  additional?: Id[];
}

/** A treasure hunt. It greets the player at login. */
export class LotteryGrandParser extends GrandLotteryParser<HuntInfo, HuntRecord> {
  override get acLO(): TableRow<typeof LotteryGrandConfigLO> | undefined {
    return LotteryGrandConfigLO.get(this.activityId);
  }

  override get achLOs(): readonly GrandAchievement[] {
    return LotteryGrandAchievementConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  protected override get poolLOs() {
    return this.acLO ? LotteryGrandRewardConfigLO.getMulti(['poolId'], [this.acLO.poolId]) : [];
  }

  get coreRewardLOs() {
    return this.poolLOs.filter(({ isGrand, isCore }) => isCore && !isGrand);
  }

  get records(): readonly HuntRecord[] {
    return this.content.records ?? [];
  }

  override isDrawAchReward({ id }: GrandAchievement): boolean {
    return hasId(this.contentInfo?.drawIds, id);
  }

  override updateAcitivityDraw({ rewardResults, additional }: Claimed): void {
    if (rewardResults) {
      RewardListScene.openTips(rewardResults);
      const { contentInfo: info } = this;
      if (info && additional) info.drawIds = withIds(info.drawIds, ...additional);
    }
    this.upDateRed();
  }

  override openPopFace(): void {
    const box = this.acLO?.parentUiid;
    if (!box || !this.isOpen() || !MainUIMgr.ins.checkFun(box)) return;
    const greeting =
      this.clientType === UiId.LOULAN_LOTTERY_GRAND_2 ? MartialArtsGoodOrEvilToFaceWin : LotteryGrandToFaceWin;
    greeting.openUI(this);
  }
}
