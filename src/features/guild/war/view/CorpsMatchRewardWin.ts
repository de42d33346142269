import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { closeWithGuild } from '../../closeWithGuild';
import { CorpsMatchAchieveRewardView } from './CorpsMatchAchieveRewardView';
import { CorpsMatchDuelView } from './CorpsMatchDuelView';
import { rankRewardTab } from './openWarRanking';

const CorpsMatchRewardWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1080 }) }, { frame: 'none' });

/** What there is to win in the war: in a round, by the place of the season, and for deeds. */
@component('CorpsMatchRewardWin')
export class CorpsMatchRewardWin extends CorpsMatchRewardWinH {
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
