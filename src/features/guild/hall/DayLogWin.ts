import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { DayLogItem, type LogEntry, showByDays } from './DayLog';

const DayLogWinH = bind(
  CBaseWin,
  { titleTF: title(''), logList: list(() => DayLogItem, { gap: 0, empty: '暂无记录' }) },
  { h: 880 },
);

/** What has happened, by days. */
@component('DayLogWin')
export class DayLogWin extends DayLogWinH {
  override regView(): void {
    closeWithGuild(this);
  }

  override onRefresh(name: string, entries: readonly LogEntry[]): void {
    this.titleTF.text = name;
    showByDays(this.logList, entries, DateUtil.getFormatTime2);
  }
}
