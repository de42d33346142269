import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that heal, shield and revive. */
export const healingEffects: PassiveExecutors = {};
