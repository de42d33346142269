import type { ThrowResult } from '../records';

/** One way of the figure without a stop. */
export interface Move {
  cells: number;
  /** The cell that it came to sends it on. */
  isExtra: boolean;
}

/** A move for each die, and after it one for each cell that sends the figure on. */
export function movesOf({ randoms, contents = [] }: Pick<ThrowResult, 'randoms' | 'contents'>): Move[] {
  const landings = contents.values();
  return randoms.flatMap((points) => {
    const moves: Move[] = [{ cells: points, isExtra: false }];
    for (let landing = landings.next().value; landing?.type === 'FORWARD'; landing = landings.next().value) {
      moves.push({ cells: Number(landing.content) || 0, isExtra: true });
    }
    return moves;
  });
}
