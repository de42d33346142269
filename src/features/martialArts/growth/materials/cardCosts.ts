import { SavedLineups } from '#features/lineup/SavedLineups';
import { isAssistType } from '../../model/MartialArtsType';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';

/** Cards to be spent. A `star` or `baseId` of 0 and an empty `type` mean any. */
export interface CardCost {
  readonly star: number;
  readonly baseId: number;
  readonly type: string;
  readonly count: number;
}

export function costKeyOf({ star, baseId, type }: CardCost): string {
  return `${star}_${baseId}_${type}`;
}

/** The assist types stand for each other. */
export function matchesCost(card: MartialArtsVoData, { star, baseId, type }: CardCost): boolean {
  if ((star && card.star !== star) || (baseId && card.baseId !== baseId)) return false;
  return !type || card.type === type || (isAssistType(type) && isAssistType(card.type));
}

/** One entry for each key, with the counts added up. */
export function mergeCosts(costs: readonly CardCost[]): CardCost[] {
  const sums = new Map<string, CardCost>();
  for (const cost of costs) {
    const { star, baseId, type, count } = cost;
    sums.set(costKeyOf(cost), { star, baseId, type, count: count + (sums.get(costKeyOf(cost))?.count ?? 0) });
  }
  return [...sums.values()];
}

/** Whether it fights in no lineup, neither the deployed one nor a saved one. */
export function isIdle(card: MartialArtsVoData): boolean {
  return !card.isWear() && !SavedLineups.ins.hasCard(card.onlyId);
}

/** Whether a plan may spend the card without a question, as the player has put nothing into it. */
export function isFreeCard(card: MartialArtsVoData): boolean {
  return isIdle(card) && card.upgradVo.isNeverUpgrad() && !card.isTrained();
}

/** A new list, the lowest score first; equal ones keep their order. */
export function sortedBy<T>(list: readonly T[], scoreOf: (each: T) => number): T[] {
  return list
    .map((each) => ({ each, score: scoreOf(each) }))
    .sort((a, b) => a.score - b.score)
    .map(({ each }) => each);
}

/** How much was put into a card: its levels and stars, and what it wears. */
export function upStarCostNum(card: MartialArtsVoData): number {
  return card.star + 100 * card.level + (card.isWearZhaoshi() ? 1e7 : 0) + (card.isWearEquip() ? 1e7 : 0);
}

/** How much a card would be missed: ordinary ones that lie idle have the lowest score. */
export function martialArtsUpStarCostNum(card: MartialArtsVoData): number {
  const worth = card.baseId / 1e6 + 100 * card.starQuality + (card.baseLo.isGreat ? 1e6 : 0);
  return worth + (isIdle(card) ? 0 : 1e7) + (card.isTrained() ? 1e8 : 0);
}
