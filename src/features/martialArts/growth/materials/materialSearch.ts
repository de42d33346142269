import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsSelectMgr } from '../MartialArtsSelectMgr';
import { type CardCost, isIdle, martialArtsUpStarCostNum, sortedBy, upStarCostNum } from './cardCosts';
import { ReplacementItems } from './ReplacementItems';
import { UpStarCostSelection } from './UpStarCostSelection';

/** Cards of this star and above are never picked for the player in the material window. */
const PRECIOUS_STAR = 4;

export interface UpStarCandidates {
  readonly cards: MartialArtsVoData[];
  /** One entry for each unit, of each item as many as the cost takes. */
  readonly itemIds: number[];
}

const isOffered = (card: MartialArtsVoData, exclusion: UpStarCostSelection) =>
  !exclusion.has(card) && card !== MartialArtsSelectMgr.ins.selectMartialArtsVo();

/** A raised card counts as dearer by this much, which is less than the step between two qualities. */
const RAISED = 50;
const lossOf = (card: MartialArtsVoData) =>
  martialArtsUpStarCostNum(card) + (card.upgradVo.isNeverUpgrad() ? 0 : RAISED);

/**
 * All that could pay a cost, the cheapest first, and of one quality the least raised. Deployed ones are among it,
 * trained ones on request.
 */
export function getUpSatrMartialArtsCosts(
  cost: CardCost,
  exclusion: UpStarCostSelection,
  withTrained = false,
): UpStarCandidates {
  const items = ReplacementItems.ins;
  const units = [...items.available(cost, Infinity, exclusion).itemMap].flatMap(([itemId, owned]) =>
    Array.from({ length: Math.min(owned, cost.count) }, () => itemId),
  );
  const cards = MartialArtsSelectMgr.ins.allCards
    .matching(cost)
    .filter((card) => isOffered(card, exclusion) && (withTrained || !card.isTrained()));
  return {
    cards: sortedBy(sortedBy(cards, upStarCostNum), lossOf),
    itemIds: sortedBy(units, (itemId) => items.itemParser(itemId)?.quality ?? 0),
  };
}

/** Whether all costs can be paid at once. What pays them is added to `exclusion`, items before cards. */
export function checkMarCostIsEnough(
  costs: readonly CardCost[],
  exclusion: UpStarCostSelection,
  onlySpare = false,
): boolean {
  return costs.every((cost) => {
    // A great art is missed like a card of a lineup, unless it is what the cost names.
    const isMissed = (card: MartialArtsVoData) => !isIdle(card) || (card.baseLo.isGreat && !cost.baseId);
    const isUsable = (card: MartialArtsVoData) =>
      isOffered(card, exclusion) && !(onlySpare && isMissed(card)) && !card.isTrained();
    const found = ReplacementItems.ins.available(cost, cost.count, exclusion);
    found.addCards(MartialArtsSelectMgr.ins.allCards.first(cost, cost.count - found.size, isUsable));
    exclusion.add(found);
    return found.size >= cost.count;
  });
}

/** The red point of one cost: it can be paid with what nobody will miss. */
export function upStarOneConRed(cost: CardCost, exclusion: UpStarCostSelection): boolean {
  return checkMarCostIsEnough([cost], exclusion.copy(), true);
}

/** A copy of the picks, topped up with those of the first candidates that nobody will miss. */
export function defaultSelect(
  candidates: readonly MartialArtsVoData[],
  current: UpStarCostSelection,
  cost: CardCost,
): UpStarCostSelection {
  const cheap = candidates
    .slice(0, cost.count)
    .filter((card) => card.star < PRECIOUS_STAR && !card.baseLo.isGreat && isIdle(card) && !card.isTrained())
    .filter((card) => !current.has(card));
  return current.copy().addCards(cheap.slice(0, Math.max(0, cost.count - current.size)));
}

/** The part of these picks that may still be spent on the cost beside all that is `taken`. */
export function stillSpendable(
  picks: UpStarCostSelection,
  cost: CardCost,
  taken: UpStarCostSelection,
): UpStarCostSelection {
  const owned = ReplacementItems.ins.available(cost, Infinity, taken);
  const matching = MartialArtsSelectMgr.ins.allCards.matching(cost);
  const cards = MartialArtsModule.ins
    .cardsOf([...picks.onlyIds])
    .filter((card) => matching.includes(card) && !taken.has(card) && !card.isWear() && !card.isTrained());
  const kept = new UpStarCostSelection().addCards(cards);
  for (const [itemId, units] of picks.itemMap) kept.addUnits(itemId, Math.min(units, owned.unitsOf(itemId)));
  return kept;
}
