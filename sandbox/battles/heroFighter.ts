import type { BattleFighterVo, BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';

/** A lineup; its first unit is the one that leads it. */
export type Fighter = BattleFighterVo & { units: [BattleUnitVo, ...BattleUnitVo[]] };

export interface Hero {
  id: string;
  name: string;
  level: number;
  role: number;
}

/** Half of what the anger skill needs, so that it comes in a short battle too. */
const FIRST_ANGER = 500;

/** The lineup of a row of `MonsterFighterLO`. */
export function monsterFighter(monsterId: number): Fighter {
  const fighter = SHMonsterFighterBuilder.ins.create(monsterId);
  const [main, ...followers] = fighter?.units ?? [];
  if (!main) throw new Error(`Sandbox: MonsterFighterLO has no row ${monsterId}`);
  return { ...fighter, units: [main, ...followers] };
}

/** A monster that bears a name of its own in battle, not that of its look. */
export function namedMonster(monsterId: number, name: string): Fighter {
  return disguised(monsterFighter(monsterId), name);
}

/** The same fighter under another name, and in the figure of the row `model` of `RoleSkinLO` if there is one. */
export function disguised(fighter: Fighter, name: string, model?: number): Fighter {
  const [main, ...followers] = fighter.units;
  const modelInfo = { ...fighter.modelInfo, name, ...(model && { roleId: 0, modelId: model }) };
  const unitModelInfo = { ...main.unitModelInfo, ...(model && { baseId: 0, model }) };
  return { ...fighter, modelInfo, units: [{ ...main, unitModelInfo }, ...followers] };
}

/** A person with the attributes of their level and the martial arts of the monster `schoolId`. */
export function heroFighter({ id, name, level, role }: Hero, schoolId: number): Fighter {
  const fighter = monsterFighter(schoolId);
  const [main] = fighter.units;
  const row = LevelSettingLO.get(level) ?? LevelSettingLO.getLast();
  const values = Object.fromEntries((row?.fixedValues ?? []).map(({ type, value }) => [type, value]));
  const model = PlayerRoleConfigLO.get(role)?.model ?? role;
  const fight = SHMonsterFighterBuilder.ins.calFight(level, { ...values });
  main.values = { ...values, HP_MAX: values.HP ?? 0, MP_MAX: values.MP ?? 0, ANGER: FIRST_ANGER };
  main.angerSkillId = 'ANGER';
  main.unitModelInfo = { ...main.unitModelInfo, baseId: role, model, level, fight };
  return { ...fighter, playerId: id, monsterId: null, modelInfo: { name, roleId: role, modelId: model } };
}
