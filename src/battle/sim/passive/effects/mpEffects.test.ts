import { expect, test } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';
import { SHEventType } from '../../core/SHEventType';

test('BACK_MP gives back a share of what its owner has just spent', () => {
  const stage = new BattleStage({
    passives: [{ id: 'P', type: 'BACK_MP', content: '1,0.5', times: 9 }],
    attacker: { passiveIds: ['P'] },
  });
  const { attacker, defender, scene } = stage;
  attacker.attrs.changeMP(-400);
  scene.event(SHEventType.COST_MP, defender, 400);
  scene.event(SHEventType.COST_MP, attacker, 400);
  expect(attacker.attrs.mp).toBe(800);
  expect(stage.told('PASSIVE')).toMatchObject([{ passiveId: 'P', id2AttrChange: { A1: { MP: 200 } } }]);
});
