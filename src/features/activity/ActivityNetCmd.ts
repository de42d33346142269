import { OrderModule } from '#features/payment/OrderModule';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import type { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { followReconnection } from '#login/account/followReconnection';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { ActivityFacade } from './ActivityFacade';
import { ActivityModule, areActivitiesOff } from './ActivityModule';
import { ActivityState } from './ActivityState';
import type { BaseActivityParser } from './BaseActivityParser';
import type { ActivityCharge, ActivityContentPush, ActivityContents, ActivityStatePush } from './records';

const LOTTERY_PATIENCE_MS = 10_000;

type RequestKind = 'draw' | 'buy' | 'fight' | 'task' | 'operate' | 'lottery' | 'double';
type RequestKey = readonly [kind: RequestKind, activityId: Id, ...thing: (Id | null)[]];

const held = (activityId: Id): BaseActivityParser | undefined => ActivityModule.ins.getActivityVoById(activityId);

/**
 * What the player does in activities. A good reply goes to the activity's parser while it is held, then the views
 * are told, then the caller. `extra` reaches the parser's hook as a list. The same thing is asked for once at a time.
 * A claim, a purchase or an operation reaches the parser even when the activity has gone meanwhile: it has to show the rewards.
 */
@SingletonM
export class ActivityNetCmd extends ActivityFacade {
  declare static readonly ins: ActivityNetCmd;

  private readonly locks = new RequestLocks();
  /** Functions that each end the wait for one draw. */
  private readonly awaitedDraws = new Set<() => void>();

  getActivity(activityId: Id): void {
    if (!ActivityTypeConfigLO.has(activityId)) {
      App.log.log(`活动id：${activityId}, 配置不存在`);
      return;
    }
    this.netGetActivity(activityId, (activity) => {
      ActivityModule.ins.updateActivityInfo(activity);
      ActivityModule.ins.notifyActivityMainChange();
    });
  }

  getActivities(): void {
    this.netGetActivities((activities) => ActivityModule.ins.updateAllActivitiesInfo(activities ?? []));
  }

  /** Without an item the server gives all that waits. */
  drawItemReward(activityId: Id, itemId: Id | null = null, ...extra: unknown[]): void {
    const parser = held(activityId);
    if (!parser || (itemId !== null && !parser.isCanDraw(itemId, true))) return;
    const handlers = this.guard(['draw', activityId, itemId], (content) => {
      const drawn = held(activityId) ?? parser;
      if (content) drawn.updateAcitivityDraw(content, extra);
      else drawn.upDateRed();
      ActivityModule.ins.notifyActivityDraw(parser.clientType);
      ActivityModule.ins.notifyActivityMainChange();
    });
    if (handlers) this.netDrawItemReward(activityId, itemId, ...handlers);
  }

  buyGoods(
    activityId: Id,
    goodsId: Id | null,
    times: number | null,
    otherParams: unknown = null,
    ...extra: unknown[]
  ): void {
    const parser = held(activityId);
    if (!parser) App.tips.toast('活动已结束');
    if (!parser || (goodsId !== null && !parser.isCanBuyGift(goodsId, times ?? 1, true))) return;
    const handlers = this.guard(['buy', activityId, goodsId], (content) => {
      (held(activityId) ?? parser).updateActivityBuyGoods(content, extra);
      ActivityModule.ins.notifyActivityBuy();
    });
    if (handlers) this.netBuyGoods(activityId, goodsId, times, otherParams, ...handlers);
  }

  fight(activityId: Id, fightId: Id | null = null, otherParams: unknown = null, ...extra: unknown[]): void {
    const handlers = this.guardFight(activityId, (parser, content) => parser.battleDataBackHandler(content, extra));
    if (handlers) this.netFight(activityId, fightId, otherParams, ...handlers);
  }

  fakeFight(activityId: Id, fightId: Id, otherParams: unknown = null, ...extra: unknown[]): void {
    const handlers = this.guardFight(activityId, (parser, content) => parser.fakeFightBackHandler(content, extra));
    if (handlers) this.netFakeFight(activityId, fightId, otherParams, ...handlers);
  }

  /** Only starts the payment: what was bought comes to the parser's `updateActivityBuyChargeGood`. */
  order(
    activityId: Id,
    itemId: Id | null,
    amount: number | null,
    chargeGoodsId: number,
    otherParams: unknown = null,
  ): void {
    if (!held(activityId)?.isCanBuyChargeGood(itemId, true) || !OrderModule.ins.mayOrder()) return;
    this.netOrder(activityId, itemId, amount, otherParams, ({ orderVo }) =>
      OrderModule.ins.createOrderHandler(orderVo, chargeGoodsId, amount || 1),
    );
  }

  drawTaskRewardVo(activityId: Id, taskId: Id | null, onDone?: () => void): void {
    const handlers = this.guard(['task', activityId, taskId], (content: { rewardResults: RewardRecord[] } | null) => {
      if (content) RewardModel.ins.writeIn(content.rewardResults, RewardWriteMode.TIPS);
      const parser = held(activityId);
      if (!parser) return;
      parser.updateTaskRewardVo(taskId);
      ActivityModule.ins.notifyActivityMainChange();
      onDone?.();
    });
    if (handlers) this.netDrawTaskReward(activityId, taskId, ...handlers);
  }

  operate(activityId: Id, itemId: Id | null, otherParams: unknown = null, onDone?: () => void): void {
    const asked = held(activityId);
    const handlers = this.guard(['operate', activityId, itemId], (content) => {
      const parser = held(activityId) ?? asked;
      if (parser) {
        parser.updateActivityOperate(content, itemId, otherParams);
        ActivityModule.ins.notifyActivityOperate();
        ActivityModule.ins.notifyActivityMainChange();
      }
      onDone?.();
    });
    if (handlers) this.netOperate(activityId, itemId, otherParams, ...handlers);
  }

  /** `Result` is what this type of lottery answers. False: an earlier draw is still on its way. */
  lottery<Result>(
    activityId: Id,
    lotteryId: Id | null = null,
    useDiamond: boolean | null = null,
    free: boolean | null = null,
    watchAdvertisement = false,
    onDone?: (result: Result) => void,
    onRefused?: () => void,
  ): boolean {
    const onDrawn = (content: unknown) => {
      const parser = held(activityId);
      if (parser) {
        parser.updateActivityLottery(content, useDiamond, free, watchAdvertisement);
        ActivityModule.ins.notifyActivityLottery(parser.clientType);
      }
      onDone?.(content as Result);
    };
    const handlers = this.guard(['lottery', activityId], onDrawn, onRefused);
    return !!handlers && this.netLottery(activityId, lotteryId, useDiamond, free, watchAdvertisement, ...handlers);
  }

  /** To be asked before a video: a request that is under way would keep back the next, and the video bring nothing. */
  isOnItsWay(...key: RequestKey): boolean {
    return this.lockOf(key).isLocked;
  }

  /** Never rejects: null when the draw was kept back or refused, or when no reply comes, as after a broken line. */
  asyncLottery<Result>(
    activityId: Id,
    lotteryId: Id | null = null,
    useDiamond: boolean | null = null,
    free: boolean | null = null,
    watchAdvertisement = false,
  ): Promise<Result | null> {
    followReconnection(this, this.giveUpDraws);
    return new Promise((resolve) => {
      const settle = (result: Result | null) => {
        this.awaitedDraws.delete(giveUp);
        resolve(result);
      };
      const giveUp = () => settle(null);
      this.awaitedDraws.add(giveUp);
      const isSent = this.lottery<Result>(activityId, lotteryId, useDiamond, free, watchAdvertisement, settle, giveUp);
      if (isSent) App.timer.once(LOTTERY_PATIENCE_MS, this, giveUp);
      else giveUp();
    });
  }

  watchAdvertimentDouble(activityId: Id, multiple: number, paramId: Id | null = null, onDone?: () => void): void {
    const handlers = this.guard(['double', activityId, paramId], (content) => {
      const parser = held(activityId);
      if (parser) {
        parser.updateWatchAdvertimentDouble(activityId, multiple, paramId, content);
        ActivityModule.ins.notifyAdvertimentDouble(parser.clientType);
      }
      onDone?.();
    });
    if (handlers) this.netWatchAdvertimentDouble(activityId, multiple, paramId, ...handlers);
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_PROGRESS)
  pushPushActivityProgress(contents: ActivityContents): void {
    if (!areActivitiesOff()) ActivityModule.ins.updateActivityDictInfo(contents);
  }

  @PushNetCmd(Idx.PUSH_SINGLE_ACTIVITY_INFO)
  pushPushSingleActivityInfo({ activityId, content }: ActivityContentPush): void {
    if (areActivitiesOff()) return;
    if (held(activityId)) ActivityModule.ins.updateActivityDictInfo({ [activityId]: content });
    else ActivityNetCmd.ins.getActivity(activityId);
  }

  @PushNetCmd(Idx.PUSH_GLOBAL_ACTIVITY_STATE)
  pushGlobalActivityStateChange({ activityId, state }: ActivityStatePush): void {
    if (areActivitiesOff()) return;
    const parser = held(activityId);
    if (parser) ActivityModule.ins.changeState(parser, ActivityState[state]);
    else ActivityNetCmd.ins.getActivity(activityId);
  }

  @PushNetCmd(Idx.PUSH_GLOBAL_REFRESH)
  pushGlobalRefresh(): void {
    if (!areActivitiesOff()) ActivityNetCmd.ins.getActivities();
  }

  /** The pushed rewards are in the player's models already, and nothing is shown. */
  @PushNetCmd(Idx.PUSH_ACTIVITY_REWARD)
  pushPushActivityReward(): void {}

  /** Progress comes with the tasks' own pushes. */
  @PushNetCmd(Idx.PUSH_TASK_PROGRESS)
  pushPushTaskProgress(): void {}

  @PushNetCmd(Idx.PUSH_TIMING_RESET)
  pushPushTimingReset(contents: ActivityContents): void {
    if (!areActivitiesOff()) ActivityModule.ins.updateZoreActivityDictInfo(contents);
  }

  /** An activity may end while the player is paying. */
  @PushNetCmd(Idx.PUSH_CHARGE_REWARD)
  pushPushActivityCharge(charge: ActivityCharge): void {
    if (areActivitiesOff()) return;
    const parser = held(charge.activityId);
    if (parser) parser.updateActivityBuyChargeGood(charge);
    else RewardModel.ins.writeIn(charge.rewardResult, RewardWriteMode.TIPS);
    ActivityModule.ins.notifyActivityMainChange();
  }

  @PushNetCmd(Idx.PUSH_COST_ACTIVITY_ITEM)
  pushPushCostActivityItem(rewards: RewardRecord[]): void {
    if (!areActivitiesOff()) RewardModel.ins.writeIn(rewards);
  }

  @PushNetCmd(Idx.PUSH_GLOBAL_INFO_CHANGE)
  pushPushGlobalInfoChange(infos: ActivityContents): void {
    for (const [activityId, info] of Object.entries(infos)) {
      const parser = held(activityId);
      if (!parser) continue;
      parser.updateActivityGlobalInfoChange(info);
      ActivityModule.ins.notifyActivityGlobalInfoChange();
    }
  }

  private giveUpDraws(): void {
    for (const giveUp of this.awaitedDraws) giveUp();
  }

  private lockOf(key: RequestKey): RequestLock {
    const [, activityId] = key;
    return held(activityId)?.isOneAtATime ? this.locks.of(activityId) : this.locks.of(...key);
  }

  /** Takes the lock of a request and makes the handlers of its reply; null while the same request is on its way. */
  private guard<Content>(key: RequestKey, onDone: (content: Content) => void, onRefused?: () => void) {
    const unlock = this.lockOf(key).take();
    if (!unlock) return null;
    const unlockAndTell = (content: Content) => {
      unlock();
      onDone(content);
    };
    const unlockAfterRefusal = () => {
      unlock();
      onRefused?.();
    };
    return [unlockAndTell, unlockAfterRefusal] as const;
  }

  private guardFight(activityId: Id, onFought: (parser: BaseActivityParser, content: unknown) => void) {
    return this.guard(['fight', activityId], (content) => {
      const parser = held(activityId);
      if (!parser || !content) return;
      onFought(parser, content);
      ActivityModule.ins.notifyActivityAttackBack();
    });
  }
}
