import { ActivityModule } from '#features/activity/ActivityModule';
import { UiId } from '#framework/UiId';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { openBanquet } from './wine/ItemWishParser';

export const hints: Hints = {
  journeys: [
    journey('GALA', 'addBtn'),
    journey('GALA', 'ownBar/MilestoneMarker#4/prizeCell'),
    journey('GALA_LIMIT_MALL', 'GalaLimitMallItem#2/okBtn', 'CommonBuyWin/buyBtn'),
    journey('GALA_ENVELOPE', 'GalaEnvelopItem#1/clickBtn'),
    journey('GALA_ENVELOPE', 'tabBar/我的红包', 'GalaEnvelopItem#1/clickBtn'),
  ],
  windows: {
    GalaEnvelopRecordWin: journey('GALA_ENVELOPE', 'GalaEnvelopItem#1/clickBtn'),
    GalaSignWin: journey('GALA', 'signBtn'),
  },
  holdings: () => ({
    banquet: openBanquet()?.content.info,
    stores: ActivityModule.ins.getActivityByUiId(UiId.GALA_LIMIT_MALL)?.content,
  }),
  moving: ['WineVatView'],
};
