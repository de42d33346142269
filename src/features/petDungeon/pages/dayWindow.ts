/** The days of a level that are shown at once. */
export interface DayWindow {
  /** Index of the first. */
  start: number;
  size: number;
  /** The level's last day is shown apart, behind a gap. */
  isLastApart: boolean;
}

const PAGE = 3;
const MOST = PAGE + 1;

/** All days of a short level; of a long one three and the last one, and at the end the last four. */
export function dayWindow(count: number, index: number): DayWindow {
  if (count <= MOST) return { start: 0, size: count, isLastApart: false };
  const page = pageOf(index);
  const isEnd = page === pageOf(count - 1) && index >= count - MOST;
  return { start: isEnd ? count - MOST : page, size: isEnd ? MOST : PAGE, isLastApart: !isEnd };
}

/** How many days the row moves on when a new day begins there. */
export function daysTurned(count: number, index: number): number {
  return count <= MOST || index === 0 || index % PAGE !== 0 ? 0 : dayWindow(count, index).start - (index - PAGE);
}

const pageOf = (index: number) => PAGE * Math.floor(index / PAGE);
