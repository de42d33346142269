import type { Node, Point } from '#engine/scene/Node';
import { FlyEffectIcon } from './FlyEffectIcon';
import { FlyPlanDefault } from './FlyPlanDefault';
import { FlyPlanHang } from './FlyPlanHang';
import { type FlyPlan, type FlyPlanRecord, type FlyTarget, type FlyTargetAnimation, FlyTargetType } from './flyTypes';

/** The places and animations that flights use. Views set them each time they are shown. */
export const flyRegistry = {
  targets: new Map<FlyTarget, FlyTargetAnimation | undefined>(),
  plans: new Map<FlyPlan, FlyPlanRecord>([
    ['DEFAULT', [FlyEffectIcon, FlyPlanDefault]],
    ['HANG', [FlyEffectIcon, FlyPlanHang]],
  ]),
  /** Measured from the middle of the container. */
  places: new Map<FlyTarget, Point>(),
  /** Parent of the icons that the idle battle drops. It belongs to the main scene, so that every window covers them. */
  idleFlightBox: null as Node | null,
};

export function placeOf(target: FlyTarget): Point {
  return flyRegistry.places.get(target) ?? flyRegistry.places.get(FlyTargetType.DEFAULT) ?? { x: 0, y: 0 };
}
