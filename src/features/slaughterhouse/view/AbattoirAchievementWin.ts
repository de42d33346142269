import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { taskRowOf } from '#main/tasks/taskRow';
import { ClaimState, claimableFirst } from '#model/claim/ClaimState';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import type { TableRow } from '#tables/core/TableRow';
import { AbattoirTaskConfigLO } from '#tables/slaughterhouse/AbattoirTaskConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, list, stack, tabs, title } from '#ui/layout/pieces';
import { AbattoirModule } from '../AbattoirModule';
import { AbattoirMsg } from '../AbattoirMsg';
import { AbattoirNetCmd } from '../AbattoirNetCmd';
import type { AbattoirTaskModule } from '../AbattoirTaskModule';
import { AbattoirRankStageItem } from './AbattoirRankStageItem';

const SIZE = { w: 560, h: 800 };

type Task = TableRow<typeof AbattoirTaskConfigLO>;

const AbattoirAchievementWinH = bind(CBaseWin, {
  titleTF: title('修罗成就'),
  tabBar: tabs(['任务', '名次']),
  timeTF: countdown('$1后重置', { w: 560, color: Look.jade, endedText: '赛季已经结束' }),
  contentBox: stack(SIZE, {
    taskList: list(() => TaskRow, SIZE),
    stageList: list(() => AbattoirRankStageItem, SIZE),
  }),
});

/** The tasks of the week, and what the best place of the season earns. */
@component('AbattoirAchievementWin')
export class AbattoirAchievementWin extends AbattoirAchievementWinH {
  override regView(): void {
    this.regViewFun(
      AbattoirModule.ins,
      [AbattoirMsg.CHANGE_SEASON, AbattoirMsg.GET_PHASE_REWARD, AbattoirMsg.DRAW_TASK],
      this.draw,
    );
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.draw);
  }

  override onShow(): void {
    this.tabBar.selectHandler = (index) => this.showTab(index);
    this.tabBar.selectIndex = 0;
    this.showTab(0);
    this.draw();
    this.taskList.scrollToTop();
    this.stageList.scrollToTop();
  }

  private showTab(index: number): void {
    this.taskList.visible = index === 0;
    this.stageList.visible = index === 1;
  }

  private draw(): void {
    const { stages, tasks } = AbattoirModule.ins;
    const rows = AbattoirTaskConfigLO.getAll().flatMap((row) => (tasks && this.rowOf(tasks, row)) ?? []);
    this.timeTF.set(AbattoirModule.ins.getEndTime());
    this.taskList.array = rows.sort(claimableFirst);
    this.stageList.array = stages.rows.map((stage) => ({ stage, state: stages.stateOf(stage) }));
    this.tabBar.redDots = [!!tasks?.hasDue, stages.due.length > 0];
  }

  private rowOf(tasks: AbattoirTaskModule, { id, taskId, rewards }: Task): TaskRowData | undefined {
    if (!tasks.getEventLO(taskId)) {
      App.log.warn(`未找到任务配置：${taskId}`);
      return undefined;
    }
    const row = taskRowOf(tasks, id, taskId);
    return {
      ...row,
      rewards: rewards?.list,
      onClaim: () => AbattoirNetCmd.ins.drawTaskReward(id),
      onGo: () => (row.state === ClaimState.LOCKED ? App.tips.toast('任务未接取') : this.closeSelf()),
    };
  }
}
