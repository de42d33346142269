import { OrderModule } from '#features/payment/OrderModule';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { FundModuleIdx as Idx } from '#net/protocol/FundModuleIdx';
import { FundFacade } from './FundFacade';
import { FundModule } from './FundModule';
import type { FundBought, FundTaskDrawn } from './records';

/** What the player does with funds. */
@SingletonM
export class FundNetCmd extends FundFacade {
  declare static readonly ins: FundNetCmd;

  /** Only starts the payment: the fund is bought when the server pushes it. */
  buyFund(baseId: number, chargeGoodsId: number, amount = 1): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netBuyFund(baseId, (order) => OrderModule.ins.createOrderHandler(order, chargeGoodsId, amount));
  }

  /** Draws all that waits, on both sides. */
  drawRewards(baseId: number): void {
    this.netDrawRewards(baseId, (drawn) => {
      if (!drawn) return;
      RewardModel.ins.writeIn(drawn.rewardResults, RewardWriteMode.TIPS);
      FundModule.ins.updateReward(drawn, baseId);
    });
  }

  /** Without a task it draws all that are finished. */
  drawTask(activityId: number, taskId: number | null = null): void {
    this.netDrawTask(activityId, taskId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FundModule.ins.updateTaskState(activityId, taskId);
    });
  }

  @PushNetCmd(Idx.PUSH_BUY_FUND)
  pushBuyFund({ configId, rewardResults }: FundBought): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    FundModule.ins.updateState(configId);
  }

  @PushNetCmd(Idx.PUSH_DRAW_TASK_REWARD)
  pushDrawTaskReward(drawn: FundTaskDrawn): void {
    FundModule.ins.updateAutoReward(drawn);
  }
}
