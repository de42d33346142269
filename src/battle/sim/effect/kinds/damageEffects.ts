import { SHPlainDamageEffect } from '../SHPlainDamageEffect';
import type { SkillEffects } from '../SHSkillEffect';

/** Skill effects that deal damage. */
export const damageEffects: SkillEffects = {
  DAMAGE: SHPlainDamageEffect,
};
