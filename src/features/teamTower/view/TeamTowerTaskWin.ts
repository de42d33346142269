import { component } from '#engine/scene/ClassRegistry';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { claimableFirst } from '#model/claim/ClaimState';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseView } from '#ui/base/CBaseView';
import { NamedTab } from '#ui/frames/NamedTab';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerMsg } from '../TeamTowerMsg';
import { TeamTowerNetCmd } from '../TeamTowerNetCmd';

/** What can be claimed comes first, what has been claimed last. */
const TeamTowerTaskListViewH = bind(CBaseView, { taskList: list(() => TaskRow) }, { w: 560, h: 800 });

@component('TeamTowerTaskListView')
export class TeamTowerTaskListView extends TeamTowerTaskListViewH {
  private isCaptain = false;

  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, TeamTowerMsg.CHANGE, this.showTasks);
  }

  onUpdate(isCaptain: boolean): void {
    this.isCaptain = isCaptain;
    this.showTasks();
    this.taskList.scrollTo(0);
  }

  private showTasks(): void {
    const tasks = TeamTowerModule.ins.tasks(this.isCaptain);
    const rows = tasks.rows.map((row) => ({
      text: row.title,
      progress: tasks.value,
      total: row.times,
      // Victories go on counting.
      isRecord: true,
      rewards: row.rewardList?.list,
      state: tasks.stateOf(row),
      onClaim: () => TeamTowerNetCmd.ins.drawTask(row.id),
      onGo: () => TeamTowerTaskWin.closeUI(),
    }));
    this.taskList.array = rows.sort(claimableFirst);
  }
}

/** What a season's victories pay, as the captain and in the teams of others. */
@component('TeamTowerTaskWin')
export class TeamTowerTaskWin extends tabbedWindow(960) {
  override onShow(): void {
    this.comView.setData([
      new NamedTab(RedPointId.TEAM_DUNGEON_CAPTAIN_TASK, '水寨战绩|领军', TeamTowerTaskListView, [true]),
      new NamedTab(RedPointId.TEAM_DUNGEON_ASSIST_TASK, '水寨战绩|助阵', TeamTowerTaskListView, [false]),
    ]);
  }
}
