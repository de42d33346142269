import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, richText, title, view } from '#ui/layout/pieces';
import { AmountPicker } from '../../cell/AmountPicker';
import { ItemHeadView } from '../../cell/ItemHeadView';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';

/** Gets the chosen amount. The handler closes the window itself. */
export type UseHandler = (amount: number) => void;

const WITHOUT_THING = 999;

const ItemUseWinH = bind(CBaseWin, {
  titleTF: title('使用'),
  headView: view(() => ItemHeadView),
  descHtml: richText('', { w: 528, color: Look.fadedInk }),
  amountPicker: view(() => AmountPicker),
  useBtn: button('使用', { main: true }),
});

/** Lets the player choose how many of a thing to use. The caller's handler then uses them. */
@component('ItemUseWin')
export class ItemUseWin extends ItemUseWinH {
  useHandler: UseHandler | null = null;
  private most = 1;

  /**
   * `limit` is the highest amount, -1 for no limit; `limitFun` takes precedence over it. Without `initial` the choice
   * begins at the lowest.
   */
  static override openUI(
    parser: BaseRewardParser | null | undefined,
    handler?: UseHandler | null,
    limit = -1,
    initial?: number,
    limitFun?: () => number,
  ): void {
    if (parser) super.openUI(parser, handler, limit, initial, limitFun);
  }

  get useNum(): number {
    return this.amountPicker.amount;
  }

  override onShow(
    parser: BaseRewardParser,
    handler: UseHandler | null = null,
    limit = -1,
    initial?: number,
    limitFun?: () => number,
  ): void {
    this.useHandler = handler;
    this.most = limitFun ? limitFun() : mostOf(parser, limit);
    const least = limit > 0 || limit === -1 ? 1 : 0;
    this.headView.setParser(parser, '拥有：');
    this.descHtml.text = parser.getDescription();
    this.amountPicker.setRange(least, this.most, initial === undefined ? least : Math.min(initial, this.most));
    fitView(this.node);
    this.addClick(this.useBtn, this.use);
  }

  override onHide(): void {
    this.useHandler = null;
  }

  private use(): void {
    if (!this.useHandler) return;
    if (this.useNum <= 0) App.tips.toast('没有足够的数量');
    else if (this.most === 0) App.tips.toast('使用达到上限');
    else this.useHandler(this.useNum);
  }
}

function mostOf(parser: BaseRewardParser | undefined, limit: number): number {
  if (!parser) return WITHOUT_THING;
  const owned = parser.getTotalNum();
  return Math.max(1, limit >= 0 && owned > limit ? limit : owned);
}
