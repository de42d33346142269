import { component } from '#engine/scene/ClassRegistry';
import { GiftRow } from '#features/activity/gift/GiftRow';
import { watchActivities } from '#features/activity/watchActivities';
import type { LimitedGift, LimitedParser } from '#features/gifts/limit/LimitedParser';
import { LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { limitedGiftRows } from '#features/gifts/limit/limitedGifts';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { openActivity } from '../../common/openActivity';

const ThemeLotteryLimitGiftWinH = bind(CBaseWin, {
  titleTF: title('助力礼包'),
  giftList: list(() => GiftRow, { h: 744 }),
});

/** The gifts that go with a themed lottery; it is given the UI id of their activity. */
@component('ThemeLotteryLimitGiftWin')
export class ThemeLotteryLimitGiftWin extends ThemeLotteryLimitGiftWinH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onRefresh(uiId: string): void {
    this.uiId = uiId;
    this.redraw();
    this.giftList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openActivity(this.uiId, LimitGiftParser);
    if (!parser) {
      this.closeSelf();
      return;
    }
    this.giftList.array = limitedGiftRows(parser, boughtText);
  }
}

/** Unlike other gifts these count what has been bought. */
function boughtText(parser: LimitedParser, { id }: LimitedGift): string {
  const limit = parser.dailyTotalTimes(id);
  return `日限购：${limit - parser.dailyResidueTimes(id)}/${limit}`;
}
