import { EffectPlayer } from '../EffectPlayer';

/** A sound of the caster. It goes on by itself, so the player needn't wait for its end. */
export class SoundEffectPlayer extends EffectPlayer {
  play(): void {
    this.addTimer(this.cfg.delayTime, this.start);
  }

  private start(): void {
    this.data.caster.sound?.play(this.cfg.sound);
    this.playOver();
  }
}
