import { component } from '#engine/scene/ClassRegistry';
import { EquipAutoOperateMgr } from '#features/equip/EquipAutoOperateMgr';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { WindowUtil } from '#ui/layers/WindowUtil';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, list, row, title, view } from '#ui/layout/pieces';
import { AuctionModule } from '../AuctionModule';
import { AuctionMsg } from '../AuctionMsg';
import type { AuctionSiteVo } from '../AuctionSiteVo';
import { AuctionScene } from './AuctionScene';

const RANKINGS = [RankType.FAMOUS_BOSS_PERSONAL, RankType.FAMOUS_BOSS_CORPS];

const AuctionToFaceWinH = bind(CBaseWin, {
  titleTF: title('拍卖行'),
  bannerView: view(() => ActivityBanner, { fill: true }),
  rewardList: list(() => RewardCell, { horizontal: true, grow: false, h: 128, pad: 8 }),
  timeTF: countdown('$1后开始拍卖', { w: 560, size: TypeSize.large, color: Look.jade, endedText: '拍卖已开始' }),
  buttonBox: row(
    { gap: 16, w: 560, h: 80, justify: 'center', live: true },
    {
      rankBtn: button('排行', { w: 152 }),
      joinBtn: button('参与', { main: true }),
      rewardBtn: button('奖励', { w: 152 }),
    },
  ),
});

/** Announces an auction that has just begun. */
@component('AuctionToFaceWin')
export class AuctionToFaceWin extends AuctionToFaceWinH {
  private type = '';

  /** Waits until the player is in the main scene. */
  static override openUI(site: AuctionSiteVo): void {
    WindowUtil.ins.addDelayWindow(AuctionToFaceWin, false, LayerType.UI, false, true, null, site.type);
  }

  override regView(): void {
    this.regViewFun(AuctionModule.ins, AuctionMsg.OnAuctionChange, this.redraw);
  }

  override onShow(): void {
    // An offer of gear would lie over the buttons. It comes again afterwards.
    EquipAutoOperateMgr.ins.closeHandlder();
    const rankings = RankingMgr.ins;
    this.addClick(this.joinBtn, this.join);
    this.addClick(this.rankBtn, () => RankingWin.openUI(rankings.getRankDatas(RANKINGS)));
    this.addClick(this.rewardBtn, () => CommonRankRewardWin.openUI([RankType.FAMOUS_BOSS_PERSONAL]));
    this.rankBtn.visible = rankings.getRankDatas(RANKINGS).length > 0;
    this.rewardBtn.visible = !!rankings.getData(RankType.FAMOUS_BOSS_PERSONAL);
    this.bannerView.show({ title: '奇珍竞拍', slogan: '首领遗宝，价高者得', color: 'red', emblem: 'gavel' });
  }

  override onRefresh(type: string): void {
    this.type = type;
    this.redraw();
    this.rewardList.scrollTo(0);
  }

  private redraw(): void {
    const site = AuctionModule.ins.getAuctionSite(this.type);
    if (!site) this.closeSelf();
    this.rewardList.array = site?.auctionList.flatMap((goods) => goods.getReward() ?? []);
    this.timeTF.set(site?.readyTime);
  }

  private join(): void {
    this.closeSelf();
    AuctionScene.openUI(this.type);
  }
}
