import { LeafRegistry } from '../core/LeafRegistry';
import type { SHBuffEffect } from './SHBuffEffect';
import type { SHBuffEffectType } from './SHBuffEffectType';

/** One handler for each kind of buff, shared by all units and battles. */
export const buffHandlers = new LeafRegistry<SHBuffEffect>('buff handler');

/** A table of handlers by the kind that the table of buffs writes. */
// biome-ignore lint/suspicious/noExplicitAny: each handler has its own content and working value
export type BuffHandlers = Partial<Record<SHBuffEffectType, SHBuffEffect<any, any>>>;
