import { App } from '#framework/App';
import type { BaseRankRewardData } from '../BaseRankRewardData';
import type { RankTitleData } from '../RankTitleData';

/** The bands of a tab that is being shown: that it has none is a mistake in the tables. */
export function bandsOf(data: BaseRankRewardData, uiId: string): readonly RankTitleData[] {
  const bands = data.getRewardDataByType(uiId) ?? [];
  if (bands.length === 0) App.log.error(`CommonRankRewardTemplateView::${uiId} 没有奖励数据`);
  return bands;
}
