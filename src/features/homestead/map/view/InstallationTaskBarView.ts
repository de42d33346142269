import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { CommonFlyEffectData } from '#model/fly/CommonFlyEffectData';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, progress, redDot, spine } from '#ui/layout/pieces';
import { InstallationNetCmd } from '../../buildings/InstallationNetCmd';
import { InstallationTaskModel } from '../../buildings/InstallationTaskModel';

const SIZE = { w: 416, h: 96 };
/** How far the gleam runs by itself. */
const GLEAM_WIDTH = 308;

const InstallationTaskBarViewH = bind(
  CBaseView,
  {
    taskNode: box(
      { x: 0, y: 0, ...SIZE },
      {
        bgImg: image(LookPicture.card, { stretch: true, x: 0, y: 0, ...SIZE }),
        glowImg: image(LookPicture.selected, { stretch: true, x: 0, y: 0, w: SIZE.w + 12, h: SIZE.h + 12 }),
        uiSpine2: spine('ui_task_liuguang', { x: 0, y: 0, alpha: 0.6 }),
        iconImg: image('', { x: -160, y: 0, w: 64, h: 64 }),
        amountTF: label('', { x: -132, y: -26, align: 'right', size: TypeSize.small, ...ON_PICTURE }),
        descTF: label('', { x: -116, y: 18, w: 304, align: 'left' }),
        proBar: progress({ x: 4, y: -20, w: 240 }),
        proTF: label('', { x: 4, y: -20, size: TypeSize.small, ...ON_PICTURE }),
        doneImg: redDot({ x: 200, y: 40, w: 40, h: 40 }),
      },
    ),
  },
  SIZE,
);

/** The homestead's task: a tap leads to it, or draws its reward. */
@component('InstallationTaskBarView')
export class InstallationTaskBarView extends InstallationTaskBarViewH {
  override regView(): void {
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.refresh);
  }

  override onShow(): void {
    this.setTap(this.onTap.bind(this), this.taskNode);
    this.refresh();
  }

  override onInit(): void {
    this.uiSpine2.scaleXY(SIZE.w / GLEAM_WIDTH, 2.2);
  }

  override onHide(): void {
    this.uiSpine2.stopAni();
  }

  private refresh(): void {
    const { ins: tasks } = InstallationTaskModel;
    const { currFinishTask: waiting, taskVo: task } = tasks;
    const event = waiting ? tasks.getEventLO(waiting.eventId) : task?.eventLO;
    const total = (waiting ? tasks.getTaskTotal(waiting.eventId) : task?.total) || 1;
    const progress = waiting ? total : (task?.progress ?? 0);
    const reward = (waiting ?? tasks.getCurrTaskLo())?.rewards?.parserList[0];
    this.taskNode.visible = !!waiting || !!task;
    this.glowImg.visible = this.uiSpine2.visible = this.doneImg.visible = !!waiting;
    if (waiting) this.uiSpine2.playAni('animation2', true);
    this.descTF.text = event?.description ?? '';
    this.proBar.progress = progress / total;
    this.proTF.text = `${progress}/${total}`;
    this.iconImg.skin = reward?.getShowImg(this.iconImg.w, this.iconImg.h) ?? '';
    this.amountTF.text = reward ? `+${StringUtil.num2Wan(reward.amount)}` : '';
  }

  private onTap(): void {
    const { currFinishTask: waiting, taskVo: task } = InstallationTaskModel.ins;
    if (waiting) void this.draw(waiting.id);
    else if (task?.eventLO?.openFun?.data) task.eventLO.openFun.run();
    else App.tips.toast('任务尚未完成');
  }

  private async draw(taskId: number): Promise<void> {
    const rewards = await InstallationNetCmd.ins.drawTaskRewardPromise(taskId);
    await CommonFlyEffect.Play(CommonFlyEffectData.create(rewards, this.iconImg));
  }
}
