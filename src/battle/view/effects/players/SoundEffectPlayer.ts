import { EffectPlayer } from '../EffectPlayer';

/** Plays a sound of the caster. The player ends at once, as the sound goes on by itself. */
export class SoundEffectPlayer extends EffectPlayer {
  play(): void {
    this.addTimer(this.cfg.delayTime, this.start);
  }

  private start(): void {
    this.data.caster.sound?.play(this.cfg.sound);
    this.playOver();
  }
}
