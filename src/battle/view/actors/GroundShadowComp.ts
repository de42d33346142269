import { ActorComponent } from './ActorComponent';
import type { BattleActorBase } from './BattleActorBase';

/** Keeps a unit's shadow on the ground while the unit is in the air. */
export class GroundShadowComp extends ActorComponent<BattleActorBase> {
  private groundY: number | null = null;

  /** Called before the unit leaves the ground. */
  takeOff(): void {
    this.timer.clear(this, this.land);
    this.groundY ??= this.actor.y;
  }

  landIn(ms: number): void {
    this.timer.once(ms, this, this.land);
  }

  override lateUpdate(): void {
    const { shadow, y } = this.actor;
    if (shadow && this.groundY !== null) shadow.y = Math.min(0, this.groundY - y);
  }

  protected override onClear(): void {
    this.land();
  }

  private land(): void {
    this.groundY = null;
    if (this.actor.shadow) this.actor.shadow.y = 0;
  }
}
