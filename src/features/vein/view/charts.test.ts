import { expect, test } from 'vitest';
import { chartOf } from './charts';

test.each([
  ['Vein任脉', 9],
  ['Vein足厥阴经', 14],
])('the meridian of %s has a place for each of %i acupoints', (name, count) => {
  const places = new Set(chartOf(`vein/pages/templates/${name}`, count).map(String));
  expect(places.size).toBe(count);
});
