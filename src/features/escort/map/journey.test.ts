import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { type CartLand, placeOf } from './CartLand';
import { ESCORT_LAND } from './escortLand';
import { journeyOf } from './journey';

const spot = (x: number, y: number) => ({ x, y, building: '' });
const LAND: CartLand = {
  picture: 'test',
  w: 0,
  h: 0,
  strongholds: { 1: spot(0, 0), 2: spot(600, 0), 3: spot(600, 300) },
  roads: { '1_2': [], '3_2': [] },
};
const LEG = 60_000;
const END = 1_000_000;

/** Where a cart from 1 by 2 to 3 is this long before its arrival, and how many moves it has left. */
function before(leftMs: number, paths = [1, 2, 3]) {
  const { x, y, moves } = journeyOf(LAND, { paths, endTime: END }, LEG, END - leftMs) ?? { moves: [] };
  return [x && Math.round(x), y && Math.round(y), moves.reduce((sum, { ms }) => sum + ms, 0)];
}

test.each([
  ['has just left', 2 * LEG, [0, 0, 2 * LEG]],
  ['was sent by a clock that is ahead', 2 * LEG + 900, [0, 0, 2 * LEG]],
  ['stands at a stronghold between two legs', LEG, [600, 0, LEG]],
  ['goes along a road that is drawn the other way', LEG / 2, [600, 150, LEG / 2]],
  ['has arrived', 0, [600, 300, 0]],
])('a cart that %s', (_what, leftMs, expected) => {
  expect(before(leftMs)).toEqual(expected);
});

test('a route that leaves a stronghold out leads past it', () => {
  expect(before(LEG / 3, [1, 3])).toEqual([600, 0, LEG / 3]);
});

test('a route without roads is logged, and its cart is nowhere', () => {
  const warn = vi.spyOn(App.log, 'warn').mockReturnValue();
  for (const paths of [[1], [1, 9]]) expect(before(LEG, paths)).toEqual([undefined, undefined, 0]);
  expect(warn).toHaveBeenCalledTimes(2);
});

test.each([
  ['as many as places, whatever their ids', [4, 7, 20], [1, 2, 3]],
  ['more than places', [1, 2, 3, 4, 5], [1, 1, 2, 2, 3]],
])('strongholds stand along the road: %s', (_what, ids, places) => {
  const road = ids.map((id) => ({ id }));
  expect([...ids, 99].map((id) => placeOf(LAND, road, id))).toEqual([...places, 0]);
});

test('a cart only waits where its whole route lies at one place', () => {
  expect(before(LEG, [1, 1, 2])).toEqual([300, 0, LEG]);
  expect(before(LEG / 2, [1, 1])).toEqual([0, 0, LEG / 2]);
});

test('every road of the escort begins and ends at its strongholds', () => {
  const { strongholds, roads } = ESCORT_LAND;
  for (const name of Object.keys(roads)) {
    const paths = name.split('_').map(Number);
    const { x, y, moves } = journeyOf(ESCORT_LAND, { paths, endTime: LEG }, LEG, 0) ?? { moves: [] };
    expect([{ x, y }, moves.at(-1)]).toMatchObject(
      paths.map((id) => ({ x: strongholds[id]?.x, y: strongholds[id]?.y })),
    );
  }
});
