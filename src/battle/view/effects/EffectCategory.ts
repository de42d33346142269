import { type NameOf, names } from '../../sim/data/names';

/** The reason for an effect: by its id, by a phase of a skill, or by a buff or passive. */
export const EffectCategory = names('NORMAL', 'SING', 'RELEASE', 'EFFECT', 'BUFF', 'PASSIVE');
export type EffectCategory = NameOf<typeof EffectCategory>;
