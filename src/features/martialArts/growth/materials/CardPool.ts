import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { type CardCost, costKeyOf, matchesCost } from './cardCosts';

type CardTest = (card: MartialArtsVoData) => boolean;

/** Cards in the order in which they are to be spent. It is void once the collection has changed. */
export class CardPool {
  private readonly byCost = new Map<string, MartialArtsVoData[]>();

  constructor(private readonly cards: readonly MartialArtsVoData[]) {}

  matching(cost: CardCost): readonly MartialArtsVoData[] {
    const key = costKeyOf(cost);
    let cards = this.byCost.get(key);
    if (!cards) {
      cards = this.cards.filter((card) => matchesCost(card, cost));
      this.byCost.set(key, cards);
    }
    return cards;
  }

  /** The first that match and pass, at most `count` of them. */
  first(cost: CardCost, count: number, passes: CardTest): MartialArtsVoData[] {
    const found: MartialArtsVoData[] = [];
    for (const card of this.matching(cost)) {
      if (found.length >= count) break;
      if (passes(card)) found.push(card);
    }
    return found;
  }
}
