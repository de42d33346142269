import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const DailyTaskCalendarListItemH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 72, h: 72 }),
    titleTF: label('', { w: 104, size: TypeSize.small }),
    timeTF: label('', { w: 104, size: TypeSize.small, color: Look.cinnabar }),
  },
  { w: 108, gap: 0 },
);

/** One function on a day of the calendar. Only today's entries show their hours. */
@component('DailyTaskCalendarListItem')
export class DailyTaskCalendarListItem extends DailyTaskCalendarListItemH {
  setData(uiId: string, isToday: boolean, hours: string): void {
    const setting = UiSettingLO.get(uiId);
    if (!setting) App.tips.toast(`find not UiSettingLO by ${uiId}`);
    this.iconImg.skin = setting?.iconPath ?? '';
    this.titleTF.text = setting?.title.split('|')[0] ?? '';
    this.timeTF.text = hours;
    this.timeTF.visible = isToday;
    fitView(this.node);
  }
}
