import { purchasesToCover } from '#features/mall/buyCounts';
import { MallModule } from '#features/mall/MallModule';
import { MallNetCmd } from '#features/mall/MallNetCmd';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import type { CostSO } from '#model/reward/CostSO';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import type { DartsLotteryCost } from '../DartsLotteryCost';
import { DartsNetCmd, type OnRewards } from '../DartsNetCmd';

const NAME_COLOR = '#008635';

/** What has to be bought before an option can be drawn; nothing when no goods sells the draw item. */
export function purchaseFor(option: DartsLotteryCost) {
  const goods = option.goodSetting;
  const price = goods?.costs?.item1st;
  if (!goods || !price) return undefined;
  const count = purchasesToCover(goods, option.neededItems - option.ownedItems);
  return { goods, price, count, items: count * (goods.rewards?.item1st?.amount || 1) };
}

/** Draws, and first offers to buy the draw items that are missing. */
export function drawOrBuy(option: DartsLotteryCost, onRewards: OnRewards): void {
  if (isBusy()) return;
  const draw = () => DartsNetCmd.ins.lottery(option.times, onRewards);
  const purchase = purchaseFor(option);
  if (option.IsEnough(!purchase)) {
    draw();
    return;
  }
  if (!purchase) return;
  const { goods, price, count, items } = purchase;
  if (!MallModule.ins.checkBuy(goods) || !price.isEnough(true, count)) return;
  const question = `是否消耗${named(price, price.amount * count)}购买${named(option.oneCost, items)}`;
  const buy = () => isBusy() || MallNetCmd.ins.buyExchange(goods.id, count, draw);
  NoRemindConfirmWin.openUIView(NoRemindType.DARTS_LOTTERY_COST, question, buy, false);
}

/** The draw is sent in the purchase's reply, so there is no moment between the two. */
function isBusy(): boolean {
  return DartsNetCmd.ins.isDrawing || MallNetCmd.ins.isBuying;
}

function named(thing: CostSO | undefined, amount: number): string {
  return QualityTextUtil.appendColor(`${thing?.parser?.getName() ?? ''}x${amount}`, NAME_COLOR);
}
