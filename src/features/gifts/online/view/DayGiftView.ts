import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, view } from '#ui/layout/pieces';
import { OnlineGiftParser } from '../OnlineGiftParser';

const DayGiftViewH = bind(CBaseWin, {
  headView: windowHead(UiId.DAY_GIFT),
  banner: view(() => ActivityBanner, { fill: true }),
  rewardPanel: rewardRow({ hasNames: true }),
  numTF: label('', { fill: true, color: Look.fadedInk }),
  drawBtn: button('观看广告领取', { main: true }),
});

/** The online gift that is ready. */
@component('DayGiftView')
export class DayGiftView extends DayGiftViewH {
  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.drawBtn, this.draw);
    this.banner.show({ title: '纸鸢传礼', slogan: '东风起处，故人寄礼', color: 'blue', emblem: 'kite' });
    this.redraw();
  }

  private redraw(): void {
    const parser = OnlineGiftParser.ready;
    if (!parser) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.drawBtn.text = AdvertisementModule.ins.isSpared ? '领取' : '观看广告领取';
    this.rewardPanel.array = parser.curGiftLo()?.rewards?.list;
    this.numTF.text = `剩余次数:${parser.onDrawIds().length}/${parser.giftLos().length}`;
  }

  private draw(): void {
    const parser = OnlineGiftParser.ready;
    const gift = parser?.curGiftLo();
    if (!parser || !gift || ActivityNetCmd.ins.isOnItsWay('draw', parser.activityId, gift.id)) return;
    void AdvertisementModule.ins.watchAdvertisement(AdvertisementType.ONLINE_GIFT, (isWatched) => {
      if (isWatched) parser.drawItemReward(parser.activityId, gift.id);
    });
  }
}
