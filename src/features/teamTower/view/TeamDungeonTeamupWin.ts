import { component } from '#engine/scene/ClassRegistry';
import { TeamMsg } from '#features/team/TeamMsg';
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
  private tabs: TabData[] = [];

  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, TeamMsg.UPDATE_TEAM, this.follow);
  }

  /** Opens on this tab, if the player has it. */
  override onShow(uiId?: string): void {
    this.tabs = tabsOf(TeamTowerModule.ins);
    const wanted = this.tabs.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(this.tabs, Math.max(0, wanted));
  }

  /** The player may join a team, lead it or lose it meanwhile. */
  private follow(): void {
    if (tabsOf(TeamTowerModule.ins).length !== this.tabs.length) this.onShow(this.comView.getCurTabData()?.uiId);
  }
}

function tabsOf(mode: TeamTowerModule): TabData[] {
  const teams = new TabData(UiId.TEAM_DUNGEON_TEAM, TeamListView, [mode]);
  const friends = new TabData(UiId.TEAM_DUNGEON_INVITE, TeamFriendsView, [mode]);
  const applicants = new TabData(UiId.TEAM_DUNGEON_APPLY, TeamApplyView, [mode]);
  return [teams, ...(mode.team ? [friends] : []), ...(mode.team?.isCaptain ? [applicants] : [])];
}
