import type { DecodedSound, Speaker, Voice } from './Speaker';

const SILENT_VOICE: Voice = { setVolume() {}, stop() {} };
const RIFF = 0x52494646;

/** Plays nothing, but knows the length of every sound. For tests and hosts without sound. */
export class SilentSpeaker implements Speaker {
  async decode(file: ArrayBuffer): Promise<DecodedSound> {
    return { duration: secondsOf(new DataView(file)), content: null };
  }

  play(): Voice {
    return SILENT_VOICE;
  }
}

/** Length of a WAV file, read from its head. 0 for any other format. */
function secondsOf(file: DataView): number {
  if (file.byteLength < 44 || file.getUint32(0) !== RIFF) return 0;
  const bytesPerSecond = file.getUint32(28, true);
  return bytesPerSecond > 0 ? (file.byteLength - 44) / bytesPerSecond : 0;
}
