import { component } from '#engine/scene/ClassRegistry';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { TableRow } from '#tables/core/TableRow';
import type { DailyCalendarConfigLO } from '#tables/tasks/DailyCalendarConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { grid, image, template, title } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { DailyTaskCalendarListItem } from './DailyTaskCalendarListItem';

const DAY_NAMES = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];

const COLUMNS = 4;
/** Lines of today are higher, as they have the hours below each entry. */
const LINE_HEIGHT = 112;
const TODAYS_LINE_HEIGHT = 144;

const DailyCalendarItemH = bind(
  CBaseView,
  {
    bgImg: image('', { stretch: true, sidedAlign: 0, w: 560, h: 152 }),
    dayTF: title('', { x: -220, y: 0 }),
    contentBox: grid({ x: 48, y: 0, w: 432, h: LINE_HEIGHT, columns: COLUMNS, gap: 0, justify: 'start' }),
    contentItem: template(() => DailyTaskCalendarListItem),
  },
  { w: 560, h: 152 },
);

/** One day of the calendar, as high as its entries need. Today is highlighted. */
@component('DailyCalendarItem')
export class DailyCalendarItem extends DailyCalendarItemH {
  declare dataSource: TableRow<typeof DailyCalendarConfigLO>;
  private readonly entries: DailyTaskCalendarListItem[] = [];

  get isToday(): boolean {
    return this.dataSource.id === (new Date(TimerMgr.time).getDay() || 7);
  }

  setData(): void {
    const { id, uiids = [], timeDesc } = this.dataSource;
    const { isToday } = this;
    this.dayTF.text = DAY_NAMES[id - 1] ?? '';
    this.dayTF.fontColor = isToday ? Look.cinnabar : Look.fadedInk;
    const lineHeight = isToday ? TODAYS_LINE_HEIGHT : LINE_HEIGHT;
    this.contentBox.h = lineHeight * Math.ceil(uiids.length / COLUMNS);
    this.h = this.bgImg.h = this.contentBox.h + 16;
    this.bgImg.skin = isToday ? 'img_mrrw_lbdk01' : 'img_mrrw_lbdk02';
    UIUtil.simpleReuse(
      this.contentBox,
      this.entries,
      this.contentItem,
      uiids,
      (entry: DailyTaskCalendarListItem, index) => {
        entry.setData(entry.dataSource, isToday, timeDesc?.[index] ?? '');
        entry.h = lineHeight;
      },
    );
  }
}
