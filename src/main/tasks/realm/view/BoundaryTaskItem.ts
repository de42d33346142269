import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { Look } from '#ui/layout/look';
import { TaskState } from '../../TaskState';
import type { BoundaryTaskRow } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';
import { BoundaryNetCmd } from '../BoundaryNetCmd';
import { BoundaryScene } from './BoundaryScene';
import { BoundaryTaskItemH } from './BoundaryTaskItem.h';
import { BoundaryWin } from './BoundaryWin';

const LOOKS: Readonly<Record<TaskState, { text: string; color: string; ground: string }>> = {
  [TaskState.FINISH]: { text: '可领取', color: Look.cinnabar, ground: 'img_jingjie_klqdk' },
  [TaskState.IN_PROGRESS]: { text: '进行中', color: Look.jade, ground: 'img_jingjie_jxzdk' },
  [TaskState.END]: { text: '已领取', color: Look.fadedInk, ground: 'img_jingjie_ylqdk' },
  [TaskState.NOT_STARTED]: { text: '未接取', color: Look.fadedInk, ground: 'img_jingjie_ylqdk' },
};

/** One task of the realm. A tap draws its reward, or leads to the place where the task is done. */
@component('BoundaryTaskItem')
export class BoundaryTaskItem extends BoundaryTaskItemH {
  private row: BoundaryTaskRow | undefined;

  get isClaimable(): boolean {
    return !!this.row && BoundaryModule.ins.taskModel.getTaskState(this.row.id) === TaskState.FINISH;
  }

  override onShow(): void {
    this.addClick(this, this.onTap);
  }

  /** Shows the task. Without a row its place looks finished. */
  show(row: BoundaryTaskRow | undefined): void {
    const { taskModel } = BoundaryModule.ins;
    const state = row ? taskModel.getTaskState(row.id) : TaskState.END;
    this.row = row;
    this.rewardBox.setData(row?.rewards?.parser);
    this.progressBox.visible = this.maskImg.visible = !!row;
    this.descTF.text = '功行圆满';
    this.showState(state);
    if (!row) return;
    const progress = BoundaryModule.ins.getTaskProgress(row.id);
    const total = taskModel.getTaskTotal(row.taskEventId);
    const isStarted = state !== TaskState.NOT_STARTED;
    this.descTF.text = isStarted ? (taskModel.getEventLO(row.taskEventId)?.description ?? '任务描述') : '未接取';
    this.progress.progress = progress / total;
    this.progressTF.text = `${progress}/${total}`;
    if (!isStarted) App.tips.toast(`${row.taskEventId}任务 : 未接取`);
  }

  clearData(): void {
    this.row = undefined;
    this.aniBox.stopAni();
    this.rewardBox.removeSpine();
  }

  private showState(state: TaskState): void {
    const { text, color, ground } = LOOKS[state];
    this.stateTF.text = text;
    this.stateTF.fontColor = color;
    this.bgImg.skin = ground;
    this.aniBox.visible = state === TaskState.FINISH;
    if (state === TaskState.FINISH) this.aniBox.resumeAni();
    this.maskBox.visible = state === TaskState.END;
    this.rewardBox.setEffectState(state !== TaskState.END);
    this.rewardBox.allowClick(state !== TaskState.FINISH);
  }

  private onTap(): void {
    const { taskModel } = BoundaryModule.ins;
    const { row } = this;
    if (!row) return;
    const state = taskModel.getTaskState(row.id);
    if (state === TaskState.FINISH) BoundaryNetCmd.ins.receiveRewards(String(row.id));
    if (state !== TaskState.IN_PROGRESS) return;
    const way = taskModel.getEventLO(row.taskEventId)?.openFun;
    BoundaryWin.closeUI();
    BoundaryScene.closeUI();
    if (way?.data) way.run();
    else App.tips.toast('未配置打开方法');
  }
}
