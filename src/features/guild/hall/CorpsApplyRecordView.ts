import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { CorpsNetCmd } from '../CorpsNetCmd';
import type { CorpsLog } from '../records';
import { corpsLogText } from './corpsLogText';
import { DayLogItem, showByDays } from './DayLog';

const CorpsApplyRecordViewH = bind(
  CBaseView,
  { logList: list(() => DayLogItem, { gap: 0, empty: '帮中风平浪静' }) },
  { w: 560, h: 800 },
);

/** What has happened in the guild. It is asked for whenever it is shown. */
@component('CorpsApplyRecordView')
export class CorpsApplyRecordView extends CorpsApplyRecordViewH {
  override onShow(): void {
    this.logList.clear();
    CorpsNetCmd.ins.loadCorpsLogs((logs) => this.showLogs(logs));
  }

  private showLogs(logs: readonly CorpsLog[]): void {
    const entries = logs.flatMap((log) => {
      const text = corpsLogText(log);
      return text ? [{ time: log.createdAt, text }] : [];
    });
    showByDays(this.logList, entries);
  }
}
