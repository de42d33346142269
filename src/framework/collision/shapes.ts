// Offered to servers, data and hosts: nothing in the game calls it.

/** Kinds of collision shapes. The bits of two kinds together name their pair. */
export const ShapeKind = { Box: 1, Sphere: 2, Polygon: 4 } as const;

export interface Vector3 {
  x: number;
  y: number;
  z: number;
}

export type PlanePoint = Pick<Vector3, 'x' | 'y'>;

/** Each row is one axis of the box, in world coordinates. */
export interface RotationMatrix {
  m00: number;
  m01: number;
  m02: number;
  m03: number;
  m04: number;
  m05: number;
  m06: number;
  m07: number;
  m08: number;
}

export interface BoxShape {
  /** True when the box isn't turned. */
  readonly isIdentity: boolean;
  getCenter(): Vector3;
  getHalfSize(): Vector3;
  getRotMat3(): RotationMatrix;
  /** Its corners in the plane. */
  getPoints(): readonly PlanePoint[];
}

export interface SphereShape {
  getCenter(): Vector3;
  /** The radius. The odd spelling is that of all shapes in the game. */
  getRaidus(): number;
}

export interface PolygonShape {
  /** Its corners in the plane, in order. */
  getPoints(): readonly PlanePoint[];
}
