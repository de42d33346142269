import type { BuffHandlers } from '../buffHandlers';

/** Buffs that hurt over time. */
export const damageBuffs: BuffHandlers = {};
