import { component } from '#engine/scene/ClassRegistry';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { openDaySign } from '#features/sign/days/daySigns';
import { CARD_GAP, sixDays } from '#features/sign/view/pieces';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { ThemeSignItem } from './ThemeSignItem';

const ThemeSignViewH = bind(
  ActivityTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    contentBox: sixDays(() => ThemeSignItem, { w: 202, h: 240 }),
    item7: view(() => ThemeSignItem, { w: 640, h: 240 }),
  },
  { w: 640, h: 1000, gap: CARD_GAP, justify: 'start' },
);

/** The tab of a theme's sign-in: a card for each day that it lasts, seven at most. */
@component('ThemeSignView')
export class ThemeSignView extends ThemeSignViewH {
  override onInit(): void {
    this.banner.timeTF.setTemplate('倒计时：$1');
  }

  protected override redraw(): void {
    const parser = openDaySign(this.uiId);
    if (!parser) return;
    const rows = parser.baseLos.slice(0, parser.getContinueDays());
    this.banner.show({
      slogan: '每日登录，领取参悟好礼',
      color: 'blue',
      emblem: 'brush-ink',
      bestReward: rows.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    const cards = [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7];
    for (const [index, card] of cards.entries()) {
      const row = rows[index];
      card.visible = !!row;
      if (row) card.setData(row, parser);
    }
  }
}
