/** What the game asks of its sound. Sounds are given by their name or their asset. */
export interface GameAudio {
  /** Reads the stored settings. */
  load(): GameAudio;
  /** Music of a view, until `stopBGM` with the same name. */
  playBGM(sound: string): void;
  stopBGM(sound: string): void;
  /** Music over that of the views. */
  playMusicLoop(sound: string): void;
  stopMusic(): void;
  /** Back to the music of the view on top. */
  resumeBGM(): void;
  /** The number with which `putEffect` ends it, if it is played. `onEnd` runs when the sound is over. */
  playEffect(sound: string, onEnd?: () => void): number | undefined;
  putEffect(id: number | undefined): void;
  pauseAll(): void;
  resumeAll(): void;
  /** 0 to 1; remembered on the device. */
  volumeMusic: number;
  volumeEffect: number;
  switchMusic: boolean;
  switchEffect: boolean;
}
