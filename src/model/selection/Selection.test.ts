import { expect, test } from 'vitest';
import { recordTips } from '#test/recordTips';
import { Selection } from './Selection';

test('a one-key press that finds nothing says so, and the next press tries again', () => {
  const { toasts } = recordTips();
  const selection = new Selection();
  const [plain, rare] = [
    { id: 1, quality: 1 },
    { id: 2, quality: 5 },
  ];
  selection.pressOneKey([rare], 3);
  expect([toasts.length, selection.isOneKey]).toEqual([1, false]);
  selection.pressOneKey([plain, rare], 3);
  expect([toasts.length, selection.among([plain, rare])]).toEqual([1, [plain]]);
});

test('another quality after the one-key button leaves out what the player has taken out by hand', () => {
  const selection = new Selection();
  const things = [1, 2, 3, 4].map((quality) => ({ id: quality, quality }));
  const picked = () => selection.among(things).map(({ id }) => id);
  selection.pressOneKey(things, 3);
  for (const id of [1, 3]) selection.toggle(id);
  selection.changeQuality(things, 2);
  expect(picked()).toEqual([2]);
  selection.changeQuality(things, 4);
  expect(picked()).toEqual([2, 4]);
});
