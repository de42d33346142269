import { ActivityType } from '#features/activity/ActivityType';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DaySignGiftParser } from './days/DaySignGiftParser';
import { openDaySign } from './days/daySigns';
import { SelectSignView } from './days/view/SelectSignView';
import { SevenGiftTips } from './days/view/SevenGiftTips';
import { LoopSignModule } from './loop/LoopSignModule';
import { LoopSignWin } from './loop/view/LoopSignWin';
import { SignView } from './monthly/view/SignView';

export function register(): void {
  EnterGameSteps.greet('DAY_SIGN_2', () => {
    const parser = openDaySign(UiId.DAY_SIGN_2);
    const isDue = parser?.checkLoginOpen() && ConditionMgr.checkCondition(parser.config?.conditionId);
    // Not by their UI ids: during a battle these are refused, while the greetings wait for its end.
    if (isDue && MainUIMgr.ins.checkFun(UiId.DAY_SIGN_2)) SevenGiftTips.openUI(UiId.DAY_SIGN_2);
  });
  EnterGameSteps.greet('LOOP_SIGN', () => {
    const isDue = LoopSignModule.ins.checkLoginOpen() && LoopSignModule.ins.isOpen();
    if (isDue && MainUIMgr.ins.checkFun(UiId.LOOP_SIGN)) LoopSignWin.openUI();
  });
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.DAY_SIGN, DaySignGiftParser),
  opens(registry) {
    registry.regOpenView(UiId.LOOP_SIGN, LoopSignWin);
    registry.regOpenView(UiId.DAY_SIGN_2, SevenGiftTips, undefined, UiId.DAY_SIGN_2);
  },
  tabs: (registry) => registry.regView(UiId.SIGN, SignView).regView(UiId.SELECT_SIGN, SelectSignView),
};
