import { rows } from '#tables/core/TableWriter';
import { CorpsTrialRankConfigLO } from '#tables/guildTrial/CorpsTrialRankConfigLO';
import { TRIAL_LEVELS } from './levels';

const PLACES = [
  { rank: 1, gold: 100, merit: 200 },
  { rank: 2, gold: 80, merit: 160 },
  { rank: 3, gold: 60, merit: 120 },
  { rank: 4, gold: 40, merit: 80 },
  { rank: 11, gold: 20, merit: 40 },
];

export default rows(
  CorpsTrialRankConfigLO,
  TRIAL_LEVELS.flatMap(({ id: level }) =>
    PLACES.map(({ rank, gold, merit }, place) => ({
      id: 10 * level + place,
      level,
      rank,
      rewards: `0_1_${gold + 5 * level},3_3_${merit}`,
    })),
  ),
);
