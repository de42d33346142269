import { expect, test, vi } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { rows } from '#tables/core/TableWriter';
import { FortuneCatConfigLO } from '#tables/smallEvents/FortuneCatConfigLO';
import { useTables } from '#test/useTables';
import { FortuneCatParser } from './FortuneCatParser';
import { hasCatsBuilding } from './homestead';

vi.mock('./homestead');

test.each([
  { hasBuilding: false, drawTimes: 2, open: [false, false] },
  { hasBuilding: true, drawTimes: 1, open: [true, false] },
  { hasBuilding: true, drawTimes: 2, open: [true, true] },
])('the normal and the festival cat: %o', ({ hasBuilding, drawTimes, open }) => {
  vi.mocked(hasCatsBuilding).mockReturnValue(hasBuilding);
  useTables(rows(FortuneCatConfigLO, [{ id: 1 }, { id: 2, isFestivalMode: true }]));
  const cats = [1, 2].map((id) => {
    const cat = new FortuneCatParser();
    cat.init({ id, startTime: 0, rewardTime: 1, endTime: 1, content: id === 1 ? { drawTimes } : {} });
    ActivityModule.ins.activityMap.push(id, cat);
    return cat;
  });
  expect(cats.map((cat) => cat.isEnterOpen())).toEqual(open);
});
