import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { openDaySign, showDays } from '#features/sign/days/daySigns';
import { type Day, DayCard } from '#features/sign/view/DayCard';
import { App } from '#framework/App';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { image, title, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { GALA_LOOK } from '../../galaLook';

const DAYS = 3;

const GalaSignDayItemH = bind(DayCard, { todayImg: image('seal_今', { wleft: 12, wtop: 12, w: 40, h: 40 }) });

/** One day of the sign-in, under the lanterns of the banquet. Today is marked. */
@component('GalaSignDayItem')
class GalaSignDayItem extends GalaSignDayItemH {
  override show(day: Day): void {
    super.show(day);
    this.todayImg.visible = !!day.isToday;
    this.prizeImg.skin = 'ui_banner_banquet_green';
  }
}

const day = () => view(() => GalaSignDayItem, { w: 560, h: 176 });

const GalaSignWinH = bind(CBaseWin, {
  titleTF: title('赴宴签到'),
  banner: view(() => ActivityBanner, { fill: true }),
  item1: day(),
  item2: day(),
  item3: day(),
});

/** The three days of a banquet's sign-in; it is given their UI id. */
@component('GalaSignWin')
export class GalaSignWin extends GalaSignWinH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onRefresh(param?: unknown): void {
    this.uiId = openSelector(param, '');
    this.redraw();
  }

  private redraw(): void {
    const parser = openDaySign(this.uiId);
    if (!parser) {
      this.closeSelf();
      return;
    }
    this.banner.show({ ...GALA_LOOK, endTime: parser.endTime });
    if (parser.baseLos.length === DAYS) showDays(parser, [this.item1, this.item2, this.item3], true);
    else App.log.warn('宴会签到表数量不等于3天了！');
  }
}
