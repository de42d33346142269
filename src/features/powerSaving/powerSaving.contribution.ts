import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { PowerSavingMgr } from './PowerSavingMgr';
import { PowerSavingScene } from './view/PowerSavingScene';

export function register(): void {
  PowerSavingMgr.lockScreen = PowerSavingScene;
  EnterGameSteps.fill({ startPowerSaving: () => PowerSavingMgr.init() });
}
