// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followReconnection } from '#login/account/followReconnection';
import { CostList } from '#model/cell/CostList';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, list, row, title, view } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../../MartialArtsNetCmd';
import { MartialArtsSquareItem } from '../../../view/cell/MartialArtsSquareItem';
import { oneKeyUpStar, priceOfStars, type StarSummary } from '../starPlans';
import { starUpFun } from '../starUpFun';

const StarSummaryItemH = bind(
  CBaseView,
  {
    squareItem: view(() => MartialArtsSquareItem),
    totalTF: label('', { grow: true, align: 'left' }),
    raisedTF: label('', { w: 192, size: TypeSize.large, color: Look.jade, align: 'right' }),
  },
  { flow: 'row', frame: 'card', pad: [16, 24, 16, 16], w: 560, h: 120 },
);

/** How many martial arts of one star there are, and how many of them will rise. */
@component('StarSummaryItem')
class StarSummaryItem extends StarSummaryItemH {
  setData({ star, total, upSatrNum }: StarSummary): void {
    this.squareItem.setOneKeyData(star);
    this.totalTF.text = `${star}星功法　共${total}门`;
    this.raisedTF.text = `可升星${upSatrNum}门`;
  }
}

const MartialArtsOneKeyUpStarSummaryWinH = bind(CBaseWin, {
  titleTF: title('一键升星'),
  list: list(() => StarSummaryItem, { h: 256 }),
  costBox: view(() => CostList),
  bottomBox: row({ gap: 24 }, { cancelBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
});

/** Tells star by star how many cards can be raised with spare ones, and raises them. */
@component('MartialArtsOneKeyUpStarSummaryWin')
export class MartialArtsOneKeyUpStarSummaryWin extends MartialArtsOneKeyUpStarSummaryWinH {
  override regView(): void {
    followReconnection(this, this.onRefresh);
  }

  override onShow(): void {
    this.addClick(this.cancelBtn, this.closeSelf);
    this.addClick(this.sureBtn, this.starUp);
  }

  override onRefresh(): void {
    const { list, params } = oneKeyUpStar();
    this.list.array = list;
    this.costBox.setCosts(priceOfStars(params));
  }

  @ClickInterval(500)
  private starUp(): void {
    const { params } = oneKeyUpStar();
    if (params.length === 0) {
      App.tips.toast('暂无可一键升星的功法');
      return;
    }
    MartialArtsNetCmd.ins.starUp(params, false, (result) => {
      MartialArtsOneKeyUpStarSummaryWin.closeUI();
      starUpFun(result);
    });
  }
}
