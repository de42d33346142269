/** What the framework asks of the game's sound. */
export interface GameAudio {
  /** Music of a view, until `stopBGM` with the same name. */
  playBGM(name: string): void;
  stopBGM(name: string): void;
  /** `onEnd` runs when the sound is over. */
  playEffect(name: string, onEnd?: () => void): unknown;
  pauseAll(): void;
  resumeAll(): void;
}
