import { Ease, type EaseFunction } from '#framework/core/Ease';
import { ActorComponent } from './ActorComponent';

type PropName = 'x' | 'y' | 'alpha' | 'angle';
export type MoveHandler = (() => void) | null;

const FADE_MS = 300;

/** The change of one property over time. */
class PropTween {
  start = 0;
  length = 0;
  currentTime = 0;
  duration = 0;
  ease: EaseFunction = Ease.linearNone;
  callback: MoveHandler = null;
  moveCallback: MoveHandler = null;

  constructor(readonly propName: PropName) {}
}

/** Moves, rotates and fades its actor by the room's clock. A replaced movement doesn't call its `onEnd`. */
export class ActorMoveComp extends ActorComponent {
  private readonly propData: Partial<Record<PropName, PropTween>> = {};
  private readonly easeArray: PropTween[] = [];

  get isMoving(): boolean {
    return this.easeArray.length > 0;
  }

  /** Stops all other movements. Ends at once if the actor is already there. */
  moveTo(x: number, y: number, duration: number, onEnd?: MoveHandler, onStep?: MoveHandler, ease?: EaseFunction): void {
    const { actor } = this;
    this.stopTweens();
    const isAcross = x !== actor.x;
    if (isAcross) this.moveProp('x', x, duration, onEnd, onStep, ease);
    if (y !== actor.y) this.moveProp('y', y, duration, isAcross ? null : onEnd, isAcross ? null : onStep, ease);
    if (!this.isMoving) onEnd?.();
  }

  /** Doesn't stop other movements. Does nothing if the actor is already there. */
  moveX(x: number, duration: number, onEnd?: MoveHandler, onStep?: MoveHandler): void {
    if (x !== this.actor.x) this.moveProp('x', x, duration, onEnd, onStep);
  }

  moveY(y: number, duration: number, onEnd?: MoveHandler, onStep?: MoveHandler): void {
    if (y !== this.actor.y) this.moveProp('y', y, duration, onEnd, onStep);
  }

  hiden(duration = FADE_MS, onEnd?: MoveHandler, onStep?: MoveHandler): void {
    this.stopTweens();
    this.moveProp('alpha', 0, duration, onEnd, onStep);
  }

  show(duration = FADE_MS, onEnd?: MoveHandler, onStep?: MoveHandler): void {
    this.stopTweens();
    if (duration > 0) this.moveProp('alpha', 1, duration, onEnd, onStep);
    else this.actor.alpha = 1;
  }

  /** Rotates in the shorter direction. */
  moveSmallRotation(angle: number, duration: number, onEnd?: MoveHandler, onStep?: MoveHandler): void {
    const turn = angle - this.actor.angle;
    if (Math.abs(turn) > 180) this.actor.angle += Math.sign(turn) * 360;
    this.moveProp('angle', angle, duration, onEnd, onStep);
  }

  moveProp(
    propName: PropName,
    target: number,
    duration: number,
    onEnd: MoveHandler = null,
    onStep: MoveHandler = null,
    ease: EaseFunction = Ease.linearNone,
  ): void {
    this.propData[propName] ??= new PropTween(propName);
    const tween = this.propData[propName];
    tween.start = this.actor[propName];
    tween.length = target - tween.start;
    tween.currentTime = 0;
    tween.duration = duration;
    tween.ease = ease;
    tween.callback = onEnd;
    tween.moveCallback = onStep;
    if (!this.easeArray.includes(tween)) this.easeArray.push(tween);
    this.timer.frameLoop(1, this, this.step);
  }

  setPos(x: number, y: number): void {
    this.stopTweens();
    this.actor.pos(x, y);
  }

  /** Stops the actor where it is. */
  clear(): void {
    this.stopTweens();
    this.timer.clear(this, this.step);
  }

  protected override onClear(): void {
    this.clear();
  }

  // The loop isn't stopped until its next step, as a jump back has several records a frame, which each start here.
  private stopTweens(): void {
    for (const tween of this.easeArray) tween.callback = tween.moveCallback = null;
    this.easeArray.length = 0;
  }

  /** Updates the last one first. The handlers belong to the first, and run when the others are done. */
  private step(): void {
    if (!this.active) return;
    const { actor, easeArray } = this;
    for (let i = easeArray.length - 1; i >= 0; i--) {
      const tween = easeArray[i];
      if (!tween) continue;
      tween.currentTime += this.timer.delta;
      const { propName, currentTime, start, length, duration, callback } = tween;
      if (currentTime < duration) {
        actor[propName] = tween.ease(currentTime, start, length, duration);
        tween.moveCallback?.();
        continue;
      }
      actor[propName] = start + length;
      easeArray.splice(i, 1);
      tween.callback = tween.moveCallback = null;
      callback?.();
    }
    if (!this.isMoving) this.timer.clear(this, this.step);
  }
}
