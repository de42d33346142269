import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClaimState } from '#model/claim/ClaimState';
import { FissionValueConfigLO } from '#tables/invitation/FissionValueConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { FissionMgr } from '../FissionMgr';
import { FissionNetCmd } from '../FissionNetCmd';
import { firstRewardState, isFirstInviteComplete } from '../inviteRules';
import { FirstReward } from '../kinds';
import { ApplettInviteFirstViewH } from './ApplettInviteFirstView.h';

const stateOf = (kind: FirstReward) => firstRewardState(FissionMgr.ins.info, kind);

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
    this.inviteeSlot.setData(FissionMgr.ins.firstInvitee);
    this.prizeCell.setData(prize);
    this.prizeTF.text = prize?.getName() ?? '';

    const goods = completionGoods();
    const invite = stateOf(FirstReward.INVITE);
    this.oneKeyBtn.text = `${goods?.name ?? ''}直接完成`;
    this.inviteDot.visible = invite === ClaimState.CLAIMABLE;
    if (invite === ClaimState.CLAIMABLE) this.inviteBtn.text = '领取';
    else this.inviteBtn.text = invite === ClaimState.CLAIMED && !goods ? '已领取' : '邀请';

    const share = stateOf(FirstReward.SHARE);
    this.shareDot.visible = share === ClaimState.CLAIMABLE;
    this.shareBtn.text = share === ClaimState.CLAIMABLE ? '领取' : '分享';
    this.shareTF.text = share === ClaimState.CLAIMED ? '已领取' : '首次发出邀请即可领取';
  }

  private onInvite(): void {
    if (stateOf(FirstReward.INVITE) === ClaimState.CLAIMABLE) FissionNetCmd.ins.drawFirstInviteReward();
    else FissionMgr.ins.fissionInviteOrShare();
  }

  private onShare(): void {
    if (stateOf(FirstReward.SHARE) === ClaimState.CLAIMABLE) FissionNetCmd.ins.drawShareReward();
    else FissionMgr.ins.fissionInviteOrShare();
  }

  private buyCompletion(): void {
    if (isFirstInviteComplete(FissionMgr.ins.info)) {
      App.tips.toast('已经完成');
      return;
    }
    const goods = completionGoods();
    if (goods) FissionNetCmd.ins.chargeFinishInvite(goods.id);
  }
}

/** Says so when the row is missing. */
function completionGoods() {
  const id = FissionValueConfigLO.INVITE_CHARGE_ID;
  const goods = ChargeGoodsLO.get(id);
  if (!goods) App.tips.toast(`ChargeGoods表不存在${id}挡位`);
  return goods;
}
