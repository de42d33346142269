// Offered to servers, data and hosts: nothing in the game calls it.

import type { BoxShape, RotationMatrix, SphereShape, Vector3 } from './shapes';

type Triple = readonly [number, number, number];

const triple = ({ x, y, z }: Vector3): Triple => [x, y, z];

function axesOf(m: RotationMatrix): readonly [Triple, Triple, Triple] {
  return [
    [m.m00, m.m01, m.m02],
    [m.m03, m.m04, m.m05],
    [m.m06, m.m07, m.m08],
  ];
}

function dot(a: Triple, b: Triple): number {
  return a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
}

function offset(from: Vector3, to: Vector3): Triple {
  return [to.x - from.x, to.y - from.y, to.z - from.z];
}

/**
 * Whether two boxes meet; touching counts. Boxes that are both unturned meet by what the caller has
 * checked already, their bounds. For others one of fifteen axes separates them, or none does.
 */
export function boxMeetsBox(first: BoxShape, second: BoxShape): boolean {
  if (first.isIdentity && second.isIdentity) return true;
  const a = triple(first.getHalfSize());
  const b = triple(second.getHalfSize());
  const axesA = axesOf(first.getRotMat3());
  const axesB = axesOf(second.getRotMat3());
  const c = axesA.map((axis) => axesB.map((other) => dot(axis, other)));
  // Slightly enlarged, as the cross product of parallel axes is no axis, and rounding would let it separate the boxes.
  const abs = c.map((row) => row.map((value) => Math.abs(value) + Number.EPSILON));
  const way = offset(first.getCenter(), second.getCenter());
  const t = axesA.map((axis) => dot(way, axis));
  const at = (matrix: number[][], i: number, j: number) => matrix[i % 3][j % 3];
  const of = (values: readonly number[], i: number) => values[i % 3];
  const sum = (value: (k: number) => number) => value(0) + value(1) + value(2);

  for (let i = 0; i < 3; i++) {
    if (Math.abs(of(t, i)) > of(a, i) + sum((j) => of(b, j) * at(abs, i, j))) return false;
  }
  for (let j = 0; j < 3; j++) {
    if (Math.abs(sum((i) => of(t, i) * at(c, i, j))) > sum((i) => of(a, i) * at(abs, i, j)) + of(b, j)) return false;
  }
  for (let i = 0; i < 3; i++) {
    for (let j = 0; j < 3; j++) {
      const distance = Math.abs(of(t, i + 2) * at(c, i + 1, j) - of(t, i + 1) * at(c, i + 2, j));
      const reachA = of(a, i + 1) * at(abs, i + 2, j) + of(a, i + 2) * at(abs, i + 1, j);
      const reachB = of(b, j + 1) * at(abs, i, j + 2) + of(b, j + 2) * at(abs, i, j + 1);
      if (distance > reachA + reachB) return false;
    }
  }
  return true;
}

/** Whether the point of the box that is nearest to the sphere's centre lies within its radius. */
export function boxMeetsSphere(box: BoxShape, sphere: SphereShape): boolean {
  const way = offset(box.getCenter(), sphere.getCenter());
  const half = triple(box.getHalfSize());
  let distance = 0;
  axesOf(box.getRotMat3()).forEach((axis, i) => {
    distance += Math.max(0, Math.abs(dot(way, axis)) - half[i]) ** 2;
  });
  return distance <= sphere.getRaidus() ** 2;
}

export function sphereMeetsSphere(first: SphereShape, second: SphereShape): boolean {
  const way = offset(first.getCenter(), second.getCenter());
  return dot(way, way) <= (first.getRaidus() + second.getRaidus()) ** 2;
}
