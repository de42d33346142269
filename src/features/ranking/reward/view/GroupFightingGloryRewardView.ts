import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { RankingMgr } from '../../RankingMgr';
import { RankType } from '../../RankType';
import { CommonRankRewardTemplateView } from './CommonRankRewardTemplateView';

/** The rewards of glory, as a tab that needs no data. */
@component('GroupFightingGloryRewardView')
export class GroupFightingGloryRewardView extends CommonRankRewardTemplateView {
  override onUpdate(): void {
    const data = RankingMgr.ins.getData(RankType.GROUP_FIGHTING_GLORY);
    if (data) super.onUpdate(data, UiId.GROUP_FIGHTING_GLORY_RANK);
  }
}
