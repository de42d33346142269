import { component } from '#engine/scene/ClassRegistry';
import { RankType } from '#features/ranking/RankType';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { NamedTab } from '#ui/frames/NamedTab';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { AchieveRankListView } from './AchieveRankListView';

/** Who leads with each martial art and with each companion. The tabs are named like their red points. */
@component('FirstRankWin')
export class FirstRankWin extends tabbedWindow(1080) {
  override onShow(): void {
    this.comView.setData([
      new NamedTab(RedPointId.ULTIMATE_LEARNING_RANK, '风云榜|绝学', AchieveRankListView, [RankType.ULTIMATE_LEARNING]),
      new NamedTab(RedPointId.PET_RANK, '风云榜|侠客', AchieveRankListView, [RankType.PET]),
    ]);
  }
}
