import { component } from '#engine/scene/ClassRegistry';
import { hostConsole } from '#framework/core/hostConsole';
import { StringUtil } from '#framework/StringUtil';
import { fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { followOwned } from '../followOwned';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { BaseSO, type SOSource } from '../reward/BaseSO';
import { BaseSOs } from '../reward/BaseSOs';
import { CostSO } from '../reward/CostSO';
import { CostItemCompH } from './CostItemComp.h';

type Price = SOSource | BaseRewardParser | BaseSO | BaseSOs<CostSO>;

const ICON_SIZE = 40;
const PLATE_MARGIN = 12;

/** One price: how many the player owns and how many are asked, red while they can't pay. It follows the wallet. */
@component('CostItemComp', 'ShowCost')
export class CostItemComp extends CostItemCompH {
  /** Colours of the owned amount: when it is enough, and when it isn't. */
  colors: [enough: string, lacking: string] = [Look.ink, Look.cinnabar];
  /** A cost made here, for prices that came as text or as a plain record. */
  private ownCost: CostSO | undefined;
  private shown: Price | undefined;

  override regView(): void {
    followOwned(this, this.recount);
  }

  /** Shows only the price, for a button that costs. It has a paper plate, as red is illegible on some buttons. */
  set isPriceOnly(isOnly: boolean) {
    this.totalLabel.visible = !isOnly;
    this.plateImg.visible = isOnly;
  }

  /** Shows a price; of a list only the first. */
  setCost(cost: Price, fontSize?: number): this {
    const parser = this.parserOf(cost);
    if (!parser) {
      hostConsole.error('扣费不存在!!!!!');
      return this;
    }
    this.shown = cost;
    const [owned, needed] = StringUtil.num2WanPair(parser.getTotalNum(), parser.amount);
    const isTotalShown = this.totalLabel.visible;
    if (fontSize) this.label.fontSize = this.totalLabel.fontSize = fontSize;
    this.iconImg.skin = parser.getShowImg(ICON_SIZE, ICON_SIZE);
    this.label.text = isTotalShown ? owned : needed;
    this.totalLabel.text = `/${needed}`;
    this.label.fontColor = this.colors[parser.checkCost() ? 0 : 1];
    fitView(this.node);
    this.plateImg.size(this.node.w + PLATE_MARGIN * 2, this.node.h + 8);
    return this;
  }

  /** Shows `times` the price, and hides if there is none. */
  setTimes(cost: CostSO | undefined, times = 1): void {
    this.visible = !!cost;
    if (cost) this.setCost({ type: cost.type, code: cost.code, amount: cost.amount * times });
  }

  private recount(): void {
    if (this.shown) this.setCost(this.shown);
  }

  private parserOf(cost: Price): BaseRewardParser | undefined {
    if (!cost) return undefined;
    if (cost instanceof BaseSOs) return cost.item1st?.parser;
    if (cost instanceof BaseSO) return cost.parser;
    if (typeof cost === 'object' && Object.hasOwn(cost, 'isServer')) return cost as BaseRewardParser;
    const { type, code, amount, content } = new CostSO(cost as SOSource);
    this.ownCost ??= new CostSO();
    this.ownCost.reset(type, code, amount, content);
    return this.ownCost.parser;
  }
}
