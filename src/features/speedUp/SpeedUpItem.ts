import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import { MallNetCmd } from '#features/mall/MallNetCmd';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { BagModule } from '#model/bag/BagModule';
import type { CostSO } from '#model/reward/CostSO';
import { InstallTimeQueueSpeedUpBuyConfigLO } from '#tables/installation/InstallTimeQueueSpeedUpBuyConfigLO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { SpeedUpItemH } from './SpeedUpItem.h';
import { coverWait, type SpeedUp } from './speedUps';

/** A wait that items can shorten. */
export interface Wait {
  /** The end by the server's clock, as it stands now. */
  endTime(): number;
  /** The length of the whole wait. */
  totalMs: number;
  /**
   * Without it there is nothing that could shorten the wait, and the items are grey. `close` is for a wait that is
   * hurried once: it closes the window, unless that shows another wait by then.
   */
  use?(itemId: number, count: number, close?: () => void): void;
  /** Ends it at once, for a price that counts the minutes that have begun. */
  finish?: { costOfMinute: CostSO | undefined; pay(minutes: number): void };
  /** Told to a player who has seen its end. */
  endedText?: string;
}

/** A speed-up item: use one, use as many as the wait needs, or buy one and use it. */
@component('SpeedUpItem', 'SuperPetSpeedUpItem')
export class SpeedUpItem extends SpeedUpItemH {
  private offer: { item: SpeedUp; wait: Wait } | undefined;

  override onShow(): void {
    this.addClick(this.useBtn, () => this.offer && spend(this.offer.item, this.offer.wait, 1));
    this.addClick(this.useAllBtn, () => this.offer && spend(this.offer.item, this.offer.wait));
    this.addClick(this.purchaseBtn, this.purchase);
  }

  /** What a player can do with the item now. */
  static offerOf(item: SpeedUp): 'use' | 'buy' | undefined {
    if (ownedOf(item) > 0) return 'use';
    const goods = goodsOf(item);
    return goods && MallHelper.ins.checkLimit(goods, false) && (goods.costs?.isEnough() ?? true) ? 'buy' : undefined;
  }

  get mainBtn(): Button {
    return this.useBtn.visible ? this.useBtn : this.purchaseBtn;
  }

  setData(item: SpeedUp, wait: Wait): void {
    this.offer = { item, wait };
    const { parser } = item.cost;
    const owned = ownedOf(item);
    const price = goodsOf(item)?.costs;
    this.rewItem.setData(parser);
    this.rewItem.hideAmount();
    this.speedTimeTF.text = `${item.minutes}分钟`;
    this.nameTF.text = parser?.getName() ?? '';
    this.descTF.text = parser?.getDescription() ?? '';
    this.numTF.text = StringUtil.num2Wan(owned);
    this.numTF.fontColor = owned > 0 ? '#3C8F38' : '#D45151';
    this.useBtn.visible = this.useAllBtn.visible = owned > 0;
    this.purchaseBtn.visible = owned === 0;
    this.costItem.visible = owned === 0 && !!price;
    if (price) this.costItem.setCost(price);
    this.useBtn.gray = this.useAllBtn.gray = this.purchaseBtn.gray = !wait.use;
    this.recount();
  }

  private recount(): void {
    this.timer.clear(this, this.recount);
    if (!this.offer) return;
    const { item, wait } = this.offer;
    const { count, recountMs } = coverWait(wait.endTime() - TimerMgr.time, item.minutes);
    const usable = Math.min(count, ownedOf(item));
    this.useAllBtn.text = usable > 0 ? `使用×${usable}` : '使用';
    if (usable > 0) this.timer.once(recountMs, this, this.recount);
  }

  private purchase(): void {
    if (!this.offer?.wait.use) return;
    const { item, wait } = this.offer;
    const goods = goodsOf(item);
    const useOne = () => App.timer.frameOnce(1, wait, () => spend(item, wait, 1));
    const buy = (count: number) => goods && MallNetCmd.ins.buyExchange(goods.id, count, useOne);
    MallHelper.ins.chehckBuyHandle(goods, 1, item.cost, buy);
  }
}

const ownedOf = ({ cost }: SpeedUp) => BagModule.ins.getItemNumByBaseID(cost.code);

function goodsOf({ cost }: SpeedUp) {
  const goodsId = InstallTimeQueueSpeedUpBuyConfigLO.get(cost.code)?.costMallId;
  return goodsId === undefined ? undefined : GoodsSettingLO.get(goodsId);
}

/** Uses no more items than the wait needs, and none for its last second. */
function spend(item: SpeedUp, wait: Wait, most = Number.POSITIVE_INFINITY): void {
  const leftMs = wait.endTime() - TimerMgr.time;
  const count = Math.min(most, ownedOf(item), coverWait(leftMs, item.minutes).count);
  if (count > 0 && leftMs >= 1000) wait.use?.(item.cost.code, count);
}
