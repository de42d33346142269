import { component } from '#engine/scene/ClassRegistry';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { DateUtil } from '#framework/time/DateUtil';
import { CBaseWin } from '#ui/base/CBaseWin';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { DayLogItem, isAtNewest, type LogEntry, showByDays } from './DayLog';

/** Asks for the entries of a log. With `isTap` the player waits for them. */
type LogLoader = (isTap: boolean, onDone: (entries: readonly LogEntry[]) => void) => void;

const DayLogWinH = bind(
  CBaseWin,
  { titleTF: title(''), logList: list(() => DayLogItem, { gap: 0, empty: '暂无记录' }) },
  { h: 880 },
);

/** What has happened, by days. It is asked for again while the newest is in sight. */
@component('DayLogWin')
export class DayLogWin extends DayLogWinH {
  private load: LogLoader | undefined;

  /** Opens with the first answer. */
  static view(name: string, load: LogLoader): void {
    load(
      true,
      ifStillHere((entries) => DayLogWin.openUI(name, load, entries)),
    );
  }

  override regView(): void {
    closeWithGuild(this);
    followPlaces(this, this.loadAgain);
  }

  override onRefresh(name: string, load: LogLoader, entries: readonly LogEntry[]): void {
    this.load = load;
    this.titleTF.text = name;
    this.showEntries(entries);
  }

  override onHide(): void {
    this.load = undefined;
  }

  private loadAgain(): void {
    const { load } = this;
    if (load && isAtNewest(this.logList)) {
      load(false, (entries) => load === this.load && isAtNewest(this.logList) && this.showEntries(entries));
    }
  }

  private showEntries(entries: readonly LogEntry[]): void {
    showByDays(this.logList, entries, DateUtil.getFormatTime2);
  }
}
