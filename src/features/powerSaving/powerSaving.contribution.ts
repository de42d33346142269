import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { PowerSavingMgr } from './PowerSavingMgr';
import { PowerSavingScene } from './view/PowerSavingScene';

export const entry: FeatureEntry = {
  touches: (r) => r.add(() => PowerSavingMgr.refreshTimer()),
};

export function register(): void {
  PowerSavingMgr.lockScreen = PowerSavingScene;
  EnterGameSteps.fill({ startPowerSaving: () => PowerSavingMgr.init() });
}
