import { MartialArtsType } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';

type Rival = Pick<MartialArtsVoData, 'baseId' | 'effectiveLevel' | 'star' | 'isWear'>;

function beats(card: Rival, rival: Rival | undefined): boolean {
  return !rival || (card.effectiveLevel - rival.effectiveLevel || card.star - rival.star) > 0;
}

function scoreOf(card: MartialArtsVoData): number {
  const place = (Number(card.isWear()) - Number(card.isWearSameBaseId())) * 1e12;
  return place + card.fight + (card.type === MartialArtsType.AN ? 10 : 0) + card.star / 10 + card.level / 1e4;
}

/** The deployed cards, and the best spare of each kind if it is better. */
export function bestOfKinds<Card extends Rival>(cards: readonly Card[]): Card[] {
  const best = new Map(cards.filter((card) => card.isWear()).map((card) => [card.baseId, card]));
  for (const card of cards) if (beats(card, best.get(card.baseId))) best.set(card.baseId, card);
  return cards.filter((card) => card.isWear() || best.get(card.baseId) === card);
}

/** The deployed cards, then the best spare of each kind; last those that would replace a deployed one. */
export function candidatesAmong(cards: readonly MartialArtsVoData[]): number[] {
  return bestOfKinds(cards)
    .map((card) => ({ onlyId: card.onlyId, score: scoreOf(card) }))
    .sort((a, b) => b.score - a.score)
    .map(({ onlyId }) => onlyId);
}
