import type { BattleFighterVo, BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';

/** A fighter of the sample tables; its units are "A1", "A2", … or "D1", … */
export function sampleFighter(monsterId: number, side: 'A' | 'D'): BattleFighterVo & { units: BattleUnitVo[] } {
  const vo = SHMonsterFighterBuilder.ins.create(monsterId);
  if (!vo?.units) throw new Error(`sampleFighter: no monster ${monsterId}`);
  vo.units.forEach((unit, index) => {
    unit.id = `${side}${index + 1}`;
  });
  return { ...vo, units: vo.units };
}

/** A lineup with a companion, a pet and two more fighters, with hidden weapons, an immortal and an anger skill. */
export function sampleLineup(monsterId: number, side: 'A' | 'D', hp?: number): BattleFighterVo {
  const vo = sampleFighter(monsterId, side);
  const [main] = vo.units as [BattleUnitVo];
  if (hp) main.values = { ...main.values, HP: hp, HP_MAX: hp };
  main.angerSkillId = 'ANGER';
  main.dartsInfos = ['LEAF_DART', 'BONE_NAIL'].map((skillId, slot) => ({ slot, baseId: slot, skillId, pro: 0.5 }));
  const followers = (['PARTNER', 'PET', 'MONSTER', 'MONSTER'] as const).map((unitType, index) => ({
    ...main,
    id: `${side}${index + 2}`,
    battleMAInfoVos: [],
    skillIds: ['DAO_NORMAL', `XK_${index + 1}`],
    passiveIds: ['MA_6'],
    unitModelInfo: { ...main.unitModelInfo, unitType },
  }));
  return { ...vo, units: [main, ...followers], immortalInfos: [{ id: 1, passiveIds: ['MA_7'] }] };
}
