import { component } from '#engine/scene/ClassRegistry';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { taskRowOf } from '#main/tasks/taskRow';
import { claimableFirst } from '#model/claim/ClaimState';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { AbattoirTaskConfigLO } from '#tables/slaughterhouse/AbattoirTaskConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, list, stack, tabs, title } from '#ui/layout/pieces';
import { AbattoirModule } from '../AbattoirModule';
import { AbattoirMsg } from '../AbattoirMsg';
import { AbattoirNetCmd } from '../AbattoirNetCmd';
import { AbattoirRankStageItem } from './AbattoirRankStageItem';

const SIZE = { w: 560, h: 800 };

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
    this.regViewFun(AbattoirModule.ins, [AbattoirMsg.INFO, AbattoirMsg.DRAWN], this.draw);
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
    const rows = AbattoirTaskConfigLO.getAll().flatMap(({ id, taskId, rewards }): TaskRowData[] =>
      tasks?.getEventLO(taskId)
        ? [
            {
              ...taskRowOf(tasks, id, taskId),
              rewards: rewards?.list,
              onClaim: () => AbattoirNetCmd.ins.drawTaskReward(id),
              onGo: () => this.closeSelf(),
            },
          ]
        : [],
    );
    this.timeTF.set(AbattoirModule.ins.getEndTime());
    this.taskList.changeArray(rows.sort(claimableFirst));
    this.stageList.changeArray(stages.rows.map((stage) => ({ stage, state: stages.stateOf(stage) })));
    this.tabBar.redDots = [!!tasks?.hasDue, stages.due.length > 0];
  }
}
