import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import { useTables } from '#test/useTables';
import { starQualityOf } from './starQualityOf';

test('only an art that begins with four stars gains quality with its stars', () => {
  useTables(
    rows(MartialArtsStarConfigLO, [
      { id: 103, baseId: 1, star: 3 },
      { id: 106, baseId: 1, star: 6 },
      { id: 204, baseId: 2, star: 4 },
    ]),
    rows(
      MartialArtsStarQualityConfigLO,
      [3, 4, 6].map((id) => ({ id, quality: id })),
    ),
  );
  expect([starQualityOf(1, 6)?.quality, starQualityOf(2, 6)?.quality]).toEqual([3, 6]);
});
