import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AccumulateChargeParser } from './accumulate/AccumulateChargeParser';
import { AccumulateChargeTemView } from './accumulate/AccumulateChargeTemView';
import { ChargeLotteryParser } from './ChargeLotteryParser';
import { ChargeSignParser } from './ChargeSignParser';
import { ContinuousChargeParser } from './continuous/ContinuousChargeParser';
import { MonthCardActivityWin } from './MonthCardActivityWin';
import { WelfareParser } from './welfare/WelfareParser';
import { WelfareView } from './welfare/WelfareView';

export const entry: FeatureEntry = {
  parsers(registry) {
    registry.reg(ActivityType.ACCUMULATE_CHARGE, AccumulateChargeParser);
    registry.reg(ActivityType.CHARGE_LOTTERY, ChargeLotteryParser);
    registry.reg(ActivityType.CHARGE_SIGN, ChargeSignParser);
    registry.reg(ActivityType.CONTINUOUS_CHARGE, ContinuousChargeParser);
    registry.reg(ActivityType.WELFARE_CHARGE, WelfareParser);
  },
  opens: (registry) => registry.regOpenView(UiId.MONTH_ACITIVITYS, MonthCardActivityWin),
  tabs(registry) {
    registry.regView(UiId.ACCUMULATE_CHARGE_TEMPLATE, AccumulateChargeTemView);
    registry.regView(UiId.WELFARE, WelfareView);
  },
};
