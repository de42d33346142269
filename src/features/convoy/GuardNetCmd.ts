import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import { GuardFacade } from './GuardFacade';
import { GuardModule } from './GuardModule';
import type {
  GuardActivityVo,
  GuardBattleRecord,
  GuardGoodsEventRecord,
  GuardGoodsInfo,
  GuardViewGoodsInfo,
} from './records';

/** The cart has arrived, or was destroyed. */
const CART_GONE = -122003;
const REFRESH_PAUSE_MS = 2000;

const model = () => GuardModule.ins;
const showRewards = (rewards: readonly RewardRecord[] | null | undefined) =>
  RewardModel.ins.writeIn(rewards ?? [], RewardWriteMode.TIPS);

/** What the player does on the convoys' road. Nothing is sent without a guild and a season. */
@SingletonM
export class GuardNetCmd extends GuardFacade {
  declare static readonly ins: GuardNetCmd;
  private refreshedAt = 0;

  /** The state of the guild and its convoys. Views ask when they open; `isForced` when something has changed for certain. */
  reqGuardModuleInfo(isForced = false): void {
    if (!isForced && TimerMgr.time - this.refreshedAt < REFRESH_PAUSE_MS) return;
    this.refreshedAt = TimerMgr.time;
    this.getGuardModuleInfo();
    this.viewCorpsGuardRecord();
  }

  /** With `onDone` a tap waits for the answer. */
  getGuardModuleInfo(onDone?: () => void): void {
    if (!model().isCanReq) return;
    const send = onDone ? this.netGetGuardModuleInfo.once : this.netGetGuardModuleInfo;
    send((info) => {
      // The player may have left the guild meanwhile.
      if (!model().isCanReq) return;
      model().updateGuardModuleInfo(info);
      onDone?.();
    });
  }

  refresh(): void {
    if (!isRoadOpen()) return;
    this.netRefresh(({ quality }) => {
      // The player may be content with these goods, so the next tap waits until they can have been seen.
      this.payLock.holdUntilSeen();
      App.tips.toast('刷新成功');
      model().updateRefresh(quality);
    });
  }

  startConvoy(): void {
    if (!isRoadOpen()) return;
    this.netStartConvoy(({ goodsInfo }) => {
      model().updateStartConvoy(goodsInfo);
      this.reqGuardModuleInfo(true);
    });
  }

  buyBodyguard(bodyguardId: number): void {
    if (!isRoadOpen()) return;
    this.netBuyBodyguard(bodyguardId, ({ rewardResult }) => {
      showRewards(rewardResult);
      model().updateBodyguard();
    });
  }

  /** The model changes with the push that all members get. */
  buyInsurance(insuranceId: number, goodsId: Id): void {
    if (isRoadOpen()) this.netBuyInsurance(insuranceId, goodsId, ({ rewardResults }) => showRewards(rewardResults));
  }

  playerGuard(goodsId: Id): void {
    if (!isRoadOpen()) return;
    this.netPlayerGuard(goodsId, (rewards) => {
      showRewards(rewards);
      model().updatePlayerGuard(goodsId);
      this.getGuardModuleInfo();
    });
  }

  summonGuard(): void {
    if (!isRoadOpen()) return;
    this.netSummonGuard(() => {
      App.tips.toast('召集成功');
      model().updateSummonGuard();
    });
  }

  /** `onDone` gets nothing when the cart is gone. */
  viewGoodsInfo(goodsId: Id, onDone?: (view?: GuardViewGoodsInfo) => void): void {
    if (!model().isCanReq) return;
    const show = (view?: GuardViewGoodsInfo) => {
      model().updateViewGoodsInfo(goodsId, view);
      onDone?.(view);
    };
    this.netViewGoodsInfo(goodsId, show, (code) => code === CART_GONE && show());
  }

  robConvoy(goodsId: Id, defenderId: Id): void {
    if (!isRoadOpen()) return;
    this.netRobConvoy(goodsId, defenderId, (result) => model().updateRobConvoy(goodsId, defenderId, result));
  }

  smashCar(goodsId: Id): void {
    if (!isRoadOpen()) return;
    this.netSmashCar(goodsId, (result) => {
      model().updateSmashCar(goodsId, result);
      if (result.curHp) this.viewGoodsInfo(goodsId);
    });
  }

  getAllGuardInfo(onDone?: () => void): void {
    if (!model().isCanReq) return;
    this.netGetAllGuardInfo((carts) => {
      model().updateAllGuardInfo(carts ?? []);
      onDone?.();
    });
  }

  drawGuardReward(goodsIds: Id[]): void {
    if (!model().isCanReq) return;
    this.netDrawGuardReward(goodsIds, (rewards) => {
      showRewards(rewards);
      model().updateDrawGuardReward(goodsIds);
    });
  }

  viewGoodsRecord(onDone: (records: readonly GuardGoodsEventRecord[]) => void, goodsId?: Id): void {
    if (model().isCanReq) this.netViewGoodsRecord(goodsId, (records) => onDone(records ?? []));
  }

  viewSelfRecord(onDone: (records: readonly GuardBattleRecord[]) => void): void {
    if (model().isCanReq) this.netViewSelfRecord((records) => onDone(records ?? []));
  }

  viewCorpsGuardRecord(): void {
    if (model().isCanReq) this.netViewCorpsGuardRecord((records) => model().updateGoodsRecord(records));
  }

  drawPlayerAchieveReward(ids: number[]): void {
    if (!model().isCanReq) return;
    this.netDrawPlayerAchieveReward(ids, (rewards) => {
      showRewards(rewards);
      model().updateAchieveIds(ids, 'playerAchieveIds');
    });
  }

  drawCorpsAchieveReward(ids: number[]): void {
    if (!model().isCanReq) return;
    this.netDrawCorpsAchieveReward(ids, (rewards) => {
      showRewards(rewards);
      model().updateAchieveIds(ids, 'corpsAchieveIds');
    });
  }

  @PushNetCmd(Idx.PUSH_REFRESH_QUALITY)
  pushPushRefreshQuality(quality: number): void {
    // Another officer has paid for better goods: a player who is about to do the same sees them first.
    GuardNetCmd.ins.payLock.holdUntilSeen();
    GuardModule.ins.updateRefresh(quality);
  }

  @PushNetCmd(Idx.PUSH_BUY_BODYGUARD)
  pushPushBuyBodyguard(): void {
    GuardNetCmd.ins.getGuardModuleInfo();
  }

  @PushNetCmd(Idx.PUSH_SUMMON_GUARD)
  pushPushSummonGuard(): void {
    GuardModule.ins.updateSummonGuard();
  }

  @PushNetCmd(Idx.PUSH_PLAYER_GUARD)
  pushPushPlayerGuard(): void {
    GuardNetCmd.ins.getGuardModuleInfo();
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushActivityStart(activity: GuardActivityVo): void {
    GuardModule.ins.updateActivityStart(activity);
  }

  @PushNetCmd(Idx.PUSH_ROBOT_DEFEND)
  pushRobotDefend(score: number): void {
    GuardModule.ins.updateScore(score);
  }

  @PushNetCmd(Idx.PUSH_PLAYER_DEFEND)
  pushPlayerDefend(score: number): void {
    GuardModule.ins.updateScore(score);
  }

  @PushNetCmd(Idx.PUSH_BUY_INSURANCE)
  pushPushBuyInsurance(insuranceId: number): void {
    GuardModule.ins.updateInsurance(insuranceId);
  }

  @PushNetCmd(Idx.PUSH_PLAYER_BE_DEFEAT)
  pushPushPlayerBeDefeat(): void {
    GuardModule.ins.updatePlayerBeDefeat();
  }

  @PushNetCmd(Idx.PUSH_CORPS_INFO)
  pushPushCorpsInfo({ attackTimes }: { attackTimes: number }): void {
    GuardModule.ins.updateCorpsInfo(attackTimes);
  }

  @PushNetCmd(Idx.PUSH_GUARD_GOODS_INFO_VO)
  pushPushGuardGoodsInfoVo(cart: GuardGoodsInfo): void {
    GuardModule.ins.updatePushGuardGoodsInfoVo(cart);
  }
}

/** Outside the hours of the road nothing is done on it. */
function isRoadOpen(): boolean {
  if (!model().isCanReq) return false;
  const isOpen = model().season.phase === 'open';
  if (!isOpen) App.tips.toast('押运期已结束');
  return isOpen;
}
