import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import { ChargeCardType } from '../ChargeCardType';
import { MonthlyCardModule } from '../MonthlyCardModule';
import { MonthCardStyleOne } from './MonthCardStyleOne';

const MonthCardWinH = bind(CBaseWin, {
  titleTF: title('月卡'),
  cardOne: view(() => MonthCardStyleOne),
  cardTwo: view(() => MonthCardStyleOne),
});

/** The two cards that bring something every day. */
@component('MonthCardWin')
export class MonthCardWin extends MonthCardWinH {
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
