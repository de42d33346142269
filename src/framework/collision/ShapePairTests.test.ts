import { expect, test } from 'vitest';
import { ShapePairTests } from './ShapePairTests';
import { type BoxShape, type PolygonShape, ShapeKind, type SphereShape } from './shapes';

const { Box, Sphere, Polygon } = ShapeKind;

/** A cube of half size 1, turned about the z axis. */
function box(x: number, degrees = 0): BoxShape {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  const corner = (u: number, v: number) => ({ x: x + u * cos - v * sin, y: u * sin + v * cos });
  return {
    isIdentity: degrees === 0,
    getCenter: () => ({ x, y: 0, z: 0 }),
    getHalfSize: () => ({ x: 1, y: 1, z: 1 }),
    getRotMat3: () => ({ m00: cos, m01: sin, m02: 0, m03: -sin, m04: cos, m05: 0, m06: 0, m07: 0, m08: 1 }),
    getPoints: () => [corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1)],
  };
}

const sphere = (x: number): SphereShape => ({ getCenter: () => ({ x, y: 0, z: 0 }), getRaidus: () => 1 });
const polygon = (x: number, size = 1): PolygonShape => ({
  getPoints: () => [
    { x, y: -size },
    { x: x + size, y: 0 },
    { x, y: size },
    { x: x - size, y: 0 },
  ],
});

test.each([
  ['two unturned boxes, whose bounds the caller knows', Box, box(0), box(50), true],
  ['a turned box whose corner reaches the other', Box, box(0), box(2.4, 45), true],
  ['a turned box whose corner does not', Box, box(0), box(2.42, 45), false],
  ['two turned boxes with a gap', Box, box(0, 90), box(2.1, 90), false],
  ['a box and a sphere that touch', Box | Sphere, box(0), sphere(2), true],
  ['a sphere before the corner of a box', Box | Sphere, box(0, 45), sphere(2.5), false],
  ['a box and a polygon that cross', Box | Polygon, box(0), polygon(1.5), true],
  ['a polygon inside a box', Box | Polygon, box(0), polygon(0, 0.1), true],
  ['spheres that touch', Sphere, sphere(0), sphere(2), true],
  ['spheres with a gap', Sphere, sphere(0), sphere(2.1), false],
  ['a sphere that reaches an edge', Sphere | Polygon, sphere(1.7), polygon(0), true],
  ['a sphere beyond a polygon', Sphere | Polygon, sphere(2.1), polygon(0), false],
  ['polygons apart', Polygon, polygon(0), polygon(2.1), false],
])('%s', (_, pair, first, second, expected) => {
  expect(ShapePairTests[pair]?.(first, second)).toBe(expected);
});
