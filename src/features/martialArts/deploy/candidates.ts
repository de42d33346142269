import { MartialArtsType } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';

function beats(card: MartialArtsVoData, rival: MartialArtsVoData | undefined): boolean {
  return !rival || (card.effectiveLevel - rival.effectiveLevel || card.star - rival.star) > 0;
}

function scoreOf(card: MartialArtsVoData): number {
  const place = (Number(card.isWear()) - Number(card.isWearSameBaseId())) * 1e12;
  return place + card.fight + (card.type === MartialArtsType.AN ? 10 : 0) + card.star / 10 + card.level / 1e4;
}

/** The deployed cards, then the best spare of each kind; last those that would replace a deployed one. */
export function candidatesAmong(cards: readonly MartialArtsVoData[]): number[] {
  const best = new Map(cards.filter((card) => card.isWear()).map((card) => [card.baseId, card]));
  for (const card of cards) if (beats(card, best.get(card.baseId))) best.set(card.baseId, card);
  return cards
    .filter((card) => card.isWear() || best.get(card.baseId) === card)
    .map((card) => ({ onlyId: card.onlyId, score: scoreOf(card) }))
    .sort((a, b) => b.score - a.score)
    .map(({ onlyId }) => onlyId);
}
