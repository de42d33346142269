import { type NameOf, names } from '../../sim/data/names';

/** Why an effect plays: by its id, in one of the three phases of a skill, or as something that is worn. */
export const EffectCategory = names('NORMAL', 'SING', 'RELEASE', 'EFFECT', 'BUFF', 'PASSIVE');
export type EffectCategory = NameOf<typeof EffectCategory>;
