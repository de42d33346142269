import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { TaskRow } from '#model/claim/TaskRow';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { TaskState } from '../../TaskState';
import { taskRowOf } from '../../taskRow';
import { DailyMgr } from '../DailyMgr';
import type { ScoreTaskRow } from '../ScoreTaskModule';
import { DailyTaskWin } from './DailyTaskWin';

const DailyTaskItemH = bind(TaskRow, {
  scoreTF: label('', { x: 88, y: -20, align: 'right', size: TypeSize.small, color: Look.jade }),
});

/** A task of the day or the week, with the points that it adds. */
@component('DailyTaskItem')
export class DailyTaskItem extends DailyTaskItemH {
  declare dataSource: ScoreTaskRow;

  show(kind: string): void {
    const model = DailyMgr.ins.tasksOf(kind);
    if (!model) return;
    const { id, eventId, score, rewards } = this.dataSource;
    const isLocked = model.getTaskState(id) === TaskState.NOT_STARTED;
    const go = () => {
      const way = model.getEventLO(eventId)?.openFun;
      way?.exe();
      // Some weekly tasks lead to another tab of this window, which then stays open.
      if (way?.data !== UiId.DAILY_TASK_ENTER) DailyTaskWin.closeUI();
    };
    this.setData({
      ...taskRowOf(model, id, eventId),
      rewards: rewards?.parserList,
      onClaim: () => DailyMgr.ins.drawReward(kind, [id]),
      onGo: isLocked ? () => App.tips.toast('任务未接取') : go,
    });
    this.scoreTF.text = score ? `活跃+${score}` : '';
    this.scoreTF.alpha = this.taskBox.alpha;
    this.goBtn.gray = isLocked;
    this.goBtn.text = isLocked ? '未开启' : '前往';
  }
}
