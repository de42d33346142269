import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHEventType } from '../../core/SHEventType';
import { UnitState } from '../../data/UnitState';
import type { SHPassiveType } from '../SHPassiveType';

test('BACK_MP returns a share of the MP that its owner has just spent', () => {
  const stage = new PassiveStage('BACK_MP', '1,0.5');
  const { attacker, defender, scene } = stage;
  attacker.attrs.changeMP(-400);
  scene.event(SHEventType.COST_MP, defender, 400);
  scene.event(SHEventType.COST_MP, attacker, 400);
  expect(attacker.attrs.mp).toBe(800);
  expect(stage.told('PASSIVE')).toMatchObject([{ passiveId: 'P', id2AttrChange: { A1: { MP: 200 } } }]);
});

test.each<[SHPassiveType, string, number, number, number]>([
  ['SUCK_MP', '50', 30, 530, 0],
  ['PRO_SUCK_PER_MP', '1,0.1', 5, 501, 4],
  ['SUCK_MP_AND_CAST_BUFF', '0.1,DEBUFF', 50, 505, 45],
  ['DECREASE_PER_MP', '0.1', 55, 500, 49.5],
  ['COST_PER_MP', '0.1', 55, 500, 49.5],
  ['MP_COST_ADD_BUFF_OR_ADD_MP', '0.4,0.2,0.1,BOON', 0, 400, 0],
  ['MP_COST_ADD_BUFF_OR_ADD_MP', '0.5,0.2,0.1,BOON', 0, 550, 0],
])('%s %s with %d MP to take: the owner has %d instead of 500, the target %d', (type, content, mp, own, left) => {
  const stage = new PassiveStage(type, content);
  const { attacker, defender } = stage;
  attacker.attrs.setMP(500);
  defender.attrs.setMP(mp);
  expect(stage.hit()).toBe(true);
  expect([attacker.attrs.mp, defender.attrs.mp]).toEqual([own, left]);
});

test('a unit that can’t gain MP still takes it from its target, but not if the target has none', () => {
  const stage = new PassiveStage('SUCK_MP', '50');
  const { attacker, defender } = stage;
  attacker.attrs.setMP(500);
  attacker.addUnitState(UnitState.BAN_MP);
  stage.hit();
  expect([attacker.attrs.mp, defender.attrs.mp]).toEqual([500, 950]);
  defender.attrs.setMP(0);
  expect(stage.hit()).toBe(false);
});

test('a free cast is as strong as a paid one', () => {
  const stage = new PassiveStage('COST_MP_FREE', '', {
    formulas: { 'BATTLE:MP_UN_LINEAR': (inputs) => (inputs['COST_MP'] ?? 0) / 100 },
  });
  stage.run(33);
  const skill = stage.skill('ART');
  stage.hit();
  skill.play();
  expect([stage.attacker.attrs.mp, skill.intensity]).toEqual([1000, 2]);
});
