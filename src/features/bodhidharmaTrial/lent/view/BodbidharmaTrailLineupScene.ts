import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import { challengeNextWave } from '../../challengeNextWave';
import { LentAssistSlotsView, LentSlotsView } from './LentSlotsView';

const BodbidharmaTrailLineupSceneH = bind(TabbedScene, {
  battleEnterBtn: button('挑战', { main: true, wcenterX: 0, wbottom: 148, w: 280, h: 80 }),
});

/** Where the lent martial arts are put into the trial's own slots. */
@component('BodbidharmaTrailLineupScene')
export class BodbidharmaTrailLineupScene extends BodbidharmaTrailLineupSceneH {
  override onShow(): void {
    this.addClick(this.battleEnterBtn, this.challenge);
    this.comView.setData([
      new TabData(UiId.BODBIDHARMA_TRAIL_LINEUP_MAIN, LentSlotsView),
      new TabData(UiId.BODBIDHARMA_TRAIL_LINEUP_ASSIST, LentAssistSlotsView),
    ]);
  }

  @ClickInterval(1000)
  private challenge(): void {
    challengeNextWave();
  }
}
