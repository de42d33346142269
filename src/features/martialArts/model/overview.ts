import type { MartialArtsCard } from './MartialArtsCard';
import { MartialArtsType } from './MartialArtsType';

/** A deployed card, or a stack of equal ones by its first. */
export interface OverviewEntry {
  readonly onlyId: number;
  amount: number;
}

/** An owned card, or one that a mode lends. */
interface ListedCard extends Pick<MartialArtsCard, 'baseId' | 'baseLo' | 'level' | 'stage' | 'star'> {
  readonly onlyId: number;
  readonly tierLv?: number;
  isWear(): boolean;
}

/** Cards that are not deployed lie on one stack when this is equal. */
function stackKeyOf({ baseId, level, stage, star, tierLv }: ListedCard): string {
  return [baseId, level, stage, star, tierLv].join('_');
}

export function martialArtsNum(card: ListedCard): number {
  const { defaultQuality, type } = card.baseLo;
  const rank = 1e9 * card.star + 1e7 * defaultQuality + (type === MartialArtsType.AN ? 1e6 : 0) + 100 * card.level;
  return (card.isWear() ? 1e12 : 0) + rank;
}

/** The deployed cards first, then the best. */
export function overviewOf(cards: readonly ListedCard[]): OverviewEntry[] {
  const stacks = new Map<string | number, { entry: OverviewEntry; score: number }>();
  for (const card of cards) {
    const key = card.isWear() ? card.onlyId : stackKeyOf(card);
    const stack = stacks.get(key);
    if (stack) stack.entry.amount++;
    else stacks.set(key, { entry: { onlyId: card.onlyId, amount: 1 }, score: martialArtsNum(card) });
  }
  return [...stacks.values()].sort((a, b) => b.score - a.score).map(({ entry }) => entry);
}

/** The next card of an overview, or the one before. A spare that equals a deployed card is found on its own stack. */
export function neighbourOf<Card extends ListedCard>(
  cards: readonly Card[],
  selected: Card,
  step: 1 | -1,
): Card | undefined {
  const key = stackKeyOf(selected);
  const place = cards.findIndex((card) =>
    selected.isWear() ? card === selected : !card.isWear() && stackKeyOf(card) === key,
  );
  return place < 0 ? undefined : cards[place + step];
}
