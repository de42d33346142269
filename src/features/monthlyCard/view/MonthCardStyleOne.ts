import { component } from '#engine/scene/ClassRegistry';
import { yuanOf } from '#features/payment/price';
import { claimStateOf } from '#model/claim/ClaimState';
import { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';
import { MonthlyCardModule } from '../MonthlyCardModule';
import type { Card } from '../records';
import { pressCardButton, showCardButton } from './cardButton';
import { CELL_SCALE, MonthCardStyleOneH } from './MonthCardStyleOne.h';

/** How wide the daily rewards may be, up to the button: alone, or beside what the card brings at once. */
const WIDTH = { alone: 312, besideOther: 208 };

/** One card in the card window: what it brings at once and every day, and the way to it. */
@component('MonthCardStyleOne')
export class MonthCardStyleOne extends MonthCardStyleOneH {
  private card: Card | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, this.press);
  }

  setData(cardId: string): void {
    const card = MonthlyCardConfigLO.get(cardId);
    const cards = MonthlyCardModule.ins;
    this.card = card;
    this.visible = !!card;
    if (!card) return;

    this.faceView.show(card, card.entranceSkin);
    this.descHtml.text = card.descs?.join('<br/>') ?? '';
    this.descPanel.scrollToTop();
    this.showRewards(card);
    showCardButton(this.buyBtn, card);
    const isToBeCharged = card.chargeMoney > 0 && !cards.isActive(cardId);
    this.lackTF.text = isToBeCharged ? `再累充${yuanOf(cards.getReminChargeMoney(cardId))}元激活` : '';
    this.timeTF.set(cards.getEndTime(cardId), () => this.setData(cardId));
  }

  private showRewards({ id, buyRewards, dailyRewards }: Card): void {
    const isActive = MonthlyCardModule.ins.isActive(id);
    const onClaim = () => this.press();
    const atOnce = buyRewards?.item1st;
    this.buyBox.visible = !!atOnce;
    if (atOnce) this.buyReward.setData({ reward: atOnce, state: claimStateOf(false, isActive), onClaim });

    const state = claimStateOf(isActive, MonthlyCardModule.ins.checkDailyDraw(id));
    this.dailyBox.visible = !!dailyRewards;
    this.dailyList.maxWidth = atOnce ? WIDTH.besideOther : WIDTH.alone;
    this.dailyList.show(dailyRewards?.list ?? [], (cell, reward) =>
      cell.scaleXY(CELL_SCALE, CELL_SCALE).setData({ reward, state, onClaim }),
    );
  }

  private press(): void {
    pressCardButton(this.card, this);
  }
}
