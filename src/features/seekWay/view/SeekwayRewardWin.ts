import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { SeekwayKingRewardView } from '../rankings/SeekwayKingRewardView';
import { SeekwayScoreRewardView } from '../rankings/SeekwayScoreRewardView';

/** What a season pays at its end: by the score, and by the place in the king battle. */
@component('SeekwayRewardWin')
export class SeekwayRewardWin extends tabbedWindow(1080) {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.SEEKWAY_SCORE_REW, SeekwayScoreRewardView),
      new TabData(UiId.SEEKWAY_KINGBATTLE_RANK_REW, SeekwayKingRewardView),
    ]);
  }
}
