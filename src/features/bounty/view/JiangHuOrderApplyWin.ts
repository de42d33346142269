import { component } from '#engine/scene/ClassRegistry';
import { TeamApplyView } from '#features/team/view/TeamApplyView';
import { TeamFriendsView } from '#features/team/view/TeamFriendsView';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { TeamDungeonModule } from '../TeamDungeonModule';

const JiangHuOrderApplyWinH = bind(CBaseWin, { comWin: view(() => CommonFramView, { h: 960 }) }, { frame: 'none' });

/** Finds members for the team: those who apply are the captain's business, friends can be asked by anybody. */
@component('JiangHuOrderApplyWin')
export class JiangHuOrderApplyWin extends JiangHuOrderApplyWinH {
  override onShow(): void {
    const mode = TeamDungeonModule.ins;
    const friends = new TabData(UiId.TEAM_DUNGEON_INVITE, TeamFriendsView, [mode]);
    const applicants = new TabData(UiId.JIANGHU_ORDER_APPLY, TeamApplyView, [mode]);
    this.comWin.setData(mode.team?.isCaptain ? [applicants, friends] : [friends]);
  }
}
