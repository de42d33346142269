import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { MissionModule } from '../MissionModule';
import { MissionMsg } from '../MissionMsg';
import { MissionNetCmd } from '../MissionNetCmd';
import { MissionWin } from './MissionWin';

const MissionEntryBtnH = bind(
  CBaseView,
  {
    iconImg: image('icon_mission', { x: 0, y: 8, w: 80, h: 80 }),
    nameTF: label('江湖目标', { x: 0, y: -36, size: TypeSize.small, color: Look.paper, stroke: Look.ink }),
    redImg: image('red_dot', { x: 32, y: 36, w: 32, h: 32 }),
  },
  { w: 96, h: 96 },
);

/** The running mission on the main scene. When all its tasks are finished, a tap draws its reward. */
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
