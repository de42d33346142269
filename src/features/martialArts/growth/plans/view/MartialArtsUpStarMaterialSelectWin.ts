import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { CardCost } from '../../materials/cardCosts';
import type { MaterialRow } from '../../materials/MaterialRow';
import { UpStarCostSelection } from '../../materials/UpStarCostSelection';
import type { MartialArtsUpStarSelectItem } from '../../materials/view/MartialArtsUpStarSelectItem';
import { MaterialWin } from '../../materials/view/MaterialWin';
import { lookOfCost } from '../../materials/view/materialFace';
import type { MartialArtsBaseIdUpSatrCostVoData } from '../MartialArtsBaseIdUpSatrCostVoData';

const SHORT_COLOR = '#D45151';

/** Picks by hand what pays one cost of a same-name up-star. What is left open of a high cost is made. */
@component('MartialArtsUpStarMaterialSelectWin')
export class MartialArtsUpStarMaterialSelectWin extends MaterialWin {
  protected readonly fullText = '数量已满';
  private baseId = 0;
  private isShort = false;

  override onRefresh(planner: MartialArtsBaseIdUpSatrCostVoData, cost: CardCost, onPicked: () => void): void {
    const entry = planner.selectCosts(cost);
    const onSelect = (picks: UpStarCostSelection) => {
      this.isShort = !planner.handSelectCost(cost, picks);
      if (this.isShort) App.tips.toast('消耗不足');
      else onPicked();
      this.draw();
      return !this.isShort;
    };
    this.baseId = planner.baseId;
    this.isShort = !entry?.isEnough;
    this.lotteryBtn.visible = false;
    const picks = entry?.paid.copy() ?? new UpStarCostSelection();
    this.begin({ cost, picks, rows: planner.getShowCosts(cost), onSelect });
  }

  protected override drawRow(cell: MartialArtsUpStarSelectItem, row: MaterialRow): void {
    if (row.kind !== 'synthesis' || !this.choosing) {
      super.drawRow(cell, row);
      return;
    }
    const { cost, picks } = this.choosing;
    const { frame, icon } = lookOfCost({ ...cost, baseId: 0 }, this.baseId);
    const look = { frame, icon, star: 0, name: `合成材料x${cost.count - picks.size}` };
    cell.show(look, this.isShort ? { nameColor: SHORT_COLOR } : {});
  }
}
