import { rows } from '#tables/core/TableWriter';
import { KingBattleRankRewardSettingLO } from '#tables/seekWay/KingBattleRankRewardSettingLO';
import { GROUPS, SEEK_POINTS } from './season';

/** First place, caption, and what the strongest group earns; the others get a little less each. */
const PLACES: [rank: number, name: string, gold: number, books: number, points: number][] = [
  [1, '冠军', 5000, 20, 5000],
  [2, '亚军', 4000, 15, 4000],
  [3, '季军', 3000, 12, 3000],
  [4, '四强', 2500, 10, 2500],
  [5, '八强', 2000, 8, 2000],
  [9, '16强', 1500, 5, 1500],
  [17, '32强', 1000, 3, 1000],
  [33, '64强', 800, 2, 800],
  [65, '入围', 500, 1, 500],
];

/** A title that can be worn for ever. */
const CHAMPION_TITLE = '204_8_1,';

export default rows(
  KingBattleRankRewardSettingLO,
  GROUPS.flatMap((_, index) => {
    const share = 1 - 0.1 * index;
    return PLACES.map(([rank, name, gold, books, points], place) => ({
      id: 100 * (index + 1) + place,
      type: index + 1,
      rank,
      name,
      rewards: `${rank === 1 ? CHAMPION_TITLE : ''}0_1_${Math.round(gold * share)},2_1401_${books},3_${SEEK_POINTS}_${Math.round(points * share)}`,
    }));
  }),
);
