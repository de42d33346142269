import { expect, test } from 'vitest';
import { placesFor } from './mapPlaces';

const slots = (position: number, copies: number) =>
  Array.from({ length: copies }, (_, at) => ({ baseLo: { position }, index: at + 1 }));

test('whatever positions and copies the table has, each slot stands somewhere, and no two in one place', () => {
  const all = [...slots(0, 1), ...slots(1, 1), ...slots(7, 5), ...slots(20, 4), ...slots(21, 8)];
  const places = placesFor(all);
  const isPlaced = all.map(({ baseLo: { position }, index }) =>
    places.some((place) => place.position === position && place.index === index),
  );
  expect(isPlaced).toEqual([false, ...Array(18).fill(true)]);
  expect(new Set(places.map(({ x, y }) => `${x} ${y}`)).size).toBe(places.length);
  expect(places).toContainEqual({ position: 1, index: 1, x: 150, y: 600 });
});
