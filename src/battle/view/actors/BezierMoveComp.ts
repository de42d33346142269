import type { Point } from '#engine/scene/Node';
import { BattleMath, type BulletPath } from '../base/BattleMath';
import { ActorMoveComp, type MoveHandler } from './ActorMoveComp';

/** The data of an effect that its flight needs. */
interface Flight {
  readonly bullet?: BulletPath | null;
  /** Distance between the fire point and the start of the bullet. */
  readonly width: number;
}

/** Added to the distance for the duration of each flight, so that short ones are visible. */
const EXTRA_DISTANCE = 66;
const PIECES_PER_UNIT = 12 / 750;

/** Moves its actor straight or along a curve, and turns it in the direction of flight. */
export class BezierMoveComp extends ActorMoveComp {
  private points: readonly Point[] = [];
  private elapsedMs = 0;
  private pieceMs = 0;
  private onPathEnd: MoveHandler = null;
  private onPathStep: MoveHandler = null;

  /** In milliseconds. */
  static flightTime(distance: number, bullet: BulletPath): number {
    return (distance + EXTRA_DISTANCE) / bullet.speed;
  }

  /** Ends at once if one of the points is missing. */
  fire(from: Point | null, to: Point | null, effect: Flight, onEnd?: MoveHandler, onStep?: MoveHandler): void {
    const { bullet, width } = effect;
    if (!from || !to || !bullet) {
      onEnd?.();
      return;
    }
    const distance = BattleMath.calcDistance(from.x, from.y, to.x, to.y);
    const duration = BezierMoveComp.flightTime(distance, bullet);
    this.actor.scaleX = Math.abs(this.actor.scaleX) * (to.x < from.x ? -1 : 1);
    const control = BattleMath.getCtrlPos(from.x, from.y, to.x, to.y, bullet);
    if (control) {
      const points = BattleMath.getBezierPoints([from, control, to], Math.ceil(distance * PIECES_PER_UNIT));
      this.curveMove(points, duration, width, onStep, onEnd);
      return;
    }
    this.placeOn(from, to, distance > 0 ? width / distance : 0);
    this.moveTo(to.x, to.y, duration, onEnd, onStep);
  }

  /** Moves along the points, with the same time for each section. Starts `width` ahead of the first point. */
  curveMove(
    points: readonly Point[],
    duration: number,
    width: number,
    onStep?: MoveHandler,
    onEnd?: MoveHandler,
  ): void {
    this.clear();
    this.points = points;
    this.pieceMs = duration / Math.max(1, points.length - 1);
    this.elapsedMs = piecesWithin(points, width) * this.pieceMs;
    this.onPathStep = onStep ?? null;
    this.onPathEnd = onEnd ?? null;
    this.placeOnPath();
    this.timer.frameLoop(1, this, this.followPath);
  }

  override clear(): void {
    super.clear();
    this.timer.clear(this, this.followPath);
    this.points = [];
    this.onPathEnd = this.onPathStep = null;
  }

  private followPath(): void {
    if (!this.active) return;
    this.elapsedMs += this.timer.delta;
    if (this.placeOnPath()) {
      this.onPathStep?.();
      return;
    }
    const { onPathEnd } = this;
    this.clear();
    onPathEnd?.();
  }

  /** False at the end of the path. */
  private placeOnPath(): boolean {
    const progress = this.elapsedMs / this.pieceMs;
    const from = this.points[Math.floor(progress)];
    const to = this.points[Math.floor(progress) + 1];
    const last = this.points.at(-1);
    if (from && to) this.placeOn(from, to, progress % 1);
    else if (last) this.actor.pos(last.x, last.y);
    return to !== undefined;
  }

  private placeOn(from: Point, to: Point, share: number): void {
    this.actor.angle = BattleMath.calcAngle(from.x, from.y, to.x, to.y);
    this.actor.pos(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
  }
}

/** The number of path sections within this length from the start, with a fraction for the last one. */
function piecesWithin(points: readonly Point[], length: number): number {
  let left = length;
  for (const [index, from] of points.entries()) {
    const to = points[index + 1];
    const piece = to ? BattleMath.calcDistance(from.x, from.y, to.x, to.y) : Number.POSITIVE_INFINITY;
    if (piece > left) return index + left / piece;
    left -= piece;
  }
  return 0;
}
