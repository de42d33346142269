import { component } from '#engine/scene/ClassRegistry';
import { RankType } from '#features/ranking/RankType';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { AchieveRankListView } from './AchieveRankListView';

/** Who leads with each martial art and with each companion. The tabs are named like their red points. */
@component('FirstRankWin')
export class FirstRankWin extends tabbedWindow(1080) {
  override onShow(): void {
    this.comView.setData([
      new TabData(RedPointId.ULTIMATE_LEARNING_RANK, AchieveRankListView, [RankType.ULTIMATE_LEARNING]),
      new TabData(RedPointId.PET_RANK, AchieveRankListView, [RankType.PET]),
    ]);
  }
}
