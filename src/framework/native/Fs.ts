import { RegGlobalM } from '../decorators';
import { NativeBridge } from './NativeBridge';

/** Copies texts for the player, wherever the host can. */
@RegGlobalM('Fs')
export class Fs {
  /** False where the host can't. */
  static copyString(text: string): Promise<boolean> {
    return NativeBridge.copy(text);
  }
}
