import { component } from '#engine/scene/ClassRegistry';
import { RankType } from '#features/ranking/RankType';
import { RedPointId } from '#framework/RedPointId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { AchieveRankListView } from './AchieveRankListView';

const FirstRankWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1080 }) }, { frame: 'none' });

/** Who leads with each martial art and with each companion. The tabs are named like their red points. */
@component('FirstRankWin')
export class FirstRankWin extends FirstRankWinH {
  override onShow(): void {
    this.comView.setData([
      new TabData(RedPointId.ULTIMATE_LEARNING_RANK, AchieveRankListView, [RankType.ULTIMATE_LEARNING]),
      new TabData(RedPointId.PET_RANK, AchieveRankListView, [RankType.PET]),
    ]);
  }
}
