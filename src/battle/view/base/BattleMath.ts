import type { Point } from '#engine/scene/Node';
import { Point2D } from '../../sim/data/Point2D';
import { BulletPathType } from '../../sim/data/SkillEditorConfig';

/** The part of a bullet's data that decides its flight. */
export interface BulletPath {
  type: BulletPathType;
  /** The control point of a curve, in shares of the horizontal distance. */
  ctrl?: readonly number[] | null;
  /** Units a millisecond. */
  speed: number;
}

interface Target extends Point {
  readonly isDie: boolean;
  hitPos(): Point;
}

const EDGE_RADIUS = 30;
const WAN = 1e4;
const YI = 1e8;
const shared = new Point2D();

/** Calculations of positions on the battlefield, and the text of damage numbers. */
export class BattleMath {
  /** The position of an effect for all these units. Null if none is alive. By default the point is reused. */
  static getMidPoint(actors: readonly Target[] | null | undefined, newPoint = false): Point2D | null {
    const result = newPoint ? new Point2D() : shared;
    if (actors?.length === 1 && actors[0]) return result.setTo(actors[0].x, actors[0].y);
    const living = actors?.filter((actor) => !actor.isDie) ?? [];
    if (living.length === 0) return null;
    const { left, right, bottom, top } = boundsOf(living.map((actor) => ({ ...actor.hitPos() })));
    // Below the lowest unit, so that the effect is at the group's feet.
    return result.setTo((left + right) / 2, bottom - (top - bottom) / 2);
  }

  /** The middle of the nearer side of the rectangle around the points. */
  static getNearestPoint(point: Point, points: readonly Point[] | null | undefined): Point2D | null {
    if (!points?.length) return null;
    const { left, right, bottom, top } = boundsOf(points);
    return new Point2D(Math.abs(left - point.x) < Math.abs(right - point.x) ? left : right, (bottom + top) / 2);
  }

  /** The slope in degrees from -90 to 90, as pictures that fly left are mirrored instead of rotated. */
  static calcAngle(x1: number, y1: number, x2: number, y2: number): number {
    return y1 === y2 ? 0 : (Math.atan((y2 - y1) / (x2 - x1)) * 180) / Math.PI;
  }

  static calcDistance(x1: number, y1: number, x2: number, y2: number): number {
    return Math.hypot(x2 - x1, y2 - y1);
  }

  /** The control point of a curve. Null for a straight flight. */
  static getCtrlPos(x1: number, y1: number, x2: number, y2: number, { type, ctrl }: BulletPath): Point | null {
    if (type === BulletPathType.StraightLine) return null;
    const along = (x2 - x1) * (ctrl?.[0] ?? 0);
    const down = Math.abs(x2 - x1) * (ctrl?.[1] ?? 0);
    const isXFromStart = type === BulletPathType.XYStart || type === BulletPathType.XStart_YEnd;
    const isYFromStart = type === BulletPathType.XYStart || type === BulletPathType.XEnd_YStart;
    return { x: isXFromStart ? x1 + along : x2 - along, y: (isYFromStart ? y1 : y2) - down };
  }

  /** One coordinate of a curve with one control point, at the share `t` of its length. */
  static bezier(start: number, control: number, end: number, t: number): number {
    return (1 - t) * (1 - t) * start + 2 * t * (1 - t) * control + t * t * end;
  }

  /** Divides the curve into `count` straight sections, and returns their end points. */
  static getBezierPoints([start, control, end]: readonly [Point, Point, Point], count: number): Point[] {
    const pieces = Math.max(1, count);
    return Array.from({ length: pieces + 1 }, (_, i) => ({
      x: BattleMath.bezier(start.x, control.x, end.x, i / pieces),
      y: BattleMath.bezier(start.y, control.y, end.y, i / pieces),
    }));
  }

  /** Evenly distributed points on a circle. */
  static calcEdgePoints(count = 5): Point2D[] {
    return Array.from({ length: count }, (_, i) => {
      const angle = (2 * Math.PI * i) / count;
      return new Point2D(Math.floor(EDGE_RADIUS * Math.cos(angle)), Math.floor(EDGE_RADIUS * Math.sin(angle)));
    });
  }

  /** Formats numbers as 9999, 1.23w, 12.3w, 123w or 1.23e, always rounded down. */
  static popnumber(value: number): string {
    const whole = Math.floor(value);
    if (whole < WAN) return `${whole}`;
    const unit = whole < YI ? WAN : YI;
    const decimals = Math.max(0, 3 - `${Math.floor(whole / unit)}`.length);
    const cut = Math.floor(whole / (unit / 10 ** decimals)) / 10 ** decimals;
    return `${Number.isInteger(cut) ? cut : cut.toFixed(decimals)}${unit === WAN ? 'w' : 'e'}`;
  }
}

function boundsOf(points: readonly Point[]) {
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
}
