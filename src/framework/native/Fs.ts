import { RegGlobalM } from '../decorators';
import { NativeBridge } from './NativeBridge';

/** Copies text to the clipboard, on every host that can do this. */
@RegGlobalM('Fs')
export class Fs {
  /** False when the host can't copy. */
  static copyString(text: string): Promise<boolean> {
    return NativeBridge.copy(text);
  }
}
