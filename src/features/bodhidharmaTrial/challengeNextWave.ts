import { App } from '#framework/App';
import { DharmaModule } from './DharmaModule';
import { DharmaNetCmd } from './DharmaNetCmd';

/** A battle that is still running comes back instead. */
export function challengeNextWave(): void {
  if (DharmaModule.ins.getNextWaveLo()) DharmaNetCmd.ins.challenge();
  else App.tips.toast('已达到成功闯过所有波数');
}
