import type { BuffHandlers } from '../buffHandlers';

/** Buffs that change attributes. */
export const attrBuffs: BuffHandlers = {};
