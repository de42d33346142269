import { rows } from '#tables/core/TableWriter';
import { FightingPlatformRankConfigLO } from '#tables/fightingPlatform/FightingPlatformRankConfigLO';
import { PLATFORM_POINTS } from './season';

/** First rank, what it is called, its picture, and what it earns. */
const TIERS: [id: number, name: string, icon: string, gold: number, books: number, points: number][] = [
  [1, '冠军', 'fighting_stage_6', 3000, 15, 3000],
  [2, '亚军', 'fighting_stage_5', 2400, 12, 2400],
  [3, '季军', 'fighting_stage_5', 2000, 10, 2000],
  [4, '殿军', 'fighting_stage_4', 1600, 8, 1600],
  [5, '八强', 'fighting_stage_4', 1200, 6, 1200],
  [9, '十六强', 'fighting_stage_3', 900, 4, 900],
  [17, '三十二强', 'fighting_stage_2', 600, 3, 600],
  [33, '六十四强', 'fighting_stage_1', 400, 2, 400],
];

/** A title that can be worn for ever. */
const CHAMPION_TITLE = '204_7_1,';

export default rows(
  FightingPlatformRankConfigLO,
  TIERS.map(([id, name, icon, gold, books, points]) => ({
    id,
    name,
    icon,
    rewards: `${id === 1 ? CHAMPION_TITLE : ''}0_1_${gold},2_1401_${books},3_${PLATFORM_POINTS}_${points}`,
  })),
);
