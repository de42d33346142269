import { Asset } from '../assets/Asset';
import { AssetTypes } from '../assets/AssetTypes';
import { AudioSystem } from './AudioSystem';
import type { DecodedSound } from './Speaker';

/** A sound, ready to be played. */
export class AudioClip extends Asset {
  constructor(readonly sound: DecodedSound) {
    super();
  }

  /** Seconds. */
  get duration(): number {
    return this.sound.duration;
  }
}

AssetTypes.register('sound', AudioClip, async ([file]) => {
  return new AudioClip(await AudioSystem.speaker.decode(file as ArrayBuffer));
});
