import { SilentSpeaker } from './SilentSpeaker';
import type { Speaker } from './Speaker';

/** The host's speaker. */
export class AudioSystem {
  /** Silent until the page sets a real one. */
  static speaker: Speaker = new SilentSpeaker();

  static reset(): void {
    AudioSystem.speaker = new SilentSpeaker();
  }
}
