import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { row } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { CardPicks } from '../CardPicks';
import type { CardCost } from '../cardCosts';
import { COST_SIZE, MartialArtsUpStarCostItem } from './MartialArtsUpStarCostItem';

const SIZE = { w: 544, h: COST_SIZE.h };

const CardCostRowH = bind(CBaseView, { cellBox: row({ ...SIZE, gap: 32 }) }, SIZE);

/** The card costs of one step, side by side. It follows the player's picks by itself. */
@component('CardCostRow')
export class CardCostRow extends CardCostRowH {
  cellCls = MartialArtsUpStarCostItem;
  private costs: readonly CardCost[] = [];
  private picks = new CardPicks();
  private readonly cells: MartialArtsUpStarCostItem[] = [];

  setData(costs: readonly CardCost[], picks: CardPicks): void {
    this.costs = costs;
    this.picks = picks;
    this.draw();
  }

  /** For guides: the cell of the first cost that is still short. */
  firstShort(): MartialArtsUpStarCostItem | undefined {
    return this.cells[this.costs.findIndex((cost) => !this.picks.isFull(cost))];
  }

  private draw(): void {
    this.picks.prune(this.costs);
    UIUtil.simpleReuse(
      this.cellBox,
      this.cells,
      prefabOf(this.cellCls),
      this.costs,
      (cell: MartialArtsUpStarCostItem) => cell.setData(cell.dataSource, this.picks, () => this.draw()),
    );
  }
}
