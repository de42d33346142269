import { ClaimState } from '#model/claim/ClaimState';
import { EvilValleyAchievementConfigLO } from '#tables/evilValley/EvilValleyAchievementConfigLO';
import type { EvilValleyBlockVoData } from './EvilValleyBlockVoData';
import type { EvilValleyChapterVoData } from './EvilValleyChapterVoData';

/** How many achievements are shown at a time. */
const BOXES = 3;

/**
 * The page of a chapter that holds the block, or else its first one that is not passed. The last page is filled up
 * with blocks of the one before.
 */
export function findBlocks({ blocks }: EvilValleyChapterVoData, blockId: number, count = 6): EvilValleyBlockVoData[] {
  const asked = blocks.findIndex(({ id }) => id === blockId);
  const target = asked < 0 ? blocks.findIndex(({ pass }) => !pass) : asked;
  const from = target < 0 ? blocks.length : Math.floor(target / count) * count;
  return from + count <= blocks.length ? blocks.slice(from, from + count) : blocks.slice(-count);
}

/** The first three achievements of which one is still to be drawn, or else the last three. */
export function findRecentAchievementReward({ id, achievements }: EvilValleyChapterVoData) {
  const rows = EvilValleyAchievementConfigLO.getMulti(['chapterId'], [id]);
  for (let from = 0; from + BOXES <= rows.length; from += BOXES) {
    const group = rows.slice(from, from + BOXES);
    if (group.some((row) => achievements.stateOf(row) !== ClaimState.CLAIMED)) return group;
  }
  return rows.slice(-BOXES);
}
