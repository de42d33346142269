import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { priceText } from '#features/payment/price';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { closeButton, title, view } from '#ui/layout/pieces';
import type { TabLooks } from '#ui/widgets/tabs/TabItem';
import { PriceTabs } from '../../view/PriceTabs';
import { ChargeDayGiftMgr } from '../ChargeDayGiftMgr';
import type { DayPack } from '../FirstGiftParser';
import { FirstGiftView } from './FirstGiftView';

declare module '#model/openView' {
  interface Views {
    FirstGiftEnterWin: typeof FirstGiftEnterWin;
  }
}

const CLOSE_DELAY_MS = 3000;

const TAB_LOOKS: TabLooks = {
  selected: { skin: 'img_hdsc_yeqianxz', color: '#a3582e' },
  plain: { skin: 'img_hdsc_yeqian', color: '#1C251D' },
};

const FirstGiftEnterWinH = bind(CBaseWin, {
  titleTF: title('首充豪礼'),
  closeBtn: closeButton(),
  tabs: view(() => PriceTabs),
  packView: view(() => FirstGiftView),
});

/** The packs of the first charge, one at a time. */
@component('FirstGiftEnterWin')
export class FirstGiftEnterWin extends FirstGiftEnterWinH {
  private packId: number | undefined;
  /** Server milliseconds. */
  private closableAt = 0;

  /** Through the queue of pop-ups. With `delayClose` it can't be closed for the first seconds. */
  static override openUI(_param?: unknown, delayClose = false): void {
    const isThere = FirstGiftEnterWin.showing() || !!RewardShowModule.GetData(FirstGiftEnterWin);
    if (!isThere && ChargeDayGiftMgr.ins.isShow()) {
      RewardShowModule.Open(FirstGiftEnterWin, false, null, LayerType.UI_UP, delayClose);
    }
  }

  override regView(): void {
    watchActivities(this, this.updateView);
  }

  override onShow(delayClose: boolean): void {
    this.addClick(this.closeBtn, this.askToClose);
    ChargeDayGiftMgr.ins.UpdateLoginState();
    this.closableAt = delayClose ? TimerMgr.time + CLOSE_DELAY_MS : 0;
    this.modalClick = !delayClose;
    if (delayClose) this.timer.once(CLOSE_DELAY_MS, this, this.allowClosing);
    this.select(undefined);
  }

  private allowClosing(): void {
    this.modalClick = true;
    this.closableAt = 0;
  }

  private askToClose(): void {
    const leftMs = this.closableAt - TimerMgr.time;
    if (leftMs > 0) App.tips.toast(`${Math.ceil(leftMs / 1000)}秒后可关闭`);
    else this.closeSelf();
  }

  private select(packId: number | undefined): void {
    this.packId = packId;
    this.updateView();
  }

  private updateView(): void {
    const parser = ChargeDayGiftMgr.ins.firstCharge;
    const pack = parser?.baseLos.find(({ id }) => id === this.packId) ?? parser?.defaultBaseLo();
    if (!parser || !pack) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.packId = pack.id;
    const tabOf = ({ id, chargeId }: DayPack) => ({
      text: priceText(chargeId),
      isSelected: id === pack.id,
      hasDot: parser.isRedPoint(id),
      onSelect: () => this.select(id),
    });
    this.tabs.show(parser.baseLos.map(tabOf), TAB_LOOKS);
    this.packView.onUpdate(parser, pack);
  }
}
