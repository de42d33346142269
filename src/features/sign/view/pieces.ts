import type { Place } from '#ui/layout/Piece';
import { grid, view } from '#ui/layout/pieces';
import type { DayCard } from './DayCard';

export const CARD_GAP = 16;

/** The first six days of a sign-in, in two rows. */
export function sixDays<Card extends DayCard>(card: () => new () => Card, size: Place = {}) {
  const day = () => view(card, size);
  return grid(
    { columns: 3, gap: CARD_GAP },
    { item1: day(), item2: day(), item3: day(), item4: day(), item5: day(), item6: day() },
  );
}
