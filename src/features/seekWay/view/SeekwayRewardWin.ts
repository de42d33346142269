import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { SeekwayKingRewardView } from '../rankings/SeekwayKingRewardView';
import { SeekwayScoreRewardView } from '../rankings/SeekwayScoreRewardView';

const SeekwayRewardWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1080 }) }, { frame: 'none' });

/** What a season pays at its end: by the score, and by the place in the king battle. */
@component('SeekwayRewardWin')
export class SeekwayRewardWin extends SeekwayRewardWinH {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.SEEKWAY_SCORE_REW, SeekwayScoreRewardView),
      new TabData(UiId.SEEKWAY_KINGBATTLE_RANK_REW, SeekwayKingRewardView),
    ]);
  }
}
