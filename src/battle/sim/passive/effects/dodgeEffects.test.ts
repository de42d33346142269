import { expect, test } from 'vitest';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { SHBattleContext } from '../../core/SHBattleContext';
import { BattleConst } from '../../data/BattleConst';
import { SkillEditorConfig, SkillPosType } from '../../data/SkillEditorConfig';

/** A defender with this dodge, who can act, beside a busy attacker within its reach. */
function besideEnemy(type: string, content: string, setup: StageSetup = {}): BattleStage {
  const stage = new BattleStage({
    ...setup,
    passives: [{ id: 'DODGE', type, content, times: 99, effectId: 'LEAP' }],
    buffs: [
      { id: 'HUSH', effectType: 'SILENCE', buffType: 'ONCE', layer: 1 },
      { id: 'STUN', effectType: 'STUN', buffType: 'TIME', layer: 1, time: 1000 },
    ],
    defender: { passiveIds: ['DODGE'], skillIds: ['DAO_NORMAL'], ...setup.defender },
  });
  SkillEditorConfig.ins.getSkillCfg('DAO_NORMAL').skillPos = SkillPosType.near;
  stage.attacker.moveTo(0, 0);
  stage.defender.moveTo(100, 0);
  stage.attacker.changeActionState('SING');
  return stage;
}

/** Keeps the defender from attacking in the first three seconds, in which no unit leaps. */
function letLeap(stage: BattleStage): void {
  stage.defender.changeActionState('MOVE');
  stage.run(3000);
  stage.defender.changeActionState('IDLE');
  stage.run(33);
}

test('a fighter leaps past an enemy that acts, and attacks from behind', () => {
  const stage = besideEnemy('DODGE', '1');
  const { defender, scene } = stage;
  letLeap(stage);
  expect(stage.told('DODGE')).toMatchObject([{ owner: 'D1', pointX: -BattleConst.nearDis, moveTime: 600 }]);
  expect([defender.x, defender.actionState, defender.dodgeBodyTimes]).toEqual([-BattleConst.nearDis, 'DODGE', 1]);
  stage.run(660);
  expect(stage.told('SKILL_SING')).toHaveLength(1);
  expect(defender.dodgeTime).toBe(scene.dodgeBodyTime + 600);
});

test('a fighter who is stunned during a leap until after the landing fights on afterwards', () => {
  const stage = besideEnemy('DODGE', '1');
  const { attacker, defender } = stage;
  letLeap(stage);
  // Makes the attack a ranged one, for which he jumps back first.
  SkillEditorConfig.ins.getSkillCfg('DAO_NORMAL').skillPos = SkillPosType.track;
  SHBuffMgr.addBuff(attacker, defender, 'STUN', new SHBattleContext());
  stage.run(990);
  expect(stage.told('SKILL_SING')).toHaveLength(0);
  stage.run(1000);
  expect(stage.told('SKILL_SING').length).toBeGreaterThan(0);
});

test('a fighter who dodges a cast becomes stronger and acts at once', () => {
  const stage = besideEnemy('DODGE_AND_CAST_BUFF_SELF', '1,HUSH', {
    more: [rows(EffectShowConfigLO, [{ id: 'LEAP', skillType: 'QING_GONG' }])],
  });
  const { defender } = stage;
  SkillEditorConfig.ins.getSkillCfg('LEAP').afterTime = 800;
  letLeap(stage);
  expect(stage.records.map(({ type }) => type).slice(-3)).toEqual(['BUFF', 'QING_GONG', 'PASSIVE']);
  expect(defender.actionState).toBe('DODGE_ATTACK');
  stage.run(800);
  expect(stage.told('SKILL_SING')).toHaveLength(1);
});
