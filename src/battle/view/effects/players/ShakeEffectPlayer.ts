import type { SkillEditorShakeCfg } from '../../../sim/data/SkillEditorConfig';
import { EffectPlayer } from '../EffectPlayer';

/** Shakes the scene. */
export class ShakeEffectPlayer extends EffectPlayer {
  play(speed: number): void {
    const { shake, delayTime } = this.cfg;
    if (shake) this.addTimer(delayTime / speed, this.start, [shake]);
    else this.playOver();
  }

  private start({ amount, distance, shakeType, interval }: SkillEditorShakeCfg): void {
    const { shakeAnim } = this.room;
    shakeAnim.initBase(amount, distance, shakeType, interval);
    shakeAnim.launch();
    this.addTimer(amount * interval, this.playOver);
  }
}
