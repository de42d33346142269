import type { SkillEffects } from '../SHSkillEffect';

/** Skill effects that change attributes or bring buffs. */
export const attrEffects: SkillEffects = {};
