import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { Schedule } from '#framework/time/Schedule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CostSO } from '#model/reward/CostSO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { affordableCount, MOST_AT_ONCE, purchasesToCover } from './buyCounts';
import { MallModule } from './MallModule';
import { MallNetCmd } from './MallNetCmd';
import type { Goods } from './records';
import { type BuyHandler, CommonBuyWin } from './view/CommonBuyWin';

const PERIOD_WORDS = {
  day: { 1: '每日', 2: '今日' },
  week: { 1: '每周', 2: '这周' },
  month: { 1: '每月', 2: '当月' },
} as const;

/** This many can be chosen by a player who can't pay for one, to see what they would cost. */
const MOST_WHEN_SHORT = 99;

/** The goods of a mall, their limits in words, and two more ways into a purchase. */
@SingletonM
export class MallHelper extends Listener {
  declare static readonly ins: MallHelper;

  /** A purchase from a shelf. A player who can't pay for one is shown where to get more, instead of the window. */
  buyHandle(goods: Goods | undefined, maximum = MOST_AT_ONCE): void {
    if (!goods || !this.checkLimit(goods)) return;
    const cost = goods.costs?.item1st;
    if (!cost) {
      MallNetCmd.ins.buyExchange(goods.id, 1);
      return;
    }
    if (!cost.isEnough(true) || !ConditionMgr.checkExpressCondition(goods.condition, true)) return;
    const most = Math.min(affordableCount(cost.parser), maximum || MOST_AT_ONCE, this.leftOf(goods));
    CommonBuyWin.openUI(goods.rewards?.item1st?.parser, cost.parser, buyerOf(goods), most);
  }

  /** The same from elsewhere, where the goods' limit is known only once the log of its mall has come. */
  async buyById(goodsId: number): Promise<void> {
    const goods = GoodsSettingLO.get(goodsId);
    if (!goods) {
      App.log.error(`未找到商品：${goodsId}`);
      return;
    }
    const open = ifStillHere(() => this.buyHandle(goods));
    await MallNetCmd.ins.getMallLogPromise(goods.mallId);
    open();
  }

  /**
   * A purchase that covers a shortage: without a `defaultCount`, as many are chosen as `shortCost` lacks.
   * The spelling is given.
   */
  chehckBuyHandle(
    goods: Goods | undefined,
    defaultCount?: number | null,
    shortCost?: CostSO | null,
    buyHandler?: BuyHandler | null,
    limitFun?: (() => number) | null,
    maximum?: number,
  ): void {
    if (!goods) shortCost?.parser?.notEnoughHandler();
    if (!MallModule.ins.checkBuy(goods)) return;
    const buy = buyHandler ?? buyerOf(goods);
    const cost = goods.costs?.item1st;
    if (!cost) {
      buy(1);
      return;
    }
    const thing = goods.rewards?.item1st;
    const lack = shortCost ? shortCost.amount - (shortCost.parser?.getTotalNum() ?? 0) : 0;
    const count = defaultCount || purchasesToCover(goods, lack);
    const left = this.leftOf(goods);
    const limit = limitFun ?? (maximum === undefined ? () => this.mostToCover(goods, count) : undefined);
    const most = Math.min(left, maximum === undefined || maximum < 0 ? Number.POSITIVE_INFINITY : maximum);
    CommonBuyWin.openUI(thing?.parser, cost.parser, buy, most, count, limit && (() => Math.min(limit(), left)));
  }

  /** False when the goods is sold out for this period. */
  checkLimit(goods: Goods, showTips = true): boolean {
    if (this.leftOf(goods) > 0) return true;
    if (showTips) this.tellSoldOut(goods);
    return false;
  }

  tellSoldOut({ refCorn }: Goods): void {
    App.tips.toast(`${this.limitDesc(refCorn, 2)}购买达到上限`);
  }

  /** 0 also for goods without a limit. */
  remainCount(goods: Goods | undefined): number {
    return goods && goods.limit > 0 ? goods.limit - MallModule.ins.boughtCount(goods) : 0;
  }

  /** The period of a limit: "每日" in style 1, "今日" in style 2. */
  limitDesc(cron: string | undefined, style: 1 | 2 = 1): string {
    const period = Schedule.periodOf(cron);
    return period ? PERIOD_WORDS[period][style] : '';
  }

  isMallOpenById(mallId: string): boolean {
    return MallModule.ins.GetMallIsOpen(mallId);
  }

  getMallOpenDesById(mallId: string | undefined): string {
    return mallId ? ConditionMgr.conditionDesc(MallSettingLO.get(mallId)?.lockKey) : '';
  }

  /** As they stand on a shelf: the unlocked ones first, each group by `sort`. */
  getGoodsLoById(mallId: string): Goods[] {
    return this.shopArr('ALL', mallId)
      .map((goods) => ({ goods, group: ConditionMgr.checkExpressCondition(goods.condition) ? 0 : 1 }))
      .sort((a, b) => a.group - b.group || a.goods.sort - b.goods.sort)
      .map(({ goods }) => goods);
  }

  /** In table order; the kind "ALL" is any. */
  shopArr(kind: string, mallId: string): Goods[] {
    return GoodsSettingLO.getMulti(['mallId'], [mallId]).filter(({ type }) => kind === 'ALL' || type === kind);
  }

  private leftOf(goods: Goods): number {
    return goods.limit > 0 ? this.remainCount(goods) : Number.POSITIVE_INFINITY;
  }

  private mostToCover(goods: Goods, wanted: number): number {
    if (!goods.costs?.isEnough()) return MOST_WHEN_SHORT;
    const affordable = affordableCount(goods.costs.item1st?.parser);
    return affordable <= wanted && goods.limit > 0 ? this.remainCount(goods) : affordable;
  }
}

function buyerOf({ id }: Goods): BuyHandler {
  return (count) => MallNetCmd.ins.buyExchange(id, count);
}
