import { component } from '#engine/scene/ClassRegistry';
import { WaitBar } from '#features/speedUp/WaitBar';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, view } from '#ui/layout/pieces';
import { InstallationDataMgr } from '../buildings/InstallationDataMgr';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationUIMgr } from '../map/InstallationUIMgr';
import { InstallationSpeedUpQueueWin } from './InstallationSpeedUpQueueWin';
import type { QueueRecord } from './records';
import { TimeQueueHireWin } from './TimeQueueHireWin';
import { TimeQueueType } from './TimeQueueType';

const TimeQueueStateItemH = bind(
  CBaseView,
  {
    houseImg: image('', { x: -216, y: -52, anchorY: 0, scale: 0.36 }),
    lockImg: image('lock', { x: -216, y: 0, w: 56, h: 56 }),
    nameTF: label('', { x: -152, y: 32, w: 256, align: 'left' }),
    hintTF: label('', { x: -152, y: -24, w: 256, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
    waitBar: view(() => WaitBar, { x: -32, y: -24, w: 240, h: 32 }),
    actionBtn: button('前往', { x: 192, y: 0, w: 144, h: 72, size: TypeSize.normal }),
  },
  { frame: 'card', w: 560, h: 136 },
);

/** One queue: what it builds, that it is idle, or that it can be rented. */
@component('TimeQueueStateItem')
export class TimeQueueStateItem extends TimeQueueStateItemH {
  /** Without a queue it offers one for rent. `onLeave` is called when the player wants to see the map. */
  setData(queue: QueueRecord | undefined, onLeave: () => void): void {
    const building =
      queue && queue.endTime > TimerMgr.time ? InstallationModule.ins.getVoData(queue.content?.id) : undefined;
    this.houseImg.skin = building?.levelLo.buildIcon ?? (queue ? 'home_plot' : '');
    this.lockImg.visible = !queue;
    this.waitBar.visible = !!building;
    this.hintTF.visible = !building;
    if (queue && building) {
      this.nameTF.text = `${building.name}升级中`;
      this.waitBar.show({ endTime: queue.endTime, totalMs: 1000 * building.levelLo.time }, () =>
        this.setData(queue, onLeave),
      );
      this.act('加速', () => {
        onLeave();
        InstallationUIMgr.ins.moveTo(building, () => InstallationSpeedUpQueueWin.openUI(building));
      });
    } else if (queue) {
      this.nameTF.text = '空闲中';
      this.hintTF.text = '寻一处可以动工的建筑';
      this.act('前往', () => {
        onLeave();
        const next = InstallationDataMgr.ins.emptyLocateVo();
        if (next) InstallationUIMgr.ins.local(next);
      });
    } else {
      this.nameTF.text = '可再雇一名工匠';
      this.hintTF.text = '两处同时营造';
      this.act('解锁', () => TimeQueueHireWin.openUI(TimeQueueType.INSTALLATION));
    }
  }

  private act(text: string, onTap: () => void): void {
    this.actionBtn.text = text;
    this.setTap(onTap, this.actionBtn);
  }
}
