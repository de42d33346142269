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
