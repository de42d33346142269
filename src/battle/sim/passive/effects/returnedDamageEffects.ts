import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that turn damage back, or hurt whoever has the passive. */
export const returnedDamageEffects: PassiveExecutors = {};
