import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that deal damage beside the hit. */
export const extraHitEffects: PassiveExecutors = {};
