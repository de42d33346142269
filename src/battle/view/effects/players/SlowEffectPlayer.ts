import { App } from '#framework/App';
import type { SkillEditorSlowCfg } from '../../../sim/data/SkillEditorConfig';
import { SHORTEST_WAIT_MS } from '../../skills/skillTiming';
import { EffectPlayer } from '../EffectPlayer';

/** Slows the room down for a while of real time. However it ends, the room gets its speed back. */
export class SlowEffectPlayer extends EffectPlayer {
  /** The speed that it has given the room. */
  private slowSpeed: number | null = null;

  play(): void {
    const { slow, delayTime } = this.cfg;
    if (!slow || slow.slowRate <= 0 || slow.slowTime <= SHORTEST_WAIT_MS) this.playOver();
    else this.addTimer(delayTime > SHORTEST_WAIT_MS ? delayTime : 0, this.start, [slow]);
  }

  protected override onDispose(): void {
    super.onDispose();
    App.timer.clear(this, this.playOver);
    // A death that has slowed the room since then gives the speed back itself.
    if (this.slowSpeed === this.room.data.speed) this.room.restoreSpeed();
    this.slowSpeed = null;
  }

  private start({ slowRate, slowTime }: SkillEditorSlowCfg): void {
    this.room.setSpeed(slowRate);
    this.slowSpeed = this.room.data.speed;
    App.timer.once(slowTime, this, this.playOver);
  }
}
