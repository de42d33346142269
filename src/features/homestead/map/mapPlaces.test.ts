import { expect, test } from 'vitest';
import { FIELD_PLACE, placesFor, soilPlaces } from './mapPlaces';

const slots = (position: number, copies: number) => {
  const baseLo = { position };
  return Array.from({ length: copies }, (_, at) => ({ baseLo, index: at + 1 }));
};

test('whatever positions and copies the table has, each slot stands somewhere, and no two in one place', () => {
  const all = [...slots(0, 1), ...slots(0, 1), ...slots(1, 1), ...slots(7, 5), ...slots(20, 4), ...slots(21, 8)];
  const places = placesFor(all);
  const isPlaced = all.map(({ baseLo: { position }, index }) =>
    places.some((place) => place.position === position && place.index === index),
  );
  expect(isPlaced).not.toContain(false);
  // Two kinds with one position can't both stand there.
  expect(new Set(places.map(({ position, index }) => `${position} ${index}`)).size).toBe(places.length);
  expect(new Set(places.map(({ x, y }) => `${x} ${y}`)).size).toBe(places.length);
  expect(places).toContainEqual({ position: 1, index: 1, x: 150, y: 600 });
});

test.each([12, 13, 20, 30])('%i soils lie within the field', (count) => {
  const reach = soilPlaces(count).map(({ x, y, size }) => [
    Math.abs(x - FIELD_PLACE.x) + 68 * size,
    Math.abs(y - FIELD_PLACE.y) + 43 * size,
  ]);
  expect(Math.max(...reach.map(([x = 0]) => x))).toBeLessThan(310);
  expect(Math.max(...reach.map(([, y = 0]) => y))).toBeLessThan(184);
});
