import type { SpineComponent } from '#ui/spine/SpineComponent';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActor } from '../actors/BattleActor';
import { BattleEvent } from '../base/BattleEvent';

/** What the skeletons of units and of effects have alike: their speed, and the `Model…` events of `BattleEvent`. */
export abstract class SkeletonComp<Actor extends BattleActor> extends ActorComponent<Actor> {
  protected abstract readonly skeleton: SpineComponent;
  /** The haste of the unit whose pace the skeleton keeps. */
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

  /** Milliseconds; 0 for one that the skeleton lacks. Without a name: of the running one. */
  getAnimTime(name?: string): number {
    return this.skeleton.getAnimTime(name);
  }

  /** A relative rate is laid over the own one and not kept. */
  setSpeedRate(rate: number, relative = false): void {
    if (!relative) this.speedRate = rate || 1;
    const own = relative ? this.speedRate * (rate || 1) : this.speedRate;
    this.setPlaybackRate(own * (this.room.data.speed || 1) * this.unitRate);
  }

  /** After the room's speed or the unit's haste has changed. */
  updateSpeed(): void {
    this.setSpeedRate(1, true);
  }

  protected override onActive(isActive: boolean): void {
    if (isActive) this.resume();
    else this.pause();
  }

  /** A skeleton forgets its listeners when it is cleared. */
  protected listenToSkeleton(): void {
    this.skeleton.on(SpineEvent.COMPLETE, this, this.onComplete);
    this.skeleton.on(SpineEvent.STOP, this, this.event, [BattleEvent.ModelPlayStop]);
  }

  private onComplete(): void {
    // The news comes a frame late, when another animation may have begun.
    const isOver = !this.isLoop && this.skeleton.animationTime * 1000 >= this.getAnimTime();
    if (isOver) this.event(BattleEvent.ModelPlayOnce);
  }
}
