import { ActivityType } from '#features/activity/ActivityType';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { SuperValueConfigLO } from '#tables/shop/SuperValueConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { SuperValueParser } from './SuperValueParser';
import { DailyChargeWin } from './view/DailyChargeWin';

export function register(): void {
  EnterGameSteps.greet('SUPER_VALUE', () => {
    const isDue = ConditionMgr.checkCondition(SuperValueConfigLO.SUPER_POP_CONDITON);
    // In the queue, so that the greetings come one after the other.
    if (isDue && MainUIMgr.ins.checkFun(UiId.SUPER_VALUE))
      RewardShowModule.Open(DailyChargeWin, false, null, LayerType.UI_UP);
  });
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.SUPER_VALUE, SuperValueParser),
  opens: (registry) => registry.regOpenView(UiId.SUPER_VALUE, DailyChargeWin),
};
