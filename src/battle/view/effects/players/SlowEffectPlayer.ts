import { App } from '#framework/App';
import type { SkillEditorSlowCfg } from '../../../sim/data/SkillEditorConfig';
import { EffectPlayer } from '../EffectPlayer';

const FRAME_MS = 33;

/** Slows the room down for a while of real time. However it ends, the room gets its speed back. */
export class SlowEffectPlayer extends EffectPlayer {
  private hasSlowed = false;

  play(): void {
    const { slow, delayTime } = this.cfg;
    if (!slow || slow.slowRate <= 0 || slow.slowTime <= FRAME_MS) this.playOver();
    else this.addTimer(delayTime > FRAME_MS ? delayTime : 0, this.start, [slow]);
  }

  protected override onDispose(): void {
    super.onDispose();
    App.timer.clear(this, this.playOver);
    if (!this.hasSlowed) return;
    this.hasSlowed = false;
    this.room.restoreSpeed();
  }

  private start({ slowRate, slowTime }: SkillEditorSlowCfg): void {
    this.hasSlowed = true;
    this.room.setSpeed(slowRate);
    App.timer.once(slowTime, this, this.playOver);
  }
}
