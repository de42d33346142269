import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { CommonFlyEffectData } from '#model/fly/CommonFlyEffectData';
import { followLevel } from '#model/followLevel';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { RewardModel } from '#model/reward/RewardModel';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { Look } from '#ui/layout/look';
import { BoundaryWin } from '../realm/view/BoundaryWin';
import { TaskModule } from '../TaskModule';
import { TaskMsg } from '../TaskMsg';
import { TaskNetCmd } from '../TaskNetCmd';
import { MainTaskBarViewH } from './MainTaskBarView.h';
import { TaskTrunkModule, type TrunkTaskRow } from './TaskTrunkModule';

const UNFINISHED = '#d73a3a';
/** Sum of the spaces around and between the icon and the text. */
const MARGINS = 63;
const REALM_BUTTON_ROOM = 104;
const DOT_INSET = 8;
/** Distance that the animation of the gleam covers at its normal size. */
const GLEAM_WIDTH = 308;

/** The present main-line task. A tap leads to the task or draws its reward. Beside it is the player's realm. */
@component('MainTaskBarView')
export class MainTaskBarView extends MainTaskBarViewH {
  override regView(): void {
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.refresh);
    followLevel(this, this.refresh);
    this.regViewFun(RedPointMgr.ins, RedPointMgr.RED_POINT_CHANGE, this.showRealmLight);
  }

  override onShow(): void {
    this.addClick(this.clickBox, this.onTap);
    this.addClick(this.boundaryBtn, () => BoundaryWin.openUI());
    this.taskNodeNameTF.text = UiSettingLO.get(UiId.BOUNDARY)?.title ?? '江湖地位';
    this.uiSpine1.playAni('animation1', true);
    this.uiSpine2.playAni('animation2', true);
    this.refresh();
  }

  override onHide(): void {
    this.uiSpine1.stopAni();
    this.uiSpine2.stopAni();
  }

  getBoundaryBtn(): Node {
    return this.boundaryBtn;
  }

  /** The node that takes taps on the task. Undefined while there is no task. */
  getTaskBtn(): Node | undefined {
    return this.taskNode.visible ? this.clickBox : undefined;
  }

  private refresh(): void {
    const trunk = TaskTrunkModule.ins;
    const waiting = trunk.currFinishTask;
    const row = waiting ?? trunk.getCurrTrunkTaskLo();
    this.boundaryBtn.visible = isFunctionOpen(UiId.BOUNDARY);
    this.showRealmLight();
    this.taskNode.visible = !!row;
    this.taskNode.x = (this.boundaryBtn.visible ? REALM_BUTTON_ROOM : 0) - this.w / 2;
    this.glowImg.visible = this.uiSpine2.visible = this.doneImg.visible = !!waiting;
    if (row) this.showTask(row);
  }

  private showRealmLight(): void {
    this.uiSpine1.visible = this.redImg.visible = RedPointMgr.ins.getRedPointVod(RedPointId.BOUNDARY).checkLight();
  }

  private showTask({ id, eventId, rewards }: TrunkTaskRow): void {
    const trunk = TaskTrunkModule.ins;
    const progress = trunk.getTaskProgress(id, eventId);
    const total = trunk.getTaskTotal(eventId) || 1;
    const count = `<color=${progress < total ? UNFINISHED : Look.jade}>(${progress}/${total})</color>`;
    const reward = rewards?.parserList[0];
    this.descHTML.text = `${trunk.getEventLO(eventId)?.description ?? ''}<br/>${count}`;
    this.iconImg.skin = reward?.getShowImg(this.iconImg.w, this.iconImg.h) ?? '';
    this.amountTF.text = reward ? StringUtil.num2Wan(reward.amount) : '';

    const width = this.iconImg.w + this.descHTML.w + MARGINS;
    this.bgImg.w = this.clickBox.w = width;
    this.clickBox.x = width * this.clickBox.anchor_X;
    this.doneImg.x = width - DOT_INSET;
    this.glowImg.w = width - 2 * this.glowImg.x;
    this.uiSpine2.pos(width / 2, 0).scaleXY(width / GLEAM_WIDTH, 2.2);
  }

  private onTap(): void {
    const { currFinishTask: waiting, taskVo: task } = TaskTrunkModule.ins;
    if (waiting) {
      void this.draw(waiting.id);
      return;
    }
    if (!task) return;
    if (!task.eventLO) App.tips.toast(`在EventLO中找不到${task.vo?.eventConfigId},无法跳转`);
    else if (task.eventLO.openFun?.data) task.eventLO.openFun.run();
    else App.tips.toast('任务尚未完成');
  }

  private async draw(taskId: number): Promise<void> {
    const rewards = await TaskNetCmd.ins.drawTaskRewardPromise(taskId);
    // Not after the flight, as the player may be on the way to the next task by then.
    RewardModel.ins.celebrate(rewards);
    await CommonFlyEffect.Play(CommonFlyEffectData.create(rewards, this.iconImg));
  }
}
