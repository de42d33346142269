import { component } from '#engine/scene/ClassRegistry';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { DateUtil } from '#framework/time/DateUtil';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { CARD_GAP, sixDays } from '../../view/pieces';
import { openDaySign, showDays } from '../daySigns';
import { SelectSignDayItem } from './SelectSignDayItem';

const SelectSignViewH = bind(
  ActivityTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    dayBox: sixDays(() => SelectSignDayItem, { w: 202, h: 240 }),
    item7: view(() => SelectSignDayItem, { w: 640, h: 240 }),
  },
  { w: 640, h: 1000, gap: CARD_GAP, justify: 'start' },
);

/** A sign-in of up to seven days as a tab of a storage box, under the title of its UI id. */
@component('SelectSignView')
export class SelectSignView extends SelectSignViewH {
  override onInit(): void {
    this.banner.timeTF.setTemplate('活动剩余时间: $1');
    this.banner.timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs, false);
  }

  protected override redraw(): void {
    const parser = openDaySign(this.uiId);
    if (!parser?.uisettingLo) return;
    this.banner.show({
      slogan: '登录即领，漏签不漏礼',
      color: 'purple',
      emblem: 'scroll-brush',
      bestReward: parser.baseLos.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    showDays(parser, [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7]);
  }
}
