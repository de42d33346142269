import { component } from '#engine/scene/ClassRegistry';
import { openDaySign, showDays } from '#features/sign/days/daySigns';
import { type Day, DayCard } from '#features/sign/view/DayCard';
import { CARD_GAP, sixDays } from '#features/sign/view/pieces';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { ClaimState } from '#model/claim/ClaimState';
import { LouLanUISignConfigLO } from '#tables/loulan/LouLanUISignConfigLO';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { applySkin } from '../../shared/applySkin';
import { EventTab } from '../../shared/EventTab';

const LoulanDayCardH = bind(DayCard, { todayImg: image('seal_今', { wleft: 12, wtop: 12, w: 40, h: 40 }) });

/** One day of an edition's sign-in. Today is marked. */
@component('LoulanDayCard', 'LoulanSignItem', 'LoulanSignSevenItem')
class LoulanDayCard extends LoulanDayCardH {
  uiId = '';

  override show(day: Day): void {
    super.show(day);
    this.todayImg.visible = !!day.isToday;
    const skin = LouLanUISignConfigLO.get(this.uiId);
    applySkin(skin, {
      itemNoramlBgImg: [this.bgImg, 'img_lldb_mrdl_tianshubg'],
      itemSpeBgImg: [this.prizeImg, 'img_lldb_mrdl_7tbg'],
    });
    if (this.w > this.h) applySkin(skin, { speCheckImg: [this.lightImg, 'img_lldb_mrdl_7tbg_xz'] });
    else applySkin(skin, { checkImg: [this.lightImg, 'img_lldb_mrdl_tianshubg_xz'] });
    if (day.state !== ClaimState.CLAIMABLE && !this.prizeImg.visible) {
      applySkin(skin, { dayColor: [this.dayTF, '#7D4328'] });
    }
  }
}

const LoulanSignViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    contentBox: sixDays(() => LoulanDayCard, { w: 202, h: 240 }),
    item7: view(() => LoulanDayCard, { w: 640, h: 240 }),
  },
  { w: 640, h: 1000, gap: CARD_GAP, justify: 'start' },
);

/** The sign-in of an edition. A tap claims all days that have come. */
@component('LoulanSignView')
export class LoulanSignView extends LoulanSignViewH {
  protected override redraw(): void {
    const parser = openDaySign(this.uiId);
    if (!parser) return;
    this.banner.show({ ...this.look, endTime: parser.endTime });
    applySkin(LouLanUISignConfigLO.get(this.uiId), {
      bgImg: [this.banner.bgImg, 'img_lldb_mrdl_bg'],
      decrateUpImg: [this.banner.emblemImg, 'img_lldb_mrdl_mb01'],
    });
    const cards = [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7];
    for (const card of cards) card.uiId = this.uiId;
    showDays(parser, cards, true);
  }
}
