import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { FissionValueConfigLO } from '#tables/invitation/FissionValueConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { FissionMgr } from '../FissionMgr';
import { FissionModule } from '../FissionModule';
import { FissionNetCmd } from '../FissionNetCmd';
import { FirstReward } from '../kinds';
import { ApplettInviteFirstViewH } from './ApplettInviteFirstView.h';

/** The rewards of the first invited player and of the first share, and the way to buy both. */
@component('ApplettInviteFirstView')
export class ApplettInviteFirstView extends ApplettInviteFirstViewH {
  override onShow(): void {
    this.addClick(this.inviteBtn, this.onInvite);
    this.addClick(this.shareBtn, this.onShare);
    this.addClick(this.oneKeyBtn, this.buyCompletion);
  }

  updateView(): void {
    const prize = FissionValueConfigLO.FIRST_REWARD?.item1st?.parser;
    this.descTF.text = `邀请未注册过本游戏的好友进入游戏并升级至${FissionValueConfigLO.ACC_INVITE_MIN_LEVEL}级可领取奖励`;
    this.inviteeSlot.setData(FissionMgr.ins.getFirstInvite);
    this.prizeCell.setData(prize);
    this.prizeTF.text = prize?.getName() ?? '';

    const goods = completionGoods();
    const model = FissionModule.ins;
    this.oneKeyBtn.text = `${goods?.name ?? ''}直接完成`;
    this.inviteDot.visible = model.isCanDrawFirstReward(FirstReward.INVITE);
    if (this.inviteDot.visible) this.inviteBtn.text = '领取';
    else this.inviteBtn.text = model.isDrawFirstReward(FirstReward.INVITE) && !goods ? '已领取' : '邀请';

    this.shareDot.visible = model.isCanDrawFirstReward(FirstReward.SHARE);
    this.shareBtn.text = this.shareDot.visible ? '领取' : '分享';
    this.shareTF.text = model.isDrawFirstReward(FirstReward.SHARE) ? '已领取' : '首次发出邀请即可领取';
  }

  private onInvite(): void {
    if (FissionModule.ins.isCanDrawFirstReward(FirstReward.INVITE)) FissionMgr.ins.requestDrawFirstInviteReward();
    else FissionMgr.ins.fissionInviteOrShare();
  }

  private onShare(): void {
    if (FissionModule.ins.isCanDrawFirstReward(FirstReward.SHARE)) FissionMgr.ins.requestDrawFirstShareReward();
    else FissionMgr.ins.fissionInviteOrShare();
  }

  private buyCompletion(): void {
    if (FissionModule.ins.isFirstInviteComplete()) {
      App.tips.toast('已经完成');
      return;
    }
    const goods = completionGoods();
    if (goods) FissionNetCmd.ins.chargeFinishInvite(goods.id);
  }
}

/** The goods that complete the first invitation. A toast tells of a missing row. */
function completionGoods() {
  const id = FissionValueConfigLO.INVITE_CHARGE_ID;
  const goods = ChargeGoodsLO.get(id);
  if (!goods) App.tips.toast(`ChargeGoods表不存在${id}挡位`);
  return goods;
}
