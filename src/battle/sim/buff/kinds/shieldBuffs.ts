import type { BuffHandlers } from '../buffHandlers';

/** Buffs that take hits for their unit. */
export const shieldBuffs: BuffHandlers = {};
