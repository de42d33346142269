import { component } from '#engine/scene/ClassRegistry';
import { TeamApplyView } from '#features/team/view/TeamApplyView';
import { TeamFriendsView } from '#features/team/view/TeamFriendsView';
import { TeamListView } from '#features/team/view/TeamListView';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { TeamTowerModule } from '../TeamTowerModule';

/** Teams for a player without one; friends for its members, and applicants for its captain. */
@component('TeamDungeonTeamupWin')
export class TeamDungeonTeamupWin extends tabbedWindow(960) {
  /** On a tab, if the player has it. */
  override onShow(uiId?: string): void {
    const mode = TeamTowerModule.ins;
    const teams = new TabData(UiId.TEAM_DUNGEON_TEAM, TeamListView, [mode]);
    const friends = new TabData(UiId.TEAM_DUNGEON_INVITE, TeamFriendsView, [mode]);
    const applicants = new TabData(UiId.TEAM_DUNGEON_APPLY, TeamApplyView, [mode]);
    const tabs = [teams, ...(mode.team ? [friends] : []), ...(mode.team?.isCaptain ? [applicants] : [])];
    const wanted = tabs.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(tabs, Math.max(0, wanted));
  }
}
