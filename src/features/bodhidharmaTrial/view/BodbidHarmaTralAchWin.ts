import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { BodbidharmaTrailAchListView } from './BodbidharmaTrailAchListView';
import { WaveRewardsView } from './WaveRewardsView';

/** What the waves of the trial earn: once for the first victory, and every time. */
@component('BodbidHarmaTralAchWin')
export class BodbidHarmaTralAchWin extends tabbedWindow(1000) {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.BODBIDHARMA_TRAIL_ACH_FIRST, BodbidharmaTrailAchListView),
      new TabData(UiId.BODBIDHARMA_TRAIL_ACH_ROUND, WaveRewardsView),
    ]);
  }

  getFirstView(): BodbidharmaTrailAchListView | null {
    return this.node.getComponentInChildren(BodbidharmaTrailAchListView);
  }
}
