import { beforeEach, expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { EvilValleyAchievementConfigLO } from '#tables/evilValley/EvilValleyAchievementConfigLO';
import { EvilValleyBlockConfigLO } from '#tables/evilValley/EvilValleyBlockConfigLO';
import { EvilValleyChapterConfigLO } from '#tables/evilValley/EvilValleyChapterConfigLO';
import { useTables } from '#test/useTables';
import type { EvilValleyChapterVoData } from './EvilValleyChapterVoData';
import { EvilValleyModule } from './EvilValleyModule';
import { findBlocks, findRecentAchievementReward } from './paging';

const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

beforeEach(() => {
  useTables(
    rows(EvilValleyChapterConfigLO, [{ id: 1 }]),
    rows(
      EvilValleyBlockConfigLO,
      upTo(14).map((id) => ({ id, chapter: 1 })),
    ),
    rows(
      EvilValleyAchievementConfigLO,
      upTo(7).map((id) => ({ id, chapterId: 1, starNum: 2 * id })),
    ),
  );
});

function chapterWith(passed: number, drawn = 0): EvilValleyChapterVoData {
  EvilValleyModule.ins.onInit({
    blockStarNumMap: Object.fromEntries(upTo(passed).map((id) => [id, 1])),
    chapterStarNumMap: { 1: passed },
    maxStarNum: 0,
    drawPersonIds: upTo(drawn),
    drawGlobalIds: [],
    blockConditionMap: {},
  });
  return EvilValleyModule.ins.getChapter(1) as EvilValleyChapterVoData;
}

test.each([
  ['a block', 0, 8, 7],
  ['a block of the last page', 0, 13, 9],
  ['the first that is not passed', 6, 0, 7],
  ['nothing, as all are passed', 14, 0, 9],
])('six blocks are shown: those around %s', (_, passed, blockId, first) => {
  expect(findBlocks(chapterWith(passed), blockId).map(({ id }) => id)).toEqual(upTo(6).map((step) => first + step - 1));
});

test.each([
  [0, [1, 2, 3]],
  [3, [4, 5, 6]],
  [6, [5, 6, 7]],
  [7, [5, 6, 7]],
])('with %i achievements drawn, %j are shown', (drawn, shown) => {
  expect(findRecentAchievementReward(chapterWith(14, drawn)).map(({ id }) => id)).toEqual(shown);
});
