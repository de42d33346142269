import { component } from '#engine/scene/ClassRegistry';
import { mapEnd } from '#features/escort/map/mapFrame';
import { cartPicture } from '#features/escort/pictures';
import { closeWithGuild } from '#features/guild/closeWithGuild';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';
import { GuardRecordWin } from '../view/GuardRecordWin';
import { GUARD_FOOT, GuardEnterSceneH } from './GuardEnterScene.h';
import { GuardGoodsRecordWin } from './GuardGoodsRecordWin';
import { GuardPostRewardWin } from './GuardPostRewardWin';
import { GuardPurchaseWin } from './GuardPurchaseWin';
import { GuardStartConvoyWin } from './GuardStartConvoyWin';

/** The road, on which the guilds send their convoys and ambush those of others. It closes with the day's hours. */
@component('GuardEnterScene')
export class GuardEnterScene extends GuardEnterSceneH {
  static override openUI(): void {
    App.tips.mapOpen();
    super.openUI();
  }

  override regView(): void {
    this.regViewFun(GuardModule.ins, Object.values(GuardMsg), this.updateView);
    this.regViewFun(GuardModule.ins, GuardMsg.GUARD_ESCORT_UPDATE, this.showOwnCart);
    followReconnection(this, askForRoad);
    this.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, askForRoad);
    closeWithGuild(this);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.addClick(this.recordBtn, () => GuardRecordWin.openUI());
    this.addClick(this.guardBox, openConvoy);
    this.addClick(this.protectBtn, () => GuardPurchaseWin.openUI());
    this.addClick(this.rewBox, () => GuardGoodsRecordWin.openUI());
    this.addClick(this.wayView, this.showOwnCart);
    askForRoad();
    this.updateView();
  }

  override onRefresh(): void {
    App.tips.mapClose();
  }

  private showOwnCart(): void {
    this.mapView.centreOnOwn(0.3);
  }

  private updateView(): void {
    const { season, carts, ownCart, canEscort, goodsRecords, drawableGoods } = GuardModule.ins;
    if (season.phase !== 'open') {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.acitivityTimerTF.set(season.phaseEndTime);
    this.mapView.showCarts(carts.all);
    this.guardBox.text = ownCart ? '护送' : '押运';
    this.guardRedImg.visible = canEscort;
    this.protectBtn.visible = !!ownCart && GuardModule.ins.checkIsEscort(ownCart.id);
    this.rewBox.visible = goodsRecords.length > 0;
    this.rewardRedImg.visible = drawableGoods.length > 0;

    this.proContentImg.visible = !!ownCart;
    this.mapView.wbottom = mapEnd(GUARD_FOOT, !!ownCart);
    if (!ownCart) return;
    const { paths, guardGoodsLo, endTime, totalTime } = ownCart;
    const picture = cartPicture(guardGoodsLo?.quality ?? 0);
    this.reachTimerTF.set(endTime);
    this.wayView.show({ stops: paths.length, picture, startTime: endTime - totalTime, endTime });
  }
}

function askForRoad(): void {
  GuardNetCmd.ins.reqGuardModuleInfo();
  GuardNetCmd.ins.getAllGuardInfo();
}

function openConvoy(): void {
  if (GuardModule.ins.ownCart) GuardPostRewardWin.openUI();
  else GuardStartConvoyWin.openUI();
}
