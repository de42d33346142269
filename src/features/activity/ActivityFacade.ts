import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import type { ActivityCommands } from './records';

/** The requests of all activities; the server reads them by the activity's type. */
export class ActivityFacade extends BaseNetModule<ActivityCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetActivity = this.question(Idx.COMMAND_ACTIVITY, ['activityId']);
  readonly netGetActivities = this.question(Idx.COMMAND_ACTIVITY_LIST);
  readonly netDrawItemReward = this.command(Idx.COMMAND_DRAW_ITEM_REWARD, ['activityId', 'itemId']);
  readonly netBuyGoods = this.command(Idx.COMMAND_BUY_GOODS, ['activityId', 'goodsId', 'times', 'otherParams']);
  readonly netFight = this.command(Idx.COMMAND_FIGHT, ['activityId', 'fightId', 'otherParams']);
  readonly netFakeFight = this.command(Idx.FAKE_FIGHT, ['activityId', 'fightId', 'otherParams']);
  readonly netOrder = this.command(Idx.COMMAND_ORDER, ['activityId', 'itemId', 'amount', 'otherParams']);
  readonly netDrawTaskReward = this.command(Idx.COMMAND_DRAW_TASK_REWARD, ['activityId', 'taskId']);
  readonly netOperate = this.command(Idx.COMMAND_OPERATE, ['activityId', 'itemId', 'otherParams']);
  readonly netLottery = this.command(Idx.LOTTERY, [
    'activityId',
    'lotteryId',
    'useDiamond',
    'free',
    'watchAdvertisement',
  ]);
  readonly netLotterySelect = this.command(Idx.LOTTERY_SELECT, ['activityId', 'selects']);
  readonly netWatchAdvertimentDouble = this.command(Idx.WATCH_ADVERTISEMENT_DOUBLE, [
    'activityId',
    'multiple',
    'paramId',
  ]);
}
