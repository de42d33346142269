import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { repeat, title } from '#ui/layout/pieces';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationMsg } from '../buildings/InstallationMsg';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';
import { TimeQueueStateItem } from './TimeQueueStateItem';
import { TimeQueueType } from './TimeQueueType';

const TimeQueueStateViewH = bind(CBaseWin, {
  titleTF: title('工匠'),
  queueBox: repeat(() => TimeQueueStateItem, { gap: 8 }),
});

/** What each queue builds, and one more that could be rented. */
@component('TimeQueueStateView')
export class TimeQueueStateView extends TimeQueueStateViewH {
  override regView(): void {
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.redraw);
  }

  override onShow(): void {
    this.redraw();
  }

  private redraw(): void {
    const queues = TimeQueueModule.ins.timeQueueInfos(TimeQueueType.INSTALLATION);
    const isRented = TimeQueueModule.ins.checkHasTimeQueueType(TimeQueueType.INSTALLATION);
    const rows = isRented ? queues : [...queues, undefined];
    this.queueBox.show(rows, (row, queue) => row.setData(queue, () => this.closeSelf()));
    fitView(this.node);
  }
}
