import { type NameOf, names } from '../../sim/data/names';

/** The ways in which a skill is shown; `EffectShowConfigLO` names them too. */
export const SkillShowType = names('Empty', 'NORMAL', 'DARTS', 'PARTNER', 'NeiGong', 'QingGong', 'PET', 'PASSIVE');
export type SkillShowType = NameOf<typeof SkillShowType>;
