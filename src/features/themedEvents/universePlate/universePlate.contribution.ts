import { ActivityType } from '#features/activity/ActivityType';
import {
  AccumulateChargeTemView,
  type ChargeTabLook,
} from '#features/chargeActivities/accumulate/AccumulateChargeTemView';
import { ChargeWin } from '#features/recharge/view/ChargeWin';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { RedPointTreeReg } from '#main/opening/RedPointTreeReg';
import { regEventTabs } from '../shared/EventTab';
import { TurntableParser } from './TurntableParser';
import { PLATE_LOOK } from './view/plateLook';
import { UniverseAchTabBtn } from './view/UniverseAchTabBtn';
import { UniverseAdventureTrialWin } from './view/UniverseAdventureTrialWin';
import { UniverseInPurchaseGiftView } from './view/UniverseInPurchaseGiftView';
import './view/UniverseBarrageItem';
import { UniverseMallView } from './view/UniverseMallView';
import { UniversePlateAchView } from './view/UniversePlateAchView';
import { UniversePlateView } from './view/UniversePlateView';

const CHARGE_LOOK: ChargeTabLook = {
  ...PLATE_LOOK,
  timeText: '活动时间: $1',
  goText: '前往',
  onGo: () => ChargeWin.openUI(),
};

/** The tasks have no tab: their button stands beside the plate. */
export function register(): void {
  RedPointTreeReg.ins.insertRegistRedPoint(UiId.UNIVERSE_PLATE_MAIN, UiId.UNIVERSE_PLATE_TASK);
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.TURNTABLE, TurntableParser),
  tabs(registry) {
    regEventTabs(registry, PLATE_LOOK, {
      [UiId.UNIVERSE_PLATE_MAIN]: UniversePlateView,
      [UiId.UNIVERSE_PLATE_IN_PURCHASE]: UniverseInPurchaseGiftView,
    });
    regEventTabs(registry, CHARGE_LOOK, { [UiId.UNIVERSE_PLATE_ACCUMULATE]: AccumulateChargeTemView });
    regEventTabs(
      registry,
      PLATE_LOOK,
      { [UiId.UNIVERSE_PLATE_ACH]: UniversePlateAchView, [UiId.UNIVERSE_PLATE_MALL]: UniverseMallView },
      UniverseAchTabBtn,
    );
  },
  opens: (registry) =>
    registry.regOpenView(UiId.UNIVERSE_PLATE_TASK, UniverseAdventureTrialWin, undefined, UiId.UNIVERSE_PLATE_TASK),
};
