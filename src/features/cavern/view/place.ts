import { CavernModule } from '../CavernModule';
import type { Cell } from '../path/Cell';

/** How far it is from one cell to the next. */
export const PITCH = { w: 100, h: 96 } as const;

/** Where a cell lies on the map, whose middle is (0, 0). */
export function placeOf({ x, y }: Cell): Cell {
  const { columns, rows } = CavernModule.ins;
  return { x: (x - (columns - 1) / 2) * PITCH.w, y: ((rows - 1) / 2 - y) * PITCH.h };
}
