import { ActivityModule } from '#features/activity/ActivityModule';
import { OrderModule } from '#features/payment/OrderModule';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { SevenDayModuleIdx as Idx } from '#net/protocol/SevenDayModuleIdx';
import { SevenDayConfigLO } from '#tables/sevenDay/SevenDayConfigLO';
import { SevenDayRewardsConfigLO } from '#tables/sevenDay/SevenDayRewardsConfigLO';
import { DayLuckyParser } from './DayLuckyParser';
import type { GiftPush } from './records';
import { SevenDayFacade } from './SevenDayFacade';

const modelOf = (activityId: number) => ActivityModule.ins.getActivityVoById(activityId, DayLuckyParser)?.sevenDayModel;

/** What the player does in the seven days. Rewards are shown also when the activity has gone meanwhile. */
@SingletonM
export class SevenDayNetCmd extends SevenDayFacade {
  declare static readonly ins: SevenDayNetCmd;

  drawTaskReward(taskId: number, activityId: number): void {
    this.netDrawTaskReward(taskId, (rewards) => {
      if (!rewards) return;
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      modelOf(activityId)?.drawTaskRewardHandlerS2C(taskId);
    });
  }

  drawTasksReward(taskIds: number[], activityId: number): void {
    this.netDrawTasksReward(taskIds, ({ rewardResult }) => {
      for (const taskId of taskIds) modelOf(activityId)?.drawTaskRewardHandlerS2C(taskId);
      RewardListScene.openTips(rewardResult, { isForced: true });
    });
  }

  drawStageReward(stageId: number, activityId: number): void {
    this.netDrawStageReward(stageId, (rewards) => {
      if (!rewards) return;
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      modelOf(activityId)?.drawStageRewardHandlerS2C(stageId);
    });
  }

  /** A gift that is free or costs items. */
  purchase(rewardId: number, activityId: number): void {
    this.netPurchase(rewardId, (bought) => {
      if (!bought) return;
      RewardModel.ins.writeIn(bought, RewardWriteMode.TIPS);
      modelOf(activityId)?.purchaseHandlerS2C(rewardId);
    });
  }

  /** Only starts the payment; the gift comes with the push. */
  buyGift(rewardId: number, chargeGoodsId: number): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netBuyGift(rewardId, (order) => OrderModule.ins.createOrderHandler(order, chargeGoodsId));
  }

  @PushNetCmd(Idx.PUSH_BUY_GIFT)
  pushPushBuyGift({ rewardId, rewardResult }: GiftPush): void {
    const gift = SevenDayRewardsConfigLO.get(rewardId);
    const config = gift && SevenDayConfigLO.get(gift.baseId);
    if (config) modelOf(config.activityId)?.purchaseHandlerS2C(rewardId);
    RewardModel.ins.writeIn(rewardResult, RewardWriteMode.TIPS);
  }
}
