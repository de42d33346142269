import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { WeaponType } from '#ui/role/WeaponType';
import '../../sim/data/HSkillConfig';
import { SHBattleConfig } from '../../sim/data/SHBattleConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';

const NORMAL_BY_WEAPON: Record<WeaponType, string> = {
  [WeaponType.quan]: SHBattleConfig.DEFAULT_NORMAL_KONG_SKILL_ID,
  [WeaponType.dao]: SHBattleConfig.DEFAULT_NORMAL_SKILL_ID,
  [WeaponType.jian]: SHBattleConfig.DEFAULT_NORMAL_JIAN_SKILL_ID,
  [WeaponType.gun]: SHBattleConfig.DEFAULT_NORMAL_GUN_SKILL_ID,
  [WeaponType.qiang]: SHBattleConfig.DEFAULT_NORMAL_GUN_SKILL_ID,
};

/** The normal attack for the weapon of a unit's figure. */
function normalSkillOf({ spine }: BattleActorBase): string {
  const weapon = RoleModelTable.getRoleWeapon(spine?.url ?? '') ?? spine?.weaponType;
  return NORMAL_BY_WEAPON[weapon ?? WeaponType.dao] ?? SHBattleConfig.DEFAULT_NORMAL_SKILL_ID;
}

/** The id of the skill's presentation for this unit in the skill editor. Null if the skill isn't shown. */
export function presentationOf(actor: BattleActorBase, skillId: string): string | null {
  const art = actor.data.getMaVo(skillId);
  const id = HSkillConfigLO.get(skillId)?.getSkillEffectId(art?.campId, art?.campLevel) ?? null;
  return id === SHBattleConfig.DEFAULT_NORMAL_SKILL_ID ? normalSkillOf(actor) : id;
}
