import { rows } from '#tables/core/TableWriter';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import { WATERS } from './tower';

export default rows(
  TeamTowerDifficultyConfigLO,
  WATERS.map(({ id, name }) => ({
    id,
    name,
    achievementTabUIID: `TEAM_DUNGEON_ACHIEVEMENT_${id}`,
    rankTabUIID: `TEAM_DUNGEON_RANK_${id}`,
    rankRewardTabUIID: `TEAM_DUNGEON_RANK_REWARD_${id}`,
  })),
);
