import type { BuffHandlers } from '../buffHandlers';

/** Buffs that revive, dispel, refuse other buffs or change skills. */
export const specialBuffs: BuffHandlers = {};
