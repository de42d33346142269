import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { itemInSight } from '#ui/list/itemInSight';
import type { CardCost } from '../cardCosts';
import { materialRows } from '../MaterialRow';
import { defaultSelect, getUpSatrMartialArtsCosts } from '../materialSearch';
import type { UpStarCostSelection } from '../UpStarCostSelection';
import { type Choosing, MaterialWin } from './MaterialWin';

export interface MaterialRequest extends Pick<Choosing, 'onSelect'> {
  cost: CardCost;
  current: UpStarCostSelection;
  exclusion: UpStarCostSelection;
}

/** Offers all cards and items that could pay one cost. Those that must not be spent are shown locked. */
@component('MartialArtsUpStarCostsWin')
export class MartialArtsUpStarCostsWin extends MaterialWin {
  protected readonly fullText = '已达上限';

  override onShow(): void {
    super.onShow();
    this.addClick(this.lotteryBtn, this.openLottery);
  }

  override onRefresh({ cost, current, exclusion, onSelect }: MaterialRequest): void {
    const { cards, itemIds } = getUpSatrMartialArtsCosts(cost, exclusion, true);
    const picks = defaultSelect(cards, current, cost);
    const cardIds = cards.map((card) => card.onlyId);
    this.begin({ cost, picks, rows: materialRows(itemIds, cardIds, picks), onSelect });
  }

  checkExtraCost(): boolean {
    return !!this.choosing && this.choosing.picks.size >= this.choosing.cost.count;
  }

  getCostBtn() {
    return itemInSight(this.list, this.choosing?.rows.findIndex((row) => !row.isSelect) ?? -1);
  }

  getSureBtn() {
    return this.selectBtn;
  }

  private openLottery(): void {
    this.closeSelf();
    MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_LOTTERY_ENTER);
  }
}
