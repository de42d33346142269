import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ActivityModule } from './ActivityModule';
import './ActivityNetCmd';
import { ActivityType } from './ActivityType';
import './storage/StorageBoxWin';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UIHooks } from '#ui/UIHooks';
import { activityConditions } from './conditions';
import { isDrawPlaying } from './HeldDraw';
import { ActivityTaskParser } from './tasks/ActivityTaskParser';
import { ActivityStarWin } from './tasks/view/ActivityStarWin';
import { ACTIVITY_CHANGES } from './watchActivities';

export function register(): void {
  ConditionMgr.register(activityConditions);
  UIHooks.suspenses.add(isDrawPlaying);
  EnterGameSteps.greet('POP_FACE', () => ActivityModule.ins.openPopFaceWin());
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.ACTIVITY_TASK, ActivityTaskParser),
  opens: (registry) => registry.regOpenView(UiId.ACTIVITY_STAR, ActivityStarWin),
  menuEvents: (registry) => registry.reg(ActivityModule.ins, ...ACTIVITY_CHANGES),
};
