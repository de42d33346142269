import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { ActivityModule } from '../../ActivityModule';
import { watchActivities } from '../../watchActivities';
import { ActivityTaskParser } from '../ActivityTaskParser';
import { activityTaskRows } from '../activityTaskRows';

const ActivityStarWinH = bind(CBaseWin, {
  headView: windowHead(UiId.ACTIVITY_STAR),
  banner: view(() => ActivityBanner, { fill: true }),
  taskList: list(() => TaskRow, { h: 616, empty: '活动已结束' }),
});

/** The tasks of the rising star. */
@component('ActivityStarWin')
export class ActivityStarWin extends ActivityStarWinH {
  override regView(): void {
    watchActivities(this, this.freshWin);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.freshWin);
  }

  override onShow(): void {
    this.freshWin();
    this.taskList.scrollTo(0);
  }

  private freshWin(): void {
    const parser = ActivityModule.ins.getActivityByUiId(UiId.ACTIVITY_STAR, ActivityTaskParser);
    this.banner.show({
      title: '一举成名',
      slogan: '完成历练，扬名江湖',
      color: 'blue',
      emblem: 'star-swirl',
      bestReward: parser?.model.los.at(-1)?.rewards?.item1st,
      endTime: parser?.endTime,
    });
    this.taskList.array = parser && activityTaskRows(parser, () => this.closeSelf());
  }
}
