import type { Button } from '#engine/controls/Button';
import { CommonBuyWin } from '#features/mall/view/CommonBuyWin';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title, view } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { SpeedUpItem, type Wait } from './SpeedUpItem';
import { timeQueueSpeedInfos } from './speedUps';
import { WaitBar } from './WaitBar';

const SpeedUpWinH = bind(CBaseWin, {
  titleTF: title('加速'),
  waitBar: view(() => WaitBar, { w: 520, h: 48 }),
  list: list(() => SpeedUpItem, { h: 376, grow: false }),
});

/** Shortens a wait by items; it closes when the wait is over. A subclass says which, and follows its changes. */
export class SpeedUpWin extends SpeedUpWinH {
  protected wait: Wait | undefined;

  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.redraw);
  }

  /** For guides: what uses an item, or buys the first that can be bought. */
  getSureBtn(): Button | undefined {
    const offers = this.list.array.map((item) => SpeedUpItem.offerOf(item));
    const index = offers.includes('use') ? offers.indexOf('use') : offers.indexOf('buy');
    return itemInSight(this.list, index)?.getComponent(SpeedUpItem)?.mainBtn;
  }

  protected show(wait: Wait): void {
    this.wait = wait;
    this.list.renderHandler = (item, index) => item.setData(this.list.getItem(index), wait);
    this.redraw();
    this.list.scrollTo(0);
  }

  protected redraw(): void {
    const { wait } = this;
    if (!wait || !this.waitBar.showLeft(wait, () => this.redraw())) {
      this.wait = undefined;
      this.closeSelf();
      // The question how many to buy for it may still be open, and needs no answer any more.
      CommonBuyWin.closeUI();
      return;
    }
    this.list.array = timeQueueSpeedInfos();
  }
}
