import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { App } from '#framework/App';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryMsg } from '#main/tasks/realm/BoundaryMsg';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { DayLuckyParser } from '../DayLuckyParser';
import { GIFT_TAB, type SevenDayModel, type SevenDayStage } from '../SevenDayModel';
import { SevenDayMsg } from '../SevenDayMsg';
import { SevenDayNetCmd } from '../SevenDayNetCmd';
import { giftRowsOf } from './giftRowsOf';
import type { SevenDaysDay } from './SevenDaysBtn';
import { SevenDaysSceneH } from './SevenDaysScene.h';
import type { SevenDaysTab } from './SevenDaysTabBtn';
import { taskRowsOf } from './SevenDaysTaskItem';

const TAB_NAMES = ['成长目标', '今日挑战', '今日礼包'];
const NO_DAY = 0;

const CHANGES = [
  SevenDayMsg.BUY_GIFT,
  SevenDayMsg.FINISH_TASK,
  SevenDayMsg.STAGE_REWARD,
  SevenDayMsg.MONEY_CHANGE,
  ActivityMsg.OnRefreshActivityMain,
];

/** The seven days as a tab of a storage box: the score with its stages, the days, and a day's tasks or gifts. */
@component('SevenDaysScene')
export class SevenDaysScene extends SevenDaysSceneH {
  private uiId = '';
  private day = NO_DAY;
  private tab = 0;

  override onInit(): void {
    this.btnList.selectHandler = (index) => this.select(this.btnList.getItem(index).day, this.tab);
    this.tabList.selectHandler = (tab) => this.select(this.day, tab);
  }

  override regView(): void {
    this.regViewFun(ActivityModule.ins, CHANGES, this.redraw);
    this.regViewFun(ActivityModule.ins, SevenDayMsg.DAY_UPDATE, this.updateView);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.redraw);
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE, this.redraw);
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    this.updateView();
  }

  private get model(): SevenDayModel | undefined {
    return ActivityModule.ins.getActivityByUiId(this.uiId, DayLuckyParser)?.sevenDayModel;
  }

  private updateView(): void {
    const { model } = this;
    if (model?.baseId === undefined) {
      if (model) App.log.log('配置丢失');
      App.tips.toast('活动已结束');
      this.taskList.array = [];
      return;
    }
    this.day = NO_DAY;
    this.select(...model.selectDayAndTabIndex());
  }

  private select(day: number, tab: number): void {
    const daysAhead = day - (this.model?.nowDay ?? day);
    if (daysAhead > 0) {
      App.tips.toast(`${daysAhead}天后开启`);
      this.redraw();
      return;
    }
    this.day = day;
    this.tab = tab;
    this.redraw();
    this.taskList.scrollTo(0);
    this.giftList.scrollTo(0);
  }

  private redraw(): void {
    const { model, day, tab } = this;
    if (!model) return;
    this.showHead(model);
    this.btnList.array = model.days.map(
      (each): SevenDaysDay => ({
        day: each,
        isSelected: each === day,
        isLocked: each > model.nowDay,
        isLit: model.isDayLit(each),
      }),
    );
    this.tabList.array = TAB_NAMES.map(
      (name, each): SevenDaysTab => ({ name, isSelected: each === tab, isLit: model.isTabLit(day, each) }),
    );
    this.giftList.visible = tab === GIFT_TAB;
    this.taskList.visible = tab !== GIFT_TAB && day !== NO_DAY;
    if (tab === GIFT_TAB) this.giftList.array = giftRowsOf(model, day);
    else this.taskList.array = taskRowsOf(model, model.tasksOf(day, tab));
  }

  private showHead(model: SevenDayModel): void {
    this.banner.show({
      title: '七日狂欢',
      slogan: '七日历练，积分换绝学',
      color: 'red',
      emblem: 'drum',
      bestReward: model.stageLos.at(-1)?.rewards?.item1st,
      endTime: model.parser.endTime,
      onEnd: () => ActivityModule.ins.notifyActivityMainChange(),
    });
    this.scorePlate.show(model.score, '当前积分');
    this.aimBar.show(
      model.score,
      model.stageLos.map((stage) => aimOf(model, stage)),
    );
  }
}

function aimOf(model: SevenDayModel, stage: SevenDayStage): Milestone {
  const reward = stage.rewards?.item1st;
  const onClaim = () => SevenDayNetCmd.ins.drawStageReward(stage.id, model.parser.activityId);
  return { threshold: stage.needScore, prize: reward && { reward, state: model.getAimState(stage), onClaim } };
}
