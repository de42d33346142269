import { component } from '#engine/scene/ClassRegistry';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import { DailyCalendarConfigLO } from '#tables/tasks/DailyCalendarConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { scroll, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { DailyCalendarItem } from './DailyCalendarItem';

const DailyTaskCalendarViewH = bind(CBaseView, {
  wrapPanel: scroll({ gap: 8 }),
  panelItem: template(() => DailyCalendarItem),
});

/** The calendar of the functions that run on each day of the week. */
@component('DailyTaskCalendarView')
export class DailyTaskCalendarView extends DailyTaskCalendarViewH {
  private readonly days: DailyCalendarItem[] = [];

  override regView(): void {
    this.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, this.onUpdate);
  }

  onUpdate(): void {
    const { content } = this.wrapPanel;
    if (!content) return;
    const rows = DailyCalendarConfigLO.getAll();
    UIUtil.simpleReuse(content, this.days, this.panelItem, rows, (day: DailyCalendarItem) => day.setData());
    const today = this.days.find((day) => day.visible && day.isToday);
    if (today) this.wrapPanel.scrollIntoView(today);
  }
}
