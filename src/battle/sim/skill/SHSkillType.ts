import { type NameOf, names } from '../data/names';

/** The types in a skill's row. An empty text means an ordinary skill. */
export const SHSkillType = names(
  /** The basic attack. */
  'NORMAL',
  /** The answer to a martial art. */
  'DEFEND',
  'PASSIVE',
);
export type SHSkillType = NameOf<typeof SHSkillType>;
