import { MartialArtsType } from './MartialArtsType';
import type { MartialArtsVoData } from './MartialArtsVoData';

/** A deployed card, or a stack of equal ones by its first. */
export interface OverviewEntry {
  readonly onlyId: number;
  amount: number;
}

/** Cards that are not deployed lie on one stack when this is equal. */
export function stackKeyOf({ baseId, level, stage, star, tierLv }: MartialArtsVoData): string {
  return [baseId, level, stage, star, tierLv].join('_');
}

function martialArtsNum(card: MartialArtsVoData): number {
  const { defaultQuality, type } = card.baseLo;
  const rank = 1e9 * card.star + 1e7 * defaultQuality + (type === MartialArtsType.AN ? 1e6 : 0) + 100 * card.level;
  return (card.isWear() ? 1e12 : 0) + rank;
}

/** The deployed cards first, then the best. */
export function overviewOf(cards: readonly MartialArtsVoData[]): OverviewEntry[] {
  const stacks = new Map<string | number, { entry: OverviewEntry; score: number }>();
  for (const card of cards) {
    const key = card.isWear() ? card.onlyId : stackKeyOf(card);
    const stack = stacks.get(key);
    if (stack) stack.entry.amount++;
    else stacks.set(key, { entry: { onlyId: card.onlyId, amount: 1 }, score: martialArtsNum(card) });
  }
  return [...stacks.values()].sort((a, b) => b.score - a.score).map(({ entry }) => entry);
}
