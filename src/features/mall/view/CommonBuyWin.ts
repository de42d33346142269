import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { fitView } from '#ui/layout/bind';
import { affordableCount, MOST_AT_ONCE } from '../buyCounts';
import { CommonBuyWinH } from './CommonBuyWin.h';

/** Called with the chosen count. It has to close the window itself. */
export type BuyHandler = (count: number) => void;

type Offer = [
  /** Of a plain record, the amount is shown as what the player owns. */
  thing: BaseRewardParser | RewardRecord | null | undefined,
  /** What one of them costs. */
  cost?: BaseRewardParser | null,
  handler?: BuyHandler | null,
  /** -1 or infinite: only the player's means set an end. */
  maximum?: number,
  defaultCount?: number | null,
  /** Gives the maximum, whatever the player's means. */
  limitFun?: (() => number) | null,
];

/** The one window in which the player says how many to buy. It sends nothing itself. */
@component('CommonBuyWin')
export class CommonBuyWin extends CommonBuyWinH {
  override anim = false;
  private cost: BaseRewardParser | null | undefined;
  private handler: BuyHandler | null | undefined;
  private most = 1;

  static override openUI(...offer: Offer): void {
    if (offer[0]) super.openUI(...offer);
  }

  override regView(): void {
    followOwned(this, this.showTotal);
  }

  override onRefresh(...[thing, cost, handler, maximum = -1, defaultCount, limitFun]: Offer): void {
    this.cost = cost;
    this.handler = handler;
    this.most = limitFun ? limitFun() : mostOf(cost, maximum);
    const least = maximum > 0 || maximum === -1 ? 1 : 0;
    this.amountPicker.setRange(least, this.most, defaultCount ? Math.min(defaultCount, this.most) : least);
    this.amountPicker.onChange = () => this.showTotal();

    const isParser = thing instanceof BaseRewardParser;
    const parser = isParser ? thing : new RewardSO(thing).parser;
    if (parser) this.headView.setParser(parser, '拥有：', isParser ? undefined : thing?.amount);
    this.descHtml.text = parser?.getDescription() ?? '';
    this.showTotal();
    this.addClick(this.buyBtn, this.buy);
  }

  override onHide(): void {
    this.cost = this.handler = null;
  }

  getBuyBtn() {
    return this.buyBtn;
  }

  private showTotal(): void {
    const { cost } = this;
    this.costBox.visible = !!cost;
    if (cost)
      this.costView.setCost({ type: cost.type, code: cost.code, amount: cost.amount * this.amountPicker.amount });
    fitView(this.node);
  }

  private buy(): void {
    const { cost, handler } = this;
    const count = this.amountPicker.amount;
    if (!handler) return;
    if (count <= 0) App.tips.toast('无购买次数');
    else if (this.most === 0) App.tips.toast('购买达到上限');
    else if (cost && !cost.checkCost(count)) cost.notEnoughHandler();
    else handler(count);
  }
}

/** At least 1: a player who can't pay is told so on buying. */
function mostOf(cost: BaseRewardParser | null | undefined, maximum: number): number {
  if (!cost) return MOST_AT_ONCE;
  const affordable = affordableCount(cost);
  return Math.max(1, maximum >= 0 ? Math.min(maximum, affordable) : affordable);
}
