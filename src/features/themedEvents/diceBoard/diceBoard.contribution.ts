import { ActivityType } from '#features/activity/ActivityType';
import { AccumulateChargeTemView } from '#features/chargeActivities/accumulate/AccumulateChargeTemView';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { RedPointTreeReg } from '#main/opening/RedPointTreeReg';
import { EventExchangeView } from '../shared/EventExchangeView';
import { regEventTabs } from '../shared/EventTab';
import { RichManAccumulateChargeView } from './charge/RichManAccumulateChargeView';
import { RichManCookView } from './cook/RichManCookView';
import './RichManModule';
import './RichManNetCmd';
import { RichManParser } from './RichManParser';
import { DICE_LOOK } from './view/diceLook';
import { RichManDareTabBtn, RichManDareView } from './view/RichManDareView';
import { RichManLimitGiftWin } from './view/RichManLimitGiftWin';
import { RichManMainView } from './view/RichManMainView';
import { RichmanTaskWin } from './view/RichmanTaskWin';

/** Tasks and gifts have no tab: their buttons stand on the board. */
export function register(): void {
  for (const uiId of [UiId.RICH_MAN_TASK, UiId.RICHMAN_LIMIT_GIFT]) {
    RedPointTreeReg.ins.insertRegistRedPoint(UiId.RICH_MAN, uiId);
  }
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.RICH_MAN, RichManParser),
  tabs(registry) {
    registry.regView(UiId.RICH_MAN, RichManMainView);
    registry.regView(UiId.RICH_MAN_DARE, RichManDareView, RichManDareTabBtn);
    regEventTabs(registry, DICE_LOOK, {
      [UiId.RICHMAN_COOK]: RichManCookView,
      [UiId.RICH_MAN_LIMIT_EXCHANGE]: EventExchangeView,
      [UiId.RICH_MAN_ACCUMULATE]: RichManAccumulateChargeView,
      [UiId.RICH_MAN_NORMAL_ACCUMULATE]: AccumulateChargeTemView,
    });
  },
  opens(registry) {
    registry.regOpenView(UiId.RICH_MAN_TASK, RichmanTaskWin, undefined, UiId.RICH_MAN_TASK);
    registry.regOpenView(UiId.RICHMAN_LIMIT_GIFT, RichManLimitGiftWin);
  },
};
