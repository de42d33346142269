import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import type { CorpsLog } from '../records';
import { corpsLogText } from './corpsLogText';
import { DayLogItem, isAtNewest, showByDays } from './DayLog';

const CorpsApplyRecordViewH = bind(
  CBaseView,
  { logList: list(() => DayLogItem, { gap: 0, empty: '帮中风平浪静' }) },
  { w: 560, h: 800 },
);

/** What has happened in the guild. It is asked for whenever it is shown, and again while the newest is in sight. */
@component('CorpsApplyRecordView')
export class CorpsApplyRecordView extends CorpsApplyRecordViewH {
  override regView(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_LOG_UP, () => isAtNewest(this.logList) && this.load());
  }

  override onShow(): void {
    this.logList.clear();
    this.logList.scrollToTop(null);
    this.load();
  }

  private load(): void {
    CorpsNetCmd.ins.loadCorpsLogs((logs) => isAtNewest(this.logList) && this.showLogs(logs));
  }

  private showLogs(logs: readonly CorpsLog[]): void {
    const entries = logs.flatMap((log) => {
      const text = corpsLogText(log);
      return text ? [{ time: log.createdAt, text }] : [];
    });
    showByDays(this.logList, entries);
  }
}
