import { expect, test } from 'vitest';
import { makeRoom } from './makeRoom';

const passer = (x: number, y: number, isFirst = false) => ({ at: { x, y }, aside: { x: 0, y: 0 }, isFirst });

test('carts that would hide each other step aside, but not the first, and not one that is alone', () => {
  const passers = [passer(0, 0), passer(10, 20, true), passer(5, 8), passer(0, 600)];
  const asides = makeRoom(passers);
  expect([asides[1], asides[3]]).toEqual([
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ]);
  const places = passers.slice(0, 3).map(({ at }, index) => ({
    x: at.x + (asides[index]?.x ?? 0),
    y: at.y + (asides[index]?.y ?? 0),
  }));
  for (const [index, one] of places.entries()) {
    for (const other of places.slice(index + 1)) {
      expect(Math.max(Math.abs(one.x - other.x) / 188, Math.abs(one.y - other.y) / 112)).toBeGreaterThan(0.95);
    }
  }
});
