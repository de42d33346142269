import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { CommonRankRewardView } from './CommonRankRewardView';

const CommonRankRewardWinH = bind(CBaseWin, { conView: view(() => CommonRankRewardView) }, { frame: 'none' });

/** What the places of one or more rankings earn. It opens on the tab of that UI id, by default on the first. */
@component('CommonRankRewardWin')
export class CommonRankRewardWin extends CommonRankRewardWinH {
  override onRefresh(rankTypes: readonly string[], uiId?: string): void {
    this.conView.rankTypes = rankTypes;
    this.conView.onUpdate(uiId);
  }
}
