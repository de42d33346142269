import { BattleActor } from './BattleActor';
import type { BattleActorBase } from './BattleActorBase';

/** A unit or the camera. */
interface Followed {
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly visible: boolean;
}

interface Offset {
  readonly offX: number;
  readonly offY: number;
}

/** The actor of an effect or a bullet. It can follow another object on the stage. */
export class FlowActor extends BattleActor {
  /** The unit whose haste also applies to the effect. */
  caster: BattleActorBase | null = null;
  private followed: Followed | null = null;
  private offset: Offset | null = null;

  /** Follows the object from the next frame on. */
  startFlow(followed: Followed, offset: Offset): void {
    this.followed = followed;
    this.offset = offset;
    this.timer.frameLoop(1, this, this.updatePosition);
  }

  stopFlow(): void {
    this.followed = this.offset = null;
    this.timer.clear(this, this.updatePosition);
  }

  updatePosition(): void {
    const { followed, offset } = this;
    if (!followed || !offset) return;
    this.visible = followed.visible;
    if (!followed.visible) return;
    this.pos(followed.x + offset.offX * followed.scaleX, followed.y + offset.offY * followed.scaleX);
  }

  protected override onDispose(): void {
    this.caster = null;
    this.stopFlow();
  }
}
