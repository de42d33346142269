// Offered to servers, data and hosts: nothing in the game calls it.

import { boxMeetsBox, boxMeetsSphere, sphereMeetsSphere } from './boxTests';
import { polygonMeetsCircle, polygonMeetsPolygon } from './planeTests';
import { type BoxShape, type PolygonShape, ShapeKind, type SphereShape } from './shapes';

// biome-ignore lint/suspicious/noExplicitAny: the key says which kinds the test takes
type PairTest = (first: any, second: any) => boolean;

const { Box, Sphere, Polygon } = ShapeKind;

/**
 * Whether two shapes meet, by the bits of both kinds. The first shape is of the kind that comes first in
 * the order box, sphere, polygon. Made for pairs whose bounds are known to overlap.
 */
export const ShapePairTests: Readonly<Record<number, PairTest>> = {
  [Box]: boxMeetsBox,
  [Box | Sphere]: boxMeetsSphere,
  [Box | Polygon]: (box: BoxShape, polygon: PolygonShape) => polygonMeetsPolygon(box.getPoints(), polygon.getPoints()),
  [Sphere]: sphereMeetsSphere,
  [Sphere | Polygon]: (sphere: SphereShape, polygon: PolygonShape) =>
    polygonMeetsCircle(polygon.getPoints(), sphere.getCenter(), sphere.getRaidus()),
  [Polygon]: (first: PolygonShape, second: PolygonShape) => polygonMeetsPolygon(first.getPoints(), second.getPoints()),
};
