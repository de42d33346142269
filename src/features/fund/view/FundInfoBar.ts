import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { CommonGiftParser } from '#features/gifts/common/CommonGiftParser';
import { buyCommonGift } from '#features/gifts/common/commonGifts';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { claimStateOf } from '#model/claim/ClaimState';
import { arrangeView, fitView } from '#ui/layout/bind';
import type { FundParser } from '../FundParser';
import { FundInfoBarH } from './FundInfoBar.h';
import { FundTaskWin } from './FundTaskWin';

export interface InfoOptions {
  /** The fund's own choice of rewards, the sum of all, or the player's points. */
  info: 'preview' | 'allRewards' | 'points';
  hasTaskButton?: boolean;
  /** What the fund's `linkActivityId` stands for. */
  link?: 'dailyGift' | 'tab';
}

/** Between a fund's banner and its levels: what it gives or how far the player is, and the ways to its points. */
@component('FundInfoBar')
export class FundInfoBar extends FundInfoBarH {
  private fund: FundParser | undefined;

  override onShow(): void {
    this.addClick(this.taskBtn, () => this.fund?.isOpen() && FundTaskWin.openUI(this.fund));
    this.addClick(this.getBtn, this.openLink);
  }

  show(fund: FundParser, { info, hasTaskButton = false, link }: InfoOptions): void {
    const linked = fund.baseConfigLo?.linkActivityId ?? '';
    const gifts = link === 'dailyGift' ? ActivityModule.ins.getActivityByUiId(linked, CommonGiftParser) : undefined;
    this.daliyRewardBox.visible = !!gifts && this.showDailyGift(gifts);
    this.integralBox.visible = info === 'points' && this.showPoints(fund);
    this.rewardBox.visible = !this.integralBox.visible;
    this.taskBtn.visible = hasTaskButton;
    this.redImg.visible = fund.taskRed();
    this.getBtn.visible = link === 'tab';

    const { w, h } = this;
    fitView(this.node);
    this.size(w, h);
    arrangeView(this.node);
    // Shown again, the strip would jump back to its start under the player's finger.
    if (fund !== this.fund) this.showRewards(fund, info === 'preview');
    this.fund = fund;
  }

  private showRewards(fund: FundParser, isPreview: boolean): void {
    this.rewardTF.text = isPreview ? '奖励\n预览' : '购买后\n总计可得';
    this.rewardList.array = isPreview ? fund.baseConfigLo?.previewRewards?.list : fund.getBuyRewardList();
  }

  private showPoints(fund: FundParser): boolean {
    const points = fund.curIntergal?.parser;
    const [reached, next, levelNumber = 0] = fund.getCurShowLos() ?? [];
    const goal = next ?? reached;
    if (!points || !goal) return false;

    const total = points.getTotalNum();
    const target = fund.openLoCount(goal.content);
    this.showCur.setData(fund.curIntergal);
    this.showCur.hideAmount();
    this.integralTF.text = points.getName() + (levelNumber > 0 ? `　第${levelNumber}档` : '');
    this.jinduTF.text = `${total}/${target}`;
    this.jinduBar.progress = total < target ? total / target : 1;
    return true;
  }

  private showDailyGift(gifts: CommonGiftParser): boolean {
    const gift = gifts.freeLo;
    const reward = gift?.rewards?.item1st;
    if (!gift || !reward) return false;

    const state = gifts.purchaseState(gift.id);
    const isSoldOut = state === PurchaseState.SOLD_OUT;
    const buy = () => buyCommonGift(gifts, gift.id);
    const look = claimStateOf(state === PurchaseState.FREE, isSoldOut);
    this.dailyReward.setData({ reward, state: look, onClaim: buy, ...(!isSoldOut && { onPreview: buy }) });
    return true;
  }

  private openLink(): void {
    const { fund } = this;
    if (fund?.isOpen()) StorageBoxMgr.openBox(fund.clientType, fund.baseConfigLo?.linkActivityId);
  }
}
