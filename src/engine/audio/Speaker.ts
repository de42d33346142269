/** A sound in the form in which the host plays it. */
export interface DecodedSound {
  /** Seconds. */
  readonly duration: number;
  readonly content: unknown;
}

/** One sound that is being played. */
export interface Voice {
  /** 0 to 1. */
  setVolume(volume: number): void;
  stop(): void;
}

export interface VoiceOptions {
  volume: number;
  isLoop: boolean;
  /** Seconds into the sound. */
  from: number;
}

/** Plays the game's sounds. */
export interface Speaker {
  decode(file: ArrayBuffer): Promise<DecodedSound>;
  play(sound: DecodedSound, options: VoiceOptions): Voice;
}
