import { EnterGameMgr } from '#login/flow/EnterGameMgr';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { LocalSettings } from '#model/settings/LocalSettings';
import { PowerSavingMgr } from './PowerSavingMgr';
import { PowerSavingScene } from './view/PowerSavingScene';

export function register(): void {
  PowerSavingMgr.lockScreen = PowerSavingScene;
  EnterGameMgr.isFastFrame = () => LocalSettings.isFastFrame;
  EnterGameSteps.fill({
    loadLocalSettings: () => LocalSettings.init(),
    startPowerSaving: () => PowerSavingMgr.init(),
  });
}
