import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that change the hit that is being reckoned. */
export const hitEffects: PassiveExecutors = {};
