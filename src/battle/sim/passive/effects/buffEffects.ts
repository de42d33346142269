import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that add, remove and move buffs. */
export const buffEffects: PassiveExecutors = {};
