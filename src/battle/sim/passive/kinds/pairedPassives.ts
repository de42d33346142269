import type { PassiveDefinitions } from '../passiveLeaves';

/** Passives that are a condition on an effect of another name. */
export const pairedPassives: PassiveDefinitions = {};
