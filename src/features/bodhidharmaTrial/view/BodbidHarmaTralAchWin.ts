import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { FirstVictoriesView } from './FirstVictoriesView';
import { WaveRewardsView } from './WaveRewardsView';

const BodbidHarmaTralAchWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1000 }) }, { frame: 'none' });

/** What the waves of the trial earn: once for the first victory, and every time. */
@component('BodbidHarmaTralAchWin')
export class BodbidHarmaTralAchWin extends BodbidHarmaTralAchWinH {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.BODBIDHARMA_TRAIL_ACH_FIRST, FirstVictoriesView),
      new TabData(UiId.BODBIDHARMA_TRAIL_ACH_ROUND, WaveRewardsView),
    ]);
  }

  getFirstView(): FirstVictoriesView | null {
    return this.node.getComponentInChildren(FirstVictoriesView);
  }
}
