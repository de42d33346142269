import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { useTables } from '#test/useTables';
import { coverWait, timeQueueSpeedInfos } from './speedUps';

test.each([
  [61, 3, 1],
  [60, 2, 30],
  [-45, 0, -15],
])('%i minutes take %i items of half an hour', (left, count, recount) => {
  expect(coverWait(left * 60_000, 30)).toEqual({ count, recountMs: recount * 60_000 });
});

test('an item that saves no time is not offered', () => {
  const useType = 'TIME_QUEUE_SPEED_UP';
  useTables(
    rows(
      ItemConfigLO,
      ['5', '0', ''].map((useContent, id) => ({ id, useType, useContent })),
    ),
  );
  expect(timeQueueSpeedInfos().map(({ minutes }) => minutes)).toEqual([5]);
});
