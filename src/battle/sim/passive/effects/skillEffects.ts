import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects on skills, cooldowns and dodging. */
export const skillEffects: PassiveExecutors = {};
