import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { CorpsRankView } from '#features/ranking/view/CorpsRankView';
import { RankingView } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { medalButton, redDot } from '#ui/layout/pieces';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardAchieveWin } from './GuardAchieveWin';
import { GuardGiftWin } from './GuardGiftWin';

const SeasonButtonsH = bind(
  CBaseView,
  {
    rankBtn: medalButton('排行', { emblem: 'podium-winner', wleft: 24, wtop: 0 }),
    rewardBtn: medalButton('奖励', { emblem: 'bronze-cup', wleft: 128, wtop: 0 }),
    giftBtn: medalButton('好礼', { emblem: 'present', wright: 128, wtop: 0 }, { giftRedImg: redDot() }),
    activateBtn: medalButton('成就', { emblem: 'official-hat', wright: 24, wtop: 0 }, { activateRedImg: redDot() }),
  },
  { w: 720, h: 88 },
);

/** What there is to win in a season, in a row with room in its middle. */
@component('SeasonButtons')
export class SeasonButtons extends SeasonButtonsH {
  override onInit(): void {
    this.addClick(this.rankBtn, showRanks);
    this.addClick(this.rewardBtn, () => CommonRankRewardWin.openUI([RankType.GUARD_PLAYER, RankType.GUARD_CORPS]));
    this.addClick(this.giftBtn, () => GuardGiftWin.openUI());
    this.addClick(this.activateBtn, () => GuardAchieveWin.openUI());
  }

  override regView(): void {
    this.regViewFun(GuardModule.ins, [GuardMsg.GUARD_MODULE_INFO, GuardMsg.GUARD_ACHIEVE_UPDATE], this.updateView);
    watchActivities(this, this.updateView);
  }

  override onShow(): void {
    this.updateView();
  }

  private updateView(): void {
    const { gifts, hasFreeGift, achieveRed } = GuardModule.ins;
    this.giftBtn.visible = !!gifts && !SdkFacade.checkFlag('SH_ON');
    this.giftRedImg.visible = hasFreeGift;
    this.activateRedImg.visible = achieveRed;
  }
}

function showRanks(): void {
  const data = (type: RankType) => [RankingMgr.ins.getRankData(type)];
  RankingWin.openUI([
    new TabData(UiId.GUARD_PLAYER_RANK, RankingView, data(RankType.GUARD_PLAYER)),
    new TabData(UiId.GUARD_COPRS_RANK, CorpsRankView, data(RankType.GUARD_CORPS)),
  ]);
}
