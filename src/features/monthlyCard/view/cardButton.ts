import type { Button } from '#engine/controls/Button';
import type { NodeLike } from '#engine/scene/Component';
import { priceText } from '#features/payment/price';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { makeWay } from '#ui/layers/makeWay';
import { MonthlyCardModule } from '../MonthlyCardModule';
import { MonthlyCardNetCmd } from '../MonthlyCardNetCmd';
import type { Card } from '../records';

/** The one button of a card: it leads to its activation, and from then on to the day's reward. */
export function showCardButton(button: Button, card: Card): void {
  const isActive = MonthlyCardModule.ins.isActive(card.id);
  const isDrawn = MonthlyCardModule.ins.checkDailyDraw(card.id);
  button.gray = isActive && (isDrawn || !card.dailyRewards);
  if (!isActive) button.text = card.chargeMoney > 0 ? '前往充值' : priceText(card.chargeId);
  else if (!card.dailyRewards) button.text = '已购买';
  else button.text = isDrawn ? '已领取' : '领取';
}

/** `view`: where the button stands. */
export function pressCardButton(card: Card | undefined, view: NodeLike): void {
  if (!card) return;
  if (MonthlyCardModule.ins.isActive(card.id)) {
    if (card.dailyRewards) MonthlyCardNetCmd.ins.drawMonthlyReward(card.id);
  } else if (card.chargeMoney > 0) {
    MainUIMgr.ins.openFun(UiId.CHARGE);
    makeWay(view);
  } else MonthlyCardNetCmd.ins.buyMonthlyCard(card.id, card.chargeId);
}
