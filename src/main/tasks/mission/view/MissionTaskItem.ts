import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, image, richText } from '#ui/layout/pieces';
import { MissionModule } from '../MissionModule';
import type { MissionTaskRow } from '../MissionTaskModule';
import { MissionWin } from './MissionWin';

const WHITE = '#FFFFFF';
const UNFINISHED = '#FF8B8B';

const MissionTaskItemH = bind(
  CBaseView,
  {
    descHTML: richText('', { x: -256, y: 0, anchorX: 0, w: 352, align: 'left' }),
    goBtn: button('前往', { x: 188, y: 0, w: 144, h: 72, size: TypeSize.normal }),
    finishImg: image('seal_达成', { x: 188, y: 0, w: 56, h: 84, angle: 12 }),
  },
  { frame: 'tips', w: 560, h: 112 },
);

/** One task of a mission. */
@component('MissionTaskItem')
export class MissionTaskItem extends MissionTaskItemH {
  declare dataSource: MissionTaskRow;

  override onShow(): void {
    this.addClick(this.goBtn, this.go);
  }

  setData({ id, taskEventId, desc }: MissionTaskRow): void {
    const { task } = MissionModule.ins;
    const progress = task?.getTaskProgress(id, taskEventId) ?? 0;
    const total = task?.getTaskTotal(taskEventId) ?? 1;
    const isDone = progress >= total;
    const count = `<color=${isDone ? WHITE : UNFINISHED}>(${progress}/${total})</color>`;
    this.descHTML.text = `<outline color=#232733 width=2><color=${WHITE}>${desc}</color><br/>${count}</outline>`;
    this.finishImg.visible = isDone;
    this.goBtn.visible = !isDone;
  }

  private go(): void {
    MissionModule.ins.task?.getEventLO(this.dataSource.taskEventId)?.openFun?.run();
    MissionWin.closeUI();
  }
}
