import { type NameOf, names } from '../data/names';

/** What a unit is doing. */
export const SHActionState = names('IDLE', 'MOVE', 'SING', 'RELEASE', 'BE_HIT', 'PARTNER_HIT', 'DODGE', 'DODGE_ATTACK');
export type SHActionState = NameOf<typeof SHActionState>;
