import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { redDot } from '#ui/layout/pieces';
import { caption, medallion, ROUND_BUTTON, SMALL_DOT } from '../../../buttons/pieces';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { MissionModule } from '../MissionModule';
import { MissionMsg } from '../MissionMsg';
import { MissionNetCmd } from '../MissionNetCmd';
import { MissionWin } from './MissionWin';

const MissionEntryBtnH = bind(
  CBaseView,
  {
    iconImg: medallion('icon_mission'),
    nameTF: caption('江湖目标'),
    redImg: redDot(SMALL_DOT),
  },
  ROUND_BUTTON,
);

/** The button of the running mission on the main scene. When all tasks are finished, a tap draws its reward. */
@component('MissionEntryBtn')
export class MissionEntryBtn extends MissionEntryBtnH {
  override regView(): void {
    this.regViewFun(MissionModule.ins, MissionMsg.GET_INFO, this.refresh);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_FINISH, this.refresh);
  }

  override onShow(): void {
    this.addClick(this, this.onTap);
    this.refresh();
  }

  private refresh(): void {
    this.visible = MissionModule.ins.checkOpen();
    this.redImg.visible = !!MissionModule.ins.task?.isAllFinish;
  }

  private onTap(): void {
    if (MissionModule.ins.task?.isAllFinish) MissionNetCmd.ins.drawTaskReward();
    else MissionWin.openUI();
  }
}
