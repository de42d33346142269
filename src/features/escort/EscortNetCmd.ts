import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { EscortModuleIdx as Idx } from '#net/protocol/EscortModuleIdx';
import { EscortFacade } from './EscortFacade';
import { EscortModule } from './EscortModule';
import type { EscortInfo, Robbery, RobberyRecord, SilverCart, WorldEvent } from './records';

/** What the player does with carts, their own and those of others. */
@SingletonM
export class EscortNetCmd extends EscortFacade {
  declare static readonly ins: EscortNetCmd;

  /** With `onDone` a tap waits for the answer. */
  getInfo(onDone?: () => void): void {
    const send = onDone ? this.netGetInfo.once : this.netGetInfo;
    send((info) => {
      EscortModule.ins.updateInfo(info);
      onDone?.();
    });
  }

  /** The cart that the player may send next. */
  getCarInfo(onDone?: () => void): void {
    this.netGetCarInfo((car) => {
      EscortModule.ins.updateCarInfo(car);
      onDone?.();
    });
  }

  /** Nothing comes when that player has no cart on the road. */
  getOtherCarInfo(playerId: Id, onDone: (cart: SilverCart | null) => void): void {
    this.netGetOtherCarInfo(playerId, onDone);
  }

  /** False while another order for the cart is on its way. */
  escort(): boolean {
    return this.netEscort((started) => EscortModule.ins.updateEscortInfo(started));
  }

  levelupQuality(): void {
    this.netLevelupQuality(({ quality }) => {
      // The next better cart has another price, so the next tap waits until that can have been seen.
      this.cartLock.holdUntilSeen();
      EscortModule.ins.updateLevelUpInfo(quality);
    });
  }

  oneKeyOrange(): void {
    this.netOneKeyOrange(({ quality }) => EscortModule.ins.updateLevelUpInfo(quality));
  }

  /** Claims the load of a cart that has arrived; with `speed` it arrives at once, for a price. */
  drawReward(speed = false): void {
    this.netDrawReward(speed, ({ rewards }) => EscortModule.ins.updateDrawRewardInfo(rewards));
  }

  rob(playerId: Id): void {
    this.netRob(playerId, (result) => EscortModule.ins.battle(result, playerId));
  }

  /** Attacks the cart that the robber has on the road now. */
  revenge({ reportId, playerVo }: RobberyRecord): void {
    this.netGetOtherCarInfo(playerVo.id, (cart) => {
      if (!cart || cart.endTime < TimerMgr.time) {
        App.tips.toast('该押镖已结束');
        return;
      }
      this.netRevenge(reportId, (result) => {
        if (result.removeReport) EscortModule.ins.removeRecord(reportId);
        EscortModule.ins.battle(result, playerVo.id);
      });
    });
  }

  viewEvent(): void {
    this.netViewEvent((events) => EscortModule.ins.updateViewEvent(events));
  }

  @PushNetCmd(Idx.PUSH_BEROBED)
  pushPushBeRobedMessage(robbery: Robbery): void {
    EscortModule.ins.pushPlayerRobed(robbery);
  }

  @PushNetCmd(Idx.PUSH_ADDNEWSILVERCART)
  pushPushAddNewSilverCart(cart: SilverCart): void {
    EscortModule.ins.pushGetNewInfo(cart);
  }

  @PushNetCmd(Idx.PUSH_DELETESILVERCART)
  pushPushDeleteSilverCart({ playerId }: { playerId: Id }): void {
    EscortModule.ins.pushDeleteInfo(playerId);
  }

  @PushNetCmd(Idx.PUSH_ESCORT_EVENT)
  pushPushEscortEvent(event: WorldEvent): void {
    EscortModule.ins.pushViewEvent(event);
  }

  @PushNetCmd(Idx.PUSH_DOUBLE_TIME_CHANGE)
  pushPushDoubleTimeChange(times: Pick<EscortInfo, 'doubleStartTime' | 'doubleEndTime'>): void {
    EscortModule.ins.pushDoubleTimeChange(times);
  }
}
