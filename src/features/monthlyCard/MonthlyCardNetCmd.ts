import { OrderModule } from '#features/payment/OrderModule';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { MonthlyCardModuleIdx as Idx } from '#net/protocol/MonthlyCardModuleIdx';
import { MonthlyCardFacade } from './MonthlyCardFacade';
import { MonthlyCardModule } from './MonthlyCardModule';
import type { CardPush } from './records';

/** Buys cards and draws their daily rewards. */
@SingletonM
export class MonthlyCardNetCmd extends MonthlyCardFacade {
  declare static readonly ins: MonthlyCardNetCmd;

  buyMonthlyCard(cardId: string, chargeGoodsId: number): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netBuyMonthlyCard(cardId, ({ order }) => OrderModule.ins.createOrderHandler(order, chargeGoodsId));
  }

  drawMonthlyReward(cardId: string): void {
    const cards = MonthlyCardModule.ins;
    if (!cards.isActive(cardId)) App.tips.toast('月卡已过期');
    else if (cards.checkDailyDraw(cardId)) App.tips.toast('今日已领取');
    else {
      this.netDrawMonthlyReward(cardId, (reward) => cards.drawMonthlyReward(reward));
    }
  }

  @PushNetCmd(Idx.PUSH_MONTHLY_CARD)
  pushPushMonthlyCard(push: CardPush): void {
    MonthlyCardModule.ins.pushPushMonthlyCard(push);
  }

  /** No screen shows how many have bought a card. */
  @PushNetCmd(Idx.PUSH_BUY_MONTHLY_CARD_PEOPLE_AMOUNT)
  pushPushBuyMonthlyCardPeopleAmount(): void {}

  @PushNetCmd(Idx.PUSH_MONTHLY_CARD_CHARGE)
  pushPushMonthlyCardCharge(charged: Record<string, number>): void {
    MonthlyCardModule.ins.pushPushMonthlyCardCharge(charged);
  }
}
