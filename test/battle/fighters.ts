import type { BattleFighterVo, BattleInitInfo, BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import type { BattleUnitType } from '#battle/sim/data/BattleUnitType';

/** A unit of a test battle: a player with the normal attack, unless told otherwise. */
export interface UnitSetup extends Partial<Omit<BattleUnitVo, 'unitModelInfo'>> {
  type?: BattleUnitType;
  fight?: number;
}

export function unitVo({ type = 'PLAYER', fight = 1, values, ...more }: UnitSetup): BattleUnitVo {
  return {
    id: '',
    unitModelInfo: { baseId: 1, model: 1, fight, unitType: type },
    values: { HP: 1000, HP_MAX: values?.['HP'] ?? 1000, MP: 0, ATTACK: 100, DEFEND: 0, ...values },
    rates: {},
    skillIds: ['DAO_NORMAL'],
    passiveIds: [],
    initEffectIds: [],
    battleMAInfoVos: [],
    dartsInfos: [],
    angerSkillId: '',
    point: { x: 0, y: 0 },
    ...more,
  };
}

function fighterVo(units: UnitSetup[], side: 'A' | 'D'): BattleFighterVo {
  return { units: units.map((unit, index) => unitVo({ id: `${side}${index + 1}`, ...unit })), immortalInfos: [] };
}

/** The first unit of each side is its player; the ids are "A1", "A2", …, "D1", … */
export function initInfo(attackers: UnitSetup[], defenders: UnitSetup[], seed = 1, type = 'TEST'): BattleInitInfo {
  return { type, seed, attackerVo: fighterVo(attackers, 'A'), defendVo: fighterVo(defenders, 'D') };
}
