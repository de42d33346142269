import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ChargeDayGiftMgr } from './ChargeDayGiftMgr';
import { chargeDayConditions } from './conditions';
import { FirstGiftParser } from './FirstGiftParser';
import { FirstGiftEnterWin } from './view/FirstGiftEnterWin';
import { LimittimeGiftWin } from './view/LimittimeGiftWin';

export function register(): void {
  ConditionMgr.register(chargeDayConditions);
  EnterGameSteps.greet('CHARGE_DAY_GIFT', () => {
    if (ChargeDayGiftMgr.ins.checkLoginOpen()) FirstGiftEnterWin.openUI();
  });
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.CHARGE_DAY_GIFT, FirstGiftParser),
  opens(registry) {
    ChargeDayGiftMgr.ins.init();
    registry.regOpenView(UiId.CHARGE_DAY_GIFT, FirstGiftEnterWin);
    registry.regOpenView(UiId.LIMITTIME_GIFT, LimittimeGiftWin);
  },
};
