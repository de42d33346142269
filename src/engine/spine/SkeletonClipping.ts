type Polygon = number[];

/** Clips triangles to a shape. A concave shape is first divided into convex ones. */
export class SkeletonClipping {
  isActive = false;
  /** The rest of the last mesh: x and y, texture coordinates, and corners of triangles. */
  readonly positions: number[] = [];
  readonly uvs: number[] = [];
  readonly indices: number[] = [];
  private pieces: Polygon[] = [];

  /** `outline` has x and y in turn. */
  start(outline: ArrayLike<number>, pointCount: number): void {
    const polygon = Array.from({ length: pointCount * 2 }, (_, i) => outline[i]);
    this.pieces = convexPieces(areaOf(polygon) < 0 ? reversed(polygon) : polygon);
    this.isActive = this.pieces.length > 0;
  }

  end(): void {
    this.isActive = false;
  }

  clip(positions: ArrayLike<number>, uvs: ArrayLike<number>, indices: ArrayLike<number>): void {
    this.positions.length = this.uvs.length = this.indices.length = 0;
    for (let i = 0; i < indices.length; i += 3) {
      // Each corner has x, y, u and v, so that texture coordinates are clipped, too.
      const triangle: number[] = [];
      for (let corner = i; corner < i + 3; corner++) {
        const at = indices[corner] * 2;
        triangle.push(positions[at], positions[at + 1], uvs[at], uvs[at + 1]);
      }
      for (const piece of this.pieces) this.keep(cutTo(piece, triangle));
    }
  }

  private keep(corners: number[]): void {
    const first = this.positions.length / 2;
    for (let at = 0; at < corners.length; at += 4) {
      this.positions.push(corners[at], corners[at + 1]);
      this.uvs.push(corners[at + 2], corners[at + 3]);
    }
    for (let i = 2; i < corners.length / 4; i++) this.indices.push(first, first + i - 1, first + i);
  }
}

/** The part of a polygon inside of a convex shape that runs counter-clockwise. Its corners have x, y, u and v. */
function cutTo(piece: Polygon, corners: number[]): number[] {
  let rest = corners;
  for (let edge = 0; edge < piece.length && rest.length > 0; edge += 2) {
    const [x, y] = [piece[edge], piece[edge + 1]];
    const dx = piece[(edge + 2) % piece.length] - x;
    const dy = piece[(edge + 3) % piece.length] - y;
    const kept: number[] = [];
    for (let at = 0; at < rest.length; at += 4) {
      const next = (at + 4) % rest.length;
      const side = dx * (rest[at + 1] - y) - dy * (rest[at] - x);
      const nextSide = dx * (rest[next + 1] - y) - dy * (rest[next] - x);
      if (side >= 0) kept.push(...rest.slice(at, at + 4));
      if (side * nextSide >= 0) continue;
      const share = side / (side - nextSide);
      for (let i = 0; i < 4; i++) {
        kept.push(rest[at + i] + (rest[next + i] - rest[at + i]) * share);
      }
    }
    rest = kept;
  }
  return rest;
}

/** Cuts off convex corners until the rest is convex. */
function convexPieces(polygon: Polygon): Polygon[] {
  const pieces: Polygon[] = [];
  const rest = [...polygon];
  while (rest.length > 6 && !isConvex(rest)) {
    const ear = findEar(rest);
    // An outline that crosses itself may have no such corner.
    if (ear < 0) return pieces;
    pieces.push(cornersAt(rest, ear));
    rest.splice(ear, 2);
  }
  if (rest.length >= 6) pieces.push(rest);
  return pieces;
}

function findEar(polygon: Polygon): number {
  for (let at = 0; at < polygon.length; at += 2) {
    const ear = cornersAt(polygon, at);
    if (areaOf(ear) <= 0) continue;
    let isFree = true;
    for (let i = 0; i < polygon.length && isFree; i += 2) {
      const [x, y] = [polygon[i], polygon[i + 1]];
      const isCorner = ear.some((value, k) => k % 2 === 0 && value === x && ear[k + 1] === y);
      isFree = isCorner || !isInside(ear, x, y);
    }
    if (isFree) return at;
  }
  return -1;
}

/** The corner at this index, with its two neighbours. */
function cornersAt(polygon: Polygon, at: number): Polygon {
  const corner = (index: number) => {
    const from = (index + polygon.length) % polygon.length;
    return polygon.slice(from, from + 2);
  };
  return [...corner(at - 2), ...corner(at), ...corner(at + 2)];
}

function isConvex(polygon: Polygon): boolean {
  for (let at = 0; at < polygon.length; at += 2) if (areaOf(cornersAt(polygon, at)) < 0) return false;
  return true;
}

function isInside(triangle: Polygon, x: number, y: number): boolean {
  for (let at = 0; at < 6; at += 2) {
    const side = [...triangle.slice(at, at + 2), ...triangle.slice((at + 2) % 6, ((at + 2) % 6) + 2), x, y];
    if (areaOf(side) < 0) return false;
  }
  return true;
}

/** Positive if the corners run counter-clockwise. */
function areaOf(polygon: Polygon): number {
  let sum = 0;
  for (let at = 0; at < polygon.length; at += 2) {
    const next = (at + 2) % polygon.length;
    sum += polygon[at] * polygon[next + 1] - polygon[next] * polygon[at + 1];
  }
  return sum / 2;
}

function reversed(polygon: Polygon): Polygon {
  const result: Polygon = [];
  for (let at = polygon.length - 2; at >= 0; at -= 2) result.push(polygon[at], polygon[at + 1]);
  return result;
}
