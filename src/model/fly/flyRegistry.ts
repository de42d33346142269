import type { Node, Point } from '#engine/scene/Node';
import { FlyEffectIcon } from './FlyEffectIcon';
import { FlyPlanDefault } from './FlyPlanDefault';
import { FlyPlanHang } from './FlyPlanHang';
import { type FlyPlan, type FlyPlanRecord, type FlyTarget, type FlyTargetAnimation, FlyTargetType } from './flyTypes';

/** What flights know of the screen. Views enter their places each time they are shown. */
export const flyRegistry = {
  targets: new Map<FlyTarget, FlyTargetAnimation | undefined>(),
  plans: new Map<FlyPlan, FlyPlanRecord>([
    ['DEFAULT', [FlyEffectIcon, FlyPlanDefault]],
    ['HANG', [FlyEffectIcon, FlyPlanHang]],
  ]),
  /** Counted from the middle of the container. */
  places: new Map<FlyTarget, Point>(),
  /** Drops of the idle battle fly in it. It lies in the middle of the main scene, so every window covers them. */
  idleFlightBox: null as Node | null,
};

export function placeOf(target: FlyTarget): Point {
  return flyRegistry.places.get(target) ?? flyRegistry.places.get(FlyTargetType.DEFAULT) ?? { x: 0, y: 0 };
}
