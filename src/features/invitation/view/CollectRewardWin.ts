import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { SmallRoutineConfigLO } from '#tables/invitation/SmallRoutineConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { redPoint } from '#ui/frames/pieces';
import { bind, fitView } from '#ui/layout/bind';
import { button, richText, spine, title, view } from '#ui/layout/pieces';
import { FissionModule } from '../FissionModule';
import { FissionMsg } from '../FissionMsg';
import { FissionNetCmd } from '../FissionNetCmd';
import { CollectState, SmallRoutineType } from '../kinds';

const CollectRewardWinH = bind(CBaseWin, {
  titleTF: title('收藏有礼'),
  bannerView: view(() => ActivityBanner),
  openSpine: spine('laoye_1', { over: true }),
  descHtml: richText('', { w: 512, align: 'left' }),
  rewardList: rewardRow(),
  drawBtn: button('领取', { main: true }, { drawDot: redPoint(UiId.ENSHRINE) }),
});

/** Offers a gift for adding the game to the host's favourites. */
@component('CollectRewardWin')
export class CollectRewardWin extends CollectRewardWinH {
  override anim = false;

  static override openUI(): void {
    if (FissionModule.ins.isOpenCollect()) super.openUI();
  }

  override regView(): void {
    this.regViewFun(FissionModule.ins, FissionMsg.FISSION_COLLECT_UPDATE, this.closeWhenOver);
  }

  override onShow(): void {
    const row = SmallRoutineConfigLO.get(SmallRoutineType.ENSHRINE);
    this.bannerView.show({ title: '江湖常在', slogan: '收藏游戏，再会有期', color: 'orange', emblem: 'round-star' });
    this.descHtml.text = row?.descList?.join('<br/>') ?? '';
    this.rewardList.array = row?.rewards?.list;
    fitView(this.node);
    this.openSpine.playAni('animation', false);
    this.addClick(this.drawBtn, this.draw);
    this.closeWhenOver();
  }

  private closeWhenOver(): void {
    if (!FissionModule.ins.isOpenCollect()) this.timer.frameOnce(1, this, this.closeSelf);
  }

  private draw(): void {
    const state = FissionModule.ins.getCollectRewardState();
    if (state === CollectState.CLAIMABLE) FissionNetCmd.ins.drawCollectReward();
    else App.tips.toast(state === CollectState.CLAIMED ? '已领取奖励' : '还没有收藏');
  }
}
