import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { closeWithGuild } from '../../closeWithGuild';
import { CorpsMatchAchieveRewardView } from './CorpsMatchAchieveRewardView';
import { CorpsMatchDuelView } from './CorpsMatchDuelView';
import { rankRewardTab } from './openWarRanking';

/** What there is to win in the war: in a round, by the place of the season, and for deeds. */
@component('CorpsMatchRewardWin')
export class CorpsMatchRewardWin extends tabbedWindow(1080) {
  override regView(): void {
    closeWithGuild(this);
  }

  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.CORPS_MATCH_REWARD, CorpsMatchDuelView),
      rankRewardTab(),
      new TabData(UiId.CORPS_MATCH_ACHIEVE_REWARD, CorpsMatchAchieveRewardView, [true]),
      new TabData(UiId.CORPS_MATCH_CORPS_ACHIEVE_REWARD, CorpsMatchAchieveRewardView, [false]),
    ]);
  }
}
