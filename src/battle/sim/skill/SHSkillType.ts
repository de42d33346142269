import { type NameOf, names } from '../data/names';

/** What a skill's row may say; an empty text is an ordinary skill. */
export const SHSkillType = names(
  /** The basic attack. */
  'NORMAL',
  /** A reply to a martial art. */
  'DEFEND',
  'PASSIVE',
);
export type SHSkillType = NameOf<typeof SHSkillType>;
