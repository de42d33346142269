import { RegGlobalM } from '../decorators';
import { NativeBridge } from './NativeBridge';

/** Copies texts for the player, wherever the host can. */
@RegGlobalM('Fs')
export class Fs {
  static copyString(text: string): void {
    NativeBridge.copy(text);
  }
}
