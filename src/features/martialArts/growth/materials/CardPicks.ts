import { App } from '#framework/App';
import type { UpStarCostParam } from '../../records';
import { type CardCost, costKeyOf } from './cardCosts';
import { stillSpendable } from './materialSearch';
import { UpStarCostSelection } from './UpStarCostSelection';

/** What the player has picked for each card cost of one step. The card that is raised never pays for itself. */
export class CardPicks {
  private readonly byCost = new Map<string, UpStarCostSelection>();

  constructor(readonly ownerId = 0) {}

  of(cost: CardCost): UpStarCostSelection {
    return this.byCost.get(costKeyOf(cost)) ?? new UpStarCostSelection();
  }

  set(cost: CardCost, selection: UpStarCostSelection): void {
    this.byCost.set(costKeyOf(cost), selection);
  }

  clear(): void {
    this.byCost.clear();
  }

  isFull(cost: CardCost): boolean {
    return this.of(cost).size >= cost.count;
  }

  /** The cards that must not be offered for this cost: the owner, and those picked for other costs. */
  excludeCostInfo(cost: CardCost): UpStarCostSelection {
    const others = [...this.byCost].flatMap(([key, selection]) => (key === costKeyOf(cost) ? [] : selection));
    return UpStarCostSelection.union([new UpStarCostSelection([this.ownerId]), ...others]);
  }

  /** Picks outlive changes of the collection: this drops those that can no longer be spent. */
  prune(costs: readonly CardCost[]): void {
    const taken = new UpStarCostSelection([this.ownerId]);
    for (const cost of costs) {
      this.set(cost, stillSpendable(this.of(cost), cost, taken));
      taken.add(this.of(cost));
    }
  }

  /** One list for each cost, as requests send them. While one is short it tells the player and gives nothing. */
  paramsFor(costs: readonly CardCost[]): UpStarCostParam[][] | undefined {
    this.prune(costs);
    if (costs.every((cost) => this.isFull(cost))) return costs.map((cost) => this.of(cost).params);
    App.tips.toast('消耗不足');
    return undefined;
  }
}
