import type { InitEffects } from '../SHInitHelper';

/** What start effects do. */
export const startEffects: InitEffects = {};
