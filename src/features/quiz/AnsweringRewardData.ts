import { UNRANKED } from '#features/ranking/ranked';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { AnsweringRankRewardConfigLO } from '#tables/quiz/AnsweringRankRewardConfigLO';
import { SUBJECTS } from './AnsweringHelper';

const BOTTOM_DESC = '<color=#5D6779>奖励于当天<color=#2a9315>23：59</color>通过邮件发放</color>';

/** The rewards of all three subjects, for a player of one: only that one's tab has a rank and a reward of their own. */
export class AnsweringRewardData extends TableRewardData {
  override useCustom = true;

  constructor(subject: string) {
    super(subject, () =>
      SUBJECTS.map((uiId) => ({
        uiId,
        rows: AnsweringRankRewardConfigLO.getMulti(['type'], [uiId]),
        bottomDesc: BOTTOM_DESC,
      })),
    );
  }

  override setSelfRankCustomDesc(rank: number, uiId: string): string {
    return `我的排名：${uiId === this.rankType ? rank : UNRANKED}`;
  }

  override getSelfReward(uiId: string, rank: number): readonly RewardRecord[] {
    return uiId === this.rankType ? super.getSelfReward(uiId, rank) : [];
  }
}
