import { RankType } from '#features/ranking/RankType';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import { CrossArenaRankRewardSettingLO } from '#tables/arena/CrossArenaRankRewardSettingLO';
import { CrossArenaModule } from './CrossArenaModule';
import { rowsOfSeason } from './rowsOfSeason';

const paidAt = (when: string) => `<color=#5D6779>奖励于${when}<color=#2a9315>23：59</color>通过邮件发放</color>`;

/** What the places of the running season earn, by the day and by the week. */
export const crossArenaRewards = new TableRewardData(RankType.CROSS_ARENA, () => {
  const { season } = CrossArenaModule.ins;
  const rows = rowsOfSeason(CrossArenaRankRewardSettingLO.getAll(), season, (row) => row.season);
  return [
    {
      uiId: UiId.ARENA_DAILY_REWARD,
      rows: rows.map(({ rank, dayRewardId }) => ({ rank, rewards: dayRewardId })),
      bottomDesc: paidAt('每日'),
    },
    {
      uiId: UiId.ARENA_WEEKLY_REWARD,
      rows: rows.map(({ rank, rewardId }) => ({ rank, rewards: rewardId })),
      bottomDesc: paidAt('每周日'),
    },
  ];
});
