import { RankType } from '#features/ranking/RankType';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import { KingBattleRankRewardSettingLO } from '#tables/seekWay/KingBattleRankRewardSettingLO';
import { SeekWayRankConfigLO } from '#tables/seekWay/SeekWayRankConfigLO';

/** What the final score earns: its bands are scores, not ranks, and the table begins with the highest. */
export const scoreRewards = new TableRewardData(UiId.SEEKWAY_SCORE_REW, () => [
  {
    uiId: UiId.SEEKWAY_SCORE_REW,
    rows: SeekWayRankConfigLO.getAll()
      .map(({ id, rewards }) => ({ rank: id, rewards }))
      .reverse(),
  },
]);

/** What the places of the king battle earn, in one group of the season. */
export class KingBattleRewardData extends BaseRankRewardData {
  private group = 1;

  override onInject(): void {
    this.inject(UiId.SEEKWAY_KINGBATTLE_RANK_REW, KingBattleRankRewardSettingLO.getMulti(['type'], [this.group]));
  }

  setBossId(group: number): void {
    this.group = group;
    this.onInject();
  }
}

export const kingRewards = new KingBattleRewardData(RankType.KING_BATTLE);
