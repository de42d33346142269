import { SHPlainDamageEffect } from '../SHPlainDamageEffect';
import type { SkillEffects } from '../SHSkillEffect';
import { SHCriticalDamageEffect } from './SHCriticalDamageEffect';
import { SHDamageToHpEffect } from './SHDamageToHpEffect';
import { SHDartsMustDamageEffect } from './SHDartsMustDamageEffect';
import { SHElementDamageEffect } from './SHElementDamageEffect';
import { SHFormulaDamageEffect } from './SHFormulaDamageEffect';
import { SHHpPerBuffDamageEffect } from './SHHpPerBuffDamageEffect';
import { SHHpToAttackEffect } from './SHHpToAttackEffect';
import { SHMagicPhysicalEffect } from './SHMagicPhysicalEffect';
import { SHMultiDamageTagEffect } from './SHMultiDamageTagEffect';
import { SHQiShangQuanEffect } from './SHQiShangQuanEffect';
import { SHRealDamageEffect } from './SHRealDamageEffect';
import { SHRealShieldDamageEffect } from './SHRealShieldDamageEffect';
import { SHSmallFishDamageEffect } from './SHSmallFishDamageEffect';
import { SHSplashDamageEffect } from './SHSplashDamageEffect';
import { SHTargetAttackDamageEffect } from './SHTargetAttackDamageEffect';
import { SHWanJianEffect } from './SHWanJianEffect';
import { SHXiangLongEffect } from './SHXiangLongEffect';

/** Skill effects that deal damage. */
export const damageEffects: SkillEffects = {
  DAMAGE: SHPlainDamageEffect,
  DAMAGE_SPLASH: SHSplashDamageEffect,
  MAGIC_AND_PHYSICAL: SHMagicPhysicalEffect,
  DARTS_DAMAGE: SHElementDamageEffect,
  DARTS_MUST_DAMAGE: SHDartsMustDamageEffect,
  REAL_DAMAGE: SHRealDamageEffect,
  REAL_DAMAGE_NOT_IGNORE_SHIELD: SHRealShieldDamageEffect,
  QI_SHANG_QUAN: SHQiShangQuanEffect,
  FORMULA_DAMAGE: SHFormulaDamageEffect,
  DAMAGE_TARGET_ATTACK: SHTargetAttackDamageEffect,
  WAN_JIAN: SHWanJianEffect,
  XIANG_LONG: SHXiangLongEffect,
  MULTI_DAMAGE_AND_IMPROVE_BUFF_TAG: SHMultiDamageTagEffect,
  CRITICAL_DAMAGE: SHCriticalDamageEffect,
  DAMAGE_AND_2_HP: SHDamageToHpEffect,
  DAMAGE_AND_HP_2_ATTACK: SHHpToAttackEffect,
  DAMAGE_HP_PER_BUFF: SHHpPerBuffDamageEffect,
  SMALL_FISH: SHSmallFishDamageEffect,
};
