import { component } from '#engine/scene/ClassRegistry';
import { activityTaskRows } from '#features/activity/tasks/activityTaskRows';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { openActivity } from '../../../common/openActivity';
import { ActivityDayTaskParser } from '../ActivityDayTaskParser';
import { type DayTab, ThemeTaskDayTab } from './ThemeTaskDayTab';

/** One task, as wide as the tab. */
@component('ThemeTaskItem')
class ThemeTaskItem extends bind(TaskRow, {}, { w: 640 }) {}

const ThemeTaskViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    tabList: list(() => ThemeTaskDayTab, { horizontal: true, h: 72, gap: 4, grow: false }),
    taskList: list(() => ThemeTaskItem, { empty: '这一天没有任务' }),
  },
  { w: 640, h: 1000, gap: 8 },
);

/** The tab of a theme's tasks, a day at a time. */
@component('ThemeTaskView')
export class ThemeTaskView extends ThemeTaskViewH {
  private uiId = '';
  private selectedDay = 1;

  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(TaskModule.ins, [TaskMsg.TASK_REFENCE, TaskMsg.TASK_FINISH], this.redraw);
  }

  override onShow(): void {
    this.banner.timeTF.setTemplate('倒计时：$1');
    this.tabList.selectHandler = (index) => this.select(this.parser?.model.getDays()[index]);
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    const today = this.parser?.getOpenDay() ?? 0;
    const days = this.parser?.model.getDays() ?? [];
    this.selectedDay = Math.max(1, ...days.filter((day) => day <= today));
    this.redraw();
    this.taskList.scrollTo(0);
  }

  private get parser(): ActivityDayTaskParser | undefined {
    return openActivity(this.uiId, ActivityDayTaskParser);
  }

  private select(day: number | undefined): void {
    const { parser } = this;
    if (!parser || day === undefined) return;
    if (day > parser.getOpenDay()) {
      App.tips.toast(`${day - parser.getOpenDay()}天后开起`);
      return;
    }
    this.selectedDay = day;
    this.redraw();
    this.taskList.scrollTo(0);
  }

  private redraw(): void {
    const { parser } = this;
    if (!parser) return;
    const { model } = parser;
    this.banner.show({
      slogan: '日日修行，积攒参悟机缘',
      color: 'teal',
      emblem: 'meditation',
      bestReward: model.los.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.tabList.array = model.getDays().map(
      (day): DayTab => ({
        day,
        isReached: day <= parser.getOpenDay(),
        isSelect: day === this.selectedDay,
        hasReward: model.checkDayBtnRed(day),
      }),
    );
    const tasks = model.tasksByDay(this.selectedDay).filter(({ id, taskId }) => {
      if (!model.getEventLO(taskId)) App.log.error(`任务不存在:${id}`);
      return model.getEventLO(taskId);
    });
    this.taskList.array = activityTaskRows(parser, undefined, tasks);
  }
}
