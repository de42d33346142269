import { type NameOf, names } from '../../sim/data/names';

/** The ways of showing a skill. `EffectShowConfigLO` uses these names. */
export const SkillShowType = names('Empty', 'NORMAL', 'DARTS', 'PARTNER', 'NeiGong', 'QingGong', 'PET', 'PASSIVE');
export type SkillShowType = NameOf<typeof SkillShowType>;
