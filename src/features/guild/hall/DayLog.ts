import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { DateUtil } from '#framework/time/DateUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, richText } from '#ui/layout/pieces';
import type { VList } from '#ui/list/VList';

const [LINE_HEIGHT, LONGER_BY] = [52, 28];
const TEXT_WIDTH = 464;
/** The width of a Latin letter; a Chinese sign has twice as much. */
const HALF_SIGN = TypeSize.small / 2;

export interface LogEntry {
  /** Server milliseconds. */
  time: number;
  /** Markup. */
  text: string;
}

/** An entry, or the day above those that follow. */
type DayLogLine = LogEntry | { day: string };

/** The newest first, those of each day below its date. */
export function byDays(entries: readonly LogEntry[], nameOf = dayOf): DayLogLine[] {
  let lastDay = '';
  return [...entries]
    .sort((a, b) => b.time - a.time)
    .flatMap((entry) => {
      const day = nameOf(entry.time);
      const isNew = day !== lastDay;
      lastDay = day;
      return isNew ? [{ day }, entry] : [entry];
    });
}

/** Fills a `list(() => DayLogItem)` from its top. What is too long for one line takes two. `nameOf` words a day. */
export function showByDays(list: VList, entries: readonly LogEntry[], nameOf = dayOf): void {
  const lines = byDays(entries, nameOf);
  list.sizeHandler = (rect, index) => {
    const line = lines[index];
    const isLong =
      !!line && 'text' in line && StringUtil.getSize(line.text.replace(/<[^>]*>/g, '')) * HALF_SIGN > TEXT_WIDTH;
    rect.height = isLong ? LINE_HEIGHT + LONGER_BY : LINE_HEIGHT;
  };
  list.array = lines;
  list.scrollTo(0);
}

/** Whether a reader has the newest in sight: only then may the list be filled anew. */
export function isAtNewest(list: VList): boolean {
  return list.scrollOffset.y <= 0;
}

/** "2026-1-5". */
function dayOf(time: number): string {
  const date = new Date(time);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-');
}

const DayLogItemH = bind(
  CBaseView,
  {
    bandImg: image(LookPicture.band, { x: 0, y: 0, w: 560, h: 44, stretch: true }),
    dayTF: label('', { x: 0, y: 0, color: Look.cinnabar }),
    timeTF: label('', { x: -272, y: 0, w: 72, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
    textTF: richText('', { x: -192, y: 0, anchorX: 0, w: TEXT_WIDTH, align: 'left', size: TypeSize.small }),
  },
  { w: 560, h: LINE_HEIGHT },
);

/** A line of a log that is grouped by days. */
@component('DayLogItem')
export class DayLogItem extends DayLogItemH {
  setData(line: DayLogLine): void {
    const isDay = 'day' in line;
    this.bandImg.visible = isDay;
    this.dayTF.text = isDay ? line.day : '';
    this.timeTF.text = isDay ? '' : DateUtil.getFormatTime3(line.time).slice(0, 5);
    this.textTF.text = isDay ? '' : line.text;
  }
}
