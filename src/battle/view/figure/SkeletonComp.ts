import type { SpineComponent } from '#ui/spine/SpineComponent';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActor } from '../actors/BattleActor';
import { BattleEvent } from '../base/BattleEvent';

/** Common base for the skeletons of units and effects: their speed, and the `Model…` events of `BattleEvent`. */
export abstract class SkeletonComp<Actor extends BattleActor> extends ActorComponent<Actor> {
  protected abstract readonly skeleton: SpineComponent;
  /** The speed factor by the haste of the unit to which the skeleton belongs. */
  protected abstract readonly unitRate: number;
  private speedRate = 1;

  abstract pause(): void;
  abstract resume(): void;
  protected abstract setPlaybackRate(rate: number): void;

  get url(): string {
    return this.skeleton.spineUrl;
  }

  get isLoop(): boolean {
    return this.skeleton.isLoop;
  }

  get isPaused(): boolean {
    return this.skeleton.isPause;
  }

  hasAnim(name: string): boolean {
    return this.skeleton.checkHasAnim(name);
  }

  /** Duration in ms, or 0 if the skeleton lacks the animation. Without a name, that of the running one. */
  getAnimTime(name?: string): number {
    return this.skeleton.getAnimTime(name);
  }

  /** A relative rate is multiplied with the stored one and isn't kept. */
  setSpeedRate(rate: number, relative = false): void {
    if (!relative) this.speedRate = rate || 1;
    const own = relative ? this.speedRate * (rate || 1) : this.speedRate;
    this.setPlaybackRate(own * (this.room.data.speed || 1) * this.unitRate);
  }

  /** Called after a change of the room's speed or the unit's haste. */
  updateSpeed(): void {
    this.setSpeedRate(1, true);
  }

  protected override onActive(isActive: boolean): void {
    if (isActive) this.resume();
    else this.pause();
  }

  /** Called again after each clearing, as this removes the skeleton's listeners. */
  protected listenToSkeleton(): void {
    this.skeleton.on(SpineEvent.COMPLETE, this, this.onComplete);
    this.skeleton.on(SpineEvent.STOP, this, this.event, [BattleEvent.ModelPlayStop]);
  }

  private onComplete(): void {
    // The event comes one frame late, when another animation may already have started.
    const isOver = !this.isLoop && this.skeleton.animationTime * 1000 >= this.getAnimTime();
    if (isOver) this.event(BattleEvent.ModelPlayOnce);
  }
}
