import { App } from '#framework/App';
import type { SkillEditorSlowCfg } from '../../../sim/data/SkillEditorConfig';
import { SHORTEST_WAIT_MS } from '../../skills/skillTiming';
import { EffectPlayer } from '../EffectPlayer';

/** Slows the room for some real time. At its end the room always gets its speed back. */
export class SlowEffectPlayer extends EffectPlayer {
  /** The speed that this effect has set for the room. */
  private slowSpeed: number | null = null;

  play(): void {
    const { slow, delayTime } = this.cfg;
    if (!slow || slow.slowRate <= 0 || slow.slowTime <= SHORTEST_WAIT_MS) this.playOver();
    else this.addTimer(delayTime > SHORTEST_WAIT_MS ? delayTime : 0, this.start, [slow]);
  }

  protected override onDispose(): void {
    super.onDispose();
    App.timer.clear(this, this.playOver);
    // If a death has slowed the room meanwhile, it restores the speed itself.
    if (this.slowSpeed === this.room.data.speed) this.room.restoreSpeed();
    this.slowSpeed = null;
  }

  private start({ slowRate, slowTime }: SkillEditorSlowCfg): void {
    this.room.setSpeed(slowRate);
    this.slowSpeed = this.room.data.speed;
    App.timer.once(slowTime, this, this.playOver);
  }
}
