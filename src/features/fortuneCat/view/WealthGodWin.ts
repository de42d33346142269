import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { isSameId } from '#framework/isSameId';
import { RequestLock } from '#framework/requests/RequestLock';
import { SdkFacade } from '#login/channel/SdkFacade';
import { Look } from '#ui/layout/look';
import { CAT_TITLE } from '../catTitle';
import type { FortuneCatParser } from '../FortuneCatParser';
import { WealthGodWinH } from './WealthGodWin.h';

/** After the very first draw the window stays, so that the player sees the next gift coming. */
const FIRST_DRAW_LOCK_MS = 5500;
/** Without a video a further quick tap would do away with a new offer that nobody has seen. */
const OFFER_LOCK_MS = 1000;

/** A fortune cat: its offer, or the time that it still rests. */
@component('WealthGodWin')
export class WealthGodWin extends WealthGodWinH {
  private parser: FortuneCatParser | undefined;
  private readonly offerLock = new RequestLock();

  static override openUI(parser?: FortuneCatParser): void {
    if (parser?.isOpen()) super.openUI(parser);
    else App.tips.toast('没有找到对应的活动');
  }

  override regView(): void {
    watchActivities(this, this.updateWin);
  }

  override onShow(parser: FortuneCatParser): void {
    this.parser = parser;
    this.addClick(this.closeBtn, this.close);
    this.addClick(this.drawBtn, this.draw);
    this.addClick(this.adBtn, this.refreshForVideo);
    this.titleTF.text = parser.uisettingLo?.title || CAT_TITLE;
    const looks = parser.acConfigLo;
    if (looks) {
      for (const name of ['bgImg', 'topIconImg', 'titleImg', 'dkImg'] as const) this[name].skin = looks[name];
      this.waitDescTF.text = looks.waitDescTF;
      this.waitDescTF.strokeColor = looks.strokeColor || Look.ink;
    }
    this.updateWin();
  }

  override onHide(): void {
    this.unlock();
    this.parser = undefined;
  }

  private updateWin(): void {
    const { parser } = this;
    if (!parser?.isOpen()) {
      this.closeSelf();
      return;
    }
    const { isWait, freshAdTimes } = parser;
    this.timeBox.visible = !parser.isNormal;
    this.acTimeTF.set(parser.endTime, () => this.closeSelf());
    this.waitBox.visible = isWait;
    this.waitTimeTF.set(parser.waitTime, () => this.updateWin());
    this.chooseBox.visible = !isWait;
    this.adBtn.visible = parser.isCanWatchAd && !SdkFacade.checkFlag(ChannelFlag.ADVERTISEMENT_HIDE);
    this.adTF.text = `(${freshAdTimes - parser.adFreshTimes}/${freshAdTimes})`;
    this.showOffer(parser);
  }

  private showOffer(parser: FortuneCatParser): void {
    this.rewardList.array = parser.rewardIds.map((baseId) => ({
      baseId,
      isSelect: isSameId(parser.selectBaseId, baseId),
      onChoose: () => {
        parser.selectBaseId = baseId;
        this.showOffer(parser);
      },
    }));
  }

  private draw(): void {
    const { parser } = this;
    if (parser?.selectBaseId === undefined) {
      App.tips.toast('请先选择奖励');
      return;
    }
    if (parser.drawTimes === 0) {
      this.modalClick = false;
      this.timer.once(FIRST_DRAW_LOCK_MS, this, this.unlock);
    }
    ActivityNetCmd.ins.drawItemReward(parser.activityId, parser.selectBaseId);
  }

  private refreshForVideo(): void {
    const { parser, offerLock } = this;
    const placement = parser?.acConfigLo?.advertisement;
    if (!parser || !placement || offerLock.isLocked) return;
    if (ActivityNetCmd.ins.isOnItsWay('operate', parser.activityId, null)) return;
    if (!parser.isCanWatchAd) {
      App.tips.toast('已无次数');
      return;
    }
    void AdvertisementModule.ins.watchAdvertisement(placement, (isWatched) => {
      if (!isWatched) return;
      ActivityNetCmd.ins.operate(parser.activityId, null, null, () => {
        offerLock.hold(OFFER_LOCK_MS);
        App.tips.toast('刷新成功');
      });
    });
  }

  private close(): void {
    if (this.modalClick) this.closeSelf();
    else App.tips.toast('请等待下一波福利的到来');
  }

  private unlock(): void {
    this.modalClick = true;
  }
}
