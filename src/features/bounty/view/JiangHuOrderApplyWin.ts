import { component } from '#engine/scene/ClassRegistry';
import { TeamApplyView } from '#features/team/view/TeamApplyView';
import { TeamFriendsView } from '#features/team/view/TeamFriendsView';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { TeamDungeonModule } from '../TeamDungeonModule';

/** Finds members for the team: those who apply are the captain's business, friends can be asked by anybody. */
@component('JiangHuOrderApplyWin')
export class JiangHuOrderApplyWin extends tabbedWindow(960) {
  override onShow(): void {
    const mode = TeamDungeonModule.ins;
    const friends = new TabData(UiId.TEAM_DUNGEON_INVITE, TeamFriendsView, [mode]);
    const applicants = new TabData(UiId.JIANGHU_ORDER_APPLY, TeamApplyView, [mode]);
    this.comView.setData(mode.team?.isCaptain ? [applicants, friends] : [friends]);
  }
}
