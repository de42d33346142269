import type { BattleFighterVo, BattleInitInfo, BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { sampleFighter } from './sampleLineup';

/** A hero with all that a player can bring: anger, hidden weapons, companions, a pet, an immortal. */
function hero(monsterId: number, side: 'A' | 'D', name: string, figure: number): BattleFighterVo {
  const fighter = sampleFighter(monsterId, side);
  const [main] = fighter.units as [BattleUnitVo];
  main.unitModelInfo.baseId = RoleModelTable.ROLE_MODEL[figure - 1]?.roleId ?? 0;
  main.angerSkillId = 'ANGER';
  // However the dice fall, the duel lasts until the anger is full.
  main.values = { ...main.values, ANGER: 500 };
  main.dartsInfos = ['LEAF_DART', 'BONE_NAIL'].map((skillId, slot) => ({ slot, baseId: slot + 1, skillId, pro: 0.5 }));
  const helpers = (['PARTNER', 'PARTNER', 'PET'] as const).map((unitType, index) => ({
    id: `${side}${index + 2}`,
    unitModelInfo: { baseId: index + 1, model: 0, fight: 0, unitType },
    values: { ...main.values },
    skillIds: [`XK_${index + 1}`],
  }));
  return {
    ...fighter,
    id: main.id,
    modelInfo: { name, icon: figure },
    units: [main, ...helpers],
    immortalInfos: [{ id: `${side}9`, immortalId: side === 'A' ? 7501 : 7502, passiveIds: ['MA_7'] }],
  };
}

/** A battle of five heroes a side, who stand for a long time. */
export function melee(): BattleInitInfo {
  const team = (side: 'A' | 'D') =>
    [1, 2, 3, 4, 5].map((place) => {
      const fighter = hero(place + 10, side, '侠客', place);
      const units = (fighter.units ?? []).slice(0, 1).map((unit) => ({
        ...unit,
        id: `${side}${place}`,
        values: { ...unit.values, HP: 1e7, HP_MAX: 1e7 },
      }));
      return { ...fighter, id: `${side}${place}`, units };
    });
  return { ...duel('EVIL_VALLEY'), attackerList: team('A'), defenderList: team('D') };
}

/** A duel of two heroes; the attacker is the stronger. */
export function duel(type = 'TEST', seed = 7): BattleInitInfo {
  return { type, seed, attackerVo: hero(12, 'A', '沈孤鸿', 3), defendVo: hero(10, 'D', '顾三更', 4) };
}
