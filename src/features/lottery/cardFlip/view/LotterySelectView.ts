import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { ActivityTaskWin } from '#features/activity/tasks/view/ActivityTaskWin';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { followOwned } from '#model/followOwned';
import { windowTitle } from '#model/gainWay/functionTitle';
import { GainWayWin } from '#model/gainWay/view/GainWayWin';
import { openActivity } from '../../common/openActivity';
import { flipAll, flipOne } from '../flipCards';
import { LotterySelectParser } from '../LotterySelectParser';
import { CARD_COUNT } from '../records';
import { LotterySelectPreRewardWin } from './LotterySelectPreRewardWin';
import { LotterySelectPrizeDetailWin } from './LotterySelectPrizeDetailWin';
import { LotterySelectViewH } from './LotterySelectView.h';

/** The tab of the card flip: tier, grand prize and the board. */
@component('LotterySelectView')
export class LotterySelectView extends LotterySelectViewH {
  /** 0 while the board is not seen. */
  private shownTier = 0;

  override onInit(): void {
    this.banner.timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs, false);
    this.banner.timeTF.endedText = '活动时间结束';
    this.reward.allowClick(false);
  }

  override regView(): void {
    watchActivities(this, this.updateView);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityLottery, this.updateView);
    followOwned(this, this.showPrice);
  }

  override onShow(): void {
    this.addClick(this.changeBtn, this.changeGrand);
    this.addClick(this.flipBtn, this.goOn);
    this.addClick(this.preBtn, this.preview);
    this.addClick(this.taskBtn, () => ActivityTaskWin.openUI(UiId.LOTTERY_SELECT_TASK));
    this.addClick(this.buyBtn, this.showWays);
    this.addClick(this.itemBox, this.showWays);
  }

  override onHide(): void {
    this.shownTier = 0;
  }

  onSelectShow(): void {
    this.updateView();
  }

  private get parser(): LotterySelectParser | undefined {
    return openActivity(UiId.LOTTERY_SELECT, LotterySelectParser);
  }

  private updateView(): void {
    const { parser } = this;
    if (!parser) return;
    const { isGetGrand, selectGrandId } = parser;
    this.banner.show({
      title: windowTitle(UiId.LOTTERY_SELECT),
      slogan: `翻动${parser.activityCost?.parser?.getName() ?? ''}，寻得自选大奖`,
      color: 'green',
      emblem: 'card-random',
      bestReward: parser.getTurnRewards(parser.allTier)[0]?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.turnTxt.text = `第${parser.curTier}轮`;
    this.changeTxt.text = selectGrandId ? '点击更换大奖' : '点击选择大奖';
    this.reward.setData(parser.getOneReward(selectGrandId)?.item1st);
    this.emptyImg.visible = !selectGrandId;
    this.gouImg.visible = isGetGrand;
    this.flipBtn.text = isGetGrand ? '下一轮' : '一键翻牌';
    this.flipBtn.visible = !(isGetGrand && parser.isTopTier);
    this.taskBtn.visible = ActivityModule.ins.checkActivityOpen(UiId.LOTTERY_SELECT_TASK);
    this.showCards(parser);
    this.showPrice();
  }

  private showCards(parser: LotterySelectParser): void {
    const isNewTier = this.shownTier > 0 && this.shownTier !== parser.curTier;
    const rowIds = Array.from({ length: CARD_COUNT }, (_, index) => parser.flipMap[index]);
    this.shownTier = parser.curTier;
    this.cardBox.show(rowIds, (card, rowId, index) => {
      card.setData({
        reward: parser.getOneReward(rowId)?.item1st,
        isGrand: rowId === parser.selectGrandId,
        onTap: () => this.parser && flipOne(this.parser, index),
      });
      if (isNewTier) card.doCenterAnim();
    });
  }

  private showPrice(): void {
    const cost = this.parser?.activityCost;
    this.itemBox.visible = !!cost;
    if (cost) this.itemBox.setCost(cost);
  }

  private goOn(): void {
    const { parser } = this;
    if (!parser) return;
    if (!parser.isGetGrand) flipAll(parser, () => this.shownTier > 0);
    else if (!parser.flipLock.isLocked) ActivityNetCmd.ins.buyGoods(parser.activityId, null, null);
  }

  private changeGrand(): void {
    const { parser } = this;
    if (parser?.isGetGrand) App.tips.toast(parser.isTopTier ? '已经获得所有大奖!' : '进入下轮后才可更换!');
    else if (parser) LotterySelectPrizeDetailWin.openUI();
  }

  private preview(): void {
    const { parser } = this;
    if (parser?.selectGrandId) LotterySelectPreRewardWin.openUI(parser);
    else if (parser) App.tips.toast('请先选择大奖');
  }

  private showWays(): void {
    GainWayWin.openUI(this.parser?.activityCost?.parser);
  }
}
