import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that raise and lower attributes. */
export const attrEffects: PassiveExecutors = {};
