import { App } from '#framework/App';
import { DharmaModule } from './DharmaModule';
import { DharmaNetCmd } from './DharmaNetCmd';

/** Fights the next wave, or leads back to a battle that is still running. */
export function challengeNextWave(): void {
  if (DharmaModule.ins.getNextWaveLo()) DharmaNetCmd.ins.challenge();
  else App.tips.toast('已达到成功闯过所有波数');
}
