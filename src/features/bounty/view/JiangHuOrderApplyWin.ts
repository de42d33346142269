import { component } from '#engine/scene/ClassRegistry';
import { TeamMsg } from '#features/team/TeamMsg';
import { TeamApplyView } from '#features/team/view/TeamApplyView';
import { TeamFriendsView } from '#features/team/view/TeamFriendsView';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { TeamDungeonModule } from '../TeamDungeonModule';

/** Finds members for the team: those who apply are the captain's business, friends can be asked by anybody. */
@component('JiangHuOrderApplyWin')
export class JiangHuOrderApplyWin extends tabbedWindow(960) {
  private isForCaptain = false;

  override regView(): void {
    this.regViewFun(TeamDungeonModule.ins, TeamMsg.UPDATE_TEAM, this.follow);
  }

  override onShow(): void {
    const mode = TeamDungeonModule.ins;
    this.isForCaptain = !!mode.team?.isCaptain;
    const friends = new TabData(UiId.TEAM_DUNGEON_INVITE, TeamFriendsView, [mode]);
    const applicants = new TabData(UiId.JIANGHU_ORDER_APPLY, TeamApplyView, [mode]);
    const tabs = this.isForCaptain ? [applicants, friends] : [friends];
    // A player who is inviting friends stays in that tab.
    const shown = this.comView.getCurTabData()?.uiId;
    this.comView.setData(
      tabs,
      Math.max(
        0,
        tabs.findIndex(({ uiId }) => uiId === shown),
      ),
    );
  }

  /** The player may lead the team meanwhile, or have none any more. */
  private follow(): void {
    const { team } = TeamDungeonModule.ins;
    if (!team) this.closeSelf();
    else if (team.isCaptain !== this.isForCaptain) this.onShow();
  }
}
