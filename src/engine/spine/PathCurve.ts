import type { PathAttachment } from './SkeletonParts';

const STEPS = 16;

/** A point of a line, and the direction in which the line runs there, in radians. */
export interface PathPoint {
  x: number;
  y: number;
  angle: number;
}

/** A curved line as short straight pieces, so that points can be found by their distance along it. */
export class PathCurve {
  private readonly points: number[] = [];
  /** How far each point lies from the first one. */
  private readonly distances: number[] = [];
  private readonly isClosed: boolean;

  /** `places` are three points for each joint of the line: the handle before it, the joint, the handle behind it. */
  constructor({ isClosed, points }: PathAttachment, places: ArrayLike<number>) {
    this.isClosed = isClosed;
    const joints = points.count / 3;
    const at = (index: number) => places[index % (points.count * 2)];
    this.add(at(2), at(3));
    for (let joint = 0; joint < (isClosed ? joints : joints - 1); joint++) {
      const from = joint * 6 + 2;
      for (let step = 1; step <= STEPS; step++) {
        const t = step / STEPS;
        const r = 1 - t;
        const mix = (axis: number) =>
          r * r * r * at(from + axis) +
          3 * r * r * t * at(from + 2 + axis) +
          3 * r * t * t * at(from + 4 + axis) +
          t * t * t * at(from + 6 + axis);
        this.add(mix(0), mix(1));
      }
    }
  }

  get length(): number {
    return this.distances.at(-1) ?? 0;
  }

  /** The point at a distance along the line. An open line goes on straight beyond its ends. */
  pointAt(distance: number): PathPoint {
    const { distances, points, length } = this;
    const wanted = this.isClosed && length > 0 ? ((distance % length) + length) % length : distance;
    let piece = 1;
    while (piece < distances.length - 1 && distances[piece] < wanted) piece++;
    const [x, y] = [points[piece * 2 - 2], points[piece * 2 - 1]];
    const [dx, dy] = [points[piece * 2] - x, points[piece * 2 + 1] - y];
    const from = distances[piece - 1];
    const share = (wanted - from) / (distances[piece] - from || 1);
    return { x: x + dx * share, y: y + dy * share, angle: Math.atan2(dy, dx) };
  }

  private add(x: number, y: number): void {
    const { points, distances } = this;
    const before = distances.length;
    const step = before ? Math.hypot(x - (points.at(-2) as number), y - (points.at(-1) as number)) : 0;
    points.push(x, y);
    distances.push(before ? distances[before - 1] + step : 0);
  }
}
