import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { ChargeCardType } from '../ChargeCardType';
import { MonthlyCardModule } from '../MonthlyCardModule';
import { MonthCardStyleOne } from './MonthCardStyleOne';

const MonthCardsViewH = bind(CBaseView, {
  cardOne: view(() => MonthCardStyleOne),
  cardTwo: view(() => MonthCardStyleOne),
});

/** The two cards that bring something every day. */
@component('MonthCardsView')
export class MonthCardsView extends MonthCardsViewH {
  override regView(): void {
    this.regViewFun(MonthlyCardModule.ins, MonthlyCardModule.UPDATE_VIEW, this.showCards);
  }

  override onShow(): void {
    this.showCards();
  }

  private showCards(): void {
    this.cardOne.setData(ChargeCardType.NORMAL_CARD);
    this.cardTwo.setData(ChargeCardType.SUPER_CARD);
  }
}
