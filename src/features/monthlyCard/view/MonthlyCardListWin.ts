import { component } from '#engine/scene/ClassRegistry';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { MonthlyCardModule } from '../MonthlyCardModule';
import { MonthlyCardItem } from './MonthlyCardItem';

const MonthlyCardListWinH = bind(CBaseWin, {
  titleTF: title('特权'),
  cardList: list(() => MonthlyCardItem, { h: 600, gap: 16, grow: false, empty: '升级后即可开通特权' }),
});

/** All cards at a glance. */
@component('MonthlyCardListWin')
export class MonthlyCardListWin extends MonthlyCardListWinH {
  static override openUI(): void {
    if (!SdkFacade.checkFlag(ChannelFlag.SH_ON)) super.openUI();
  }

  override regView(): void {
    this.regViewFun(MonthlyCardModule.ins, MonthlyCardModule.UPDATE_VIEW, this.showCards);
  }

  override onShow(): void {
    this.cardList.selectHandler = () => MonthlyCardModule.ins.openCardDetail();
    this.showCards();
    this.cardList.scrollTo(0);
  }

  private showCards(): void {
    this.cardList.array = MonthlyCardConfigLO.getAll().filter(({ condition }) =>
      ConditionMgr.checkCondition(condition),
    );
  }
}
