import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import { CostSO } from '#model/reward/CostSO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { discountText, stageTargetArr } from '../bargainRules';
import { CutAKnifeModule } from '../CutAKnifeModule';
import { CutAKnifeMsg } from '../CutAKnifeMsg';
import { CutAKnifeNetCmd } from '../CutAKnifeNetCmd';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { CutAKnifeRecordWin } from './CutAKnifeRecordWin';
import { CutAKnifeResultView } from './CutAKnifeResultView';
import { CutAKnifeSendTips } from './CutAKnifeSendTips';
import { CutAKnifeShareWin } from './CutAKnifeShareWin';
import { CutAKnifeWinH } from './CutAKnifeWin.h';

/** The player's own bargain: the gift, how far its price has come down, and who has helped. */
@component('CutAKnifeWin')
export class CutAKnifeWin extends CutAKnifeWinH {
  private parser: CutAKnifeParser | undefined;

  static override openUI(): void {
    if (CutAKnifeModule.ins.isOpen()) super.openUI();
  }

  override onInit(): void {
    this.banner.timeTF.setTemplate('活动倒计时：$1');
  }

  override regView(): void {
    watchActivities(this, this.refresh);
    followOwned(this, this.showPrice);
    this.regViewFun(CutAKnifeModule.ins, CutAKnifeMsg.CUT_A_KNIFE_HELP, this.refresh);
    this.regViewFun(CutAKnifeModule.ins, CutAKnifeMsg.CUT_A_KNIFE_BUY_GIFT, this.refresh);
  }

  override onShow(): void {
    this.addClick(this.purchaseBtn, this.purchase);
    this.addClick(this.shareBtn, this.share);
    this.addClick(this.recordBtn, () => this.parser?.isOpen() && CutAKnifeRecordWin.openUI(this.parser));
    this.parser = CutAKnifeModule.ins.curCutAKnifeParser();
    const config = this.parser?.getBaseLo();
    if (!config) App.log.log('没有对应的砍价表');
    this.rewardPanel.array = config?.rewards?.list;
    this.refresh();
  }

  override onHide(): void {
    this.parser = undefined;
  }

  private refresh(): void {
    const { parser } = this;
    if (!parser?.isOpen()) {
      closeAtEnd();
      return;
    }
    const { helpers, originalPrice, curPrice } = parser;
    this.banner.show({
      title: '黑市砍价',
      slogan: '呼朋唤友，一刀见底',
      color: 'orange',
      emblem: 'sparkling-sabre',
      endTime: parser.endTime,
      onEnd: closeAtEnd,
    });
    const stages = stageTargetArr(parser.activityId);
    this.stageBar.show(
      originalPrice.amount - curPrice.amount,
      stages.map(({ discount, targetPrice }) => ({ threshold: targetPrice, text: discountText(discount) })),
    );
    this.nowRoundPlate.show(helpers.length, '砍价次数');
    this.recordList.array = helpers;
    this.emptyTF.visible = helpers.length === 0;
    this.oriIconImg.skin = new CostSO(originalPrice).parser?.getShowImg(40, 40) ?? '';
    this.originPriceTF.text = `${originalPrice.amount}`;
    this.curCutTF.text = discountText(originalPrice.amount ? curPrice.amount / originalPrice.amount : 1);
    this.showPrice();
  }

  private showPrice(): void {
    if (!this.parser) return;
    const { isBuyGift, curPrice } = this.parser;
    this.finishedTF.visible = this.purchaseBtn.gray = this.shareBtn.gray = isBuyGift;
    this.purchaseTF.visible = this.priceView.visible = !isBuyGift;
    this.priceView.setCost(curPrice);
  }

  private purchase(): void {
    const { parser } = this;
    if (!parser?.isOpen()) return;
    const cost = new CostSO(parser.curPrice);
    if (parser.isBuyGift) App.tips.toast('已购买该礼包');
    else if (cost.isEnough(true)) {
      const question = `确定花费${cost.parser?.getName() ?? ''}${cost.amount}购买礼包吗？`;
      ConfirmWin.openTips(question, () => CutAKnifeNetCmd.ins.bugGoods(parser.activityId));
    }
  }

  private share(): void {
    if (this.parser?.isOpen()) void TipsMgr.show(this.shareBtn, CutAKnifeSendTips, this.parser);
  }
}

function closeAtEnd(): void {
  for (const window of [CutAKnifeWin, CutAKnifeResultView, CutAKnifeShareWin, ConfirmWin]) window.closeUI();
}
