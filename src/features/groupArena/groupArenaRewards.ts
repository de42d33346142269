import { RankType } from '#features/ranking/RankType';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import { GroupArenaLevelDailyRewardConfigLO } from '#tables/groupArena/GroupArenaLevelDailyRewardConfigLO';
import { GroupArenaModule } from './GroupArenaModule';
import { GroupArenaWeekRewardView } from './view/GroupArenaWeekRewardView';

/** What the places of the player's level earn by the day, and what the levels earn by the season. */
export const groupArenaRewards = new TableRewardData(RankType.GROUP_ARENA, () => {
  const { level } = GroupArenaModule.ins;
  const rows = GroupArenaLevelDailyRewardConfigLO.getMulti(['level'], [level]);
  return [
    {
      uiId: UiId.GROUP_ARENA_DAILY,
      rows: [...rows].sort((a, b) => a.rank - b.rank),
      sub: level,
    },
    { uiId: UiId.GROUP_ARENA_WEEK, rows: [], view: GroupArenaWeekRewardView },
  ];
});
