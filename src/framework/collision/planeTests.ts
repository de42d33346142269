// Offered to servers, data and hosts: nothing in the game calls it.

import { clamp } from '../core/numbers';
import type { PlanePoint } from './shapes';

type Points = readonly PlanePoint[];

/** Whether an edge of one crosses an edge of the other, or one lies in the other. */
export function polygonMeetsPolygon(first: Points, second: Points): boolean {
  for (const [a, b] of edgesOf(first)) {
    for (const [c, d] of edgesOf(second)) if (crosses(a, b, c, d)) return true;
  }
  const [cornerOfFirst] = first;
  const [cornerOfSecond] = second;
  return (!!cornerOfFirst && contains(second, cornerOfFirst)) || (!!cornerOfSecond && contains(first, cornerOfSecond));
}

export function polygonMeetsCircle(polygon: Points, center: PlanePoint, radius: number): boolean {
  if (contains(polygon, center)) return true;
  for (const [a, b] of edgesOf(polygon)) if (distanceToEdge(center, a, b) <= radius) return true;
  return false;
}

function* edgesOf(points: Points): Iterable<[PlanePoint, PlanePoint]> {
  for (let i = 0; i < points.length; i++) {
    yield [points[i], points[(i + 1) % points.length]];
  }
}

/** Positive when `c` lies to the left of the line from `a` to `b`. */
function side(a: PlanePoint, b: PlanePoint, c: PlanePoint): number {
  return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
}

function crosses(a: PlanePoint, b: PlanePoint, c: PlanePoint, d: PlanePoint): boolean {
  // Edges on one line meet only where their spans do.
  const apart =
    Math.max(a.x, b.x) < Math.min(c.x, d.x) ||
    Math.max(c.x, d.x) < Math.min(a.x, b.x) ||
    Math.max(a.y, b.y) < Math.min(c.y, d.y) ||
    Math.max(c.y, d.y) < Math.min(a.y, b.y);
  return !apart && side(a, b, c) * side(a, b, d) <= 0 && side(c, d, a) * side(c, d, b) <= 0;
}

function contains(polygon: Points, point: PlanePoint): boolean {
  let isInside = false;
  for (const [a, b] of edgesOf(polygon)) {
    if (a.y > point.y === b.y > point.y) continue;
    if (point.x < a.x + ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y)) isInside = !isInside;
  }
  return isInside;
}

function distanceToEdge(point: PlanePoint, a: PlanePoint, b: PlanePoint): number {
  const x = b.x - a.x;
  const y = b.y - a.y;
  const length = x * x + y * y;
  const share = length === 0 ? 0 : clamp(((point.x - a.x) * x + (point.y - a.y) * y) / length, 0, 1);
  return Math.hypot(point.x - a.x - share * x, point.y - a.y - share * y);
}
