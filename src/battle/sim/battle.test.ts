import { expect, test } from 'vitest';
import { quickBattle } from '#test/battle/BattleStage';
import { SHBattleScene } from './scene/SHBattleScene';

test('two fighters fight until one falls, with the same numbers as on the server', () => {
  const scene = new SHBattleScene();
  const formulas = {
    'BATTLE:SKILL_COOLDOWN': 0,
    'BATTLE:ENERGY_REGEN': 0,
    'BATTLE:MP_LINEAR': 0,
    'BATTLE:MP_UN_LINEAR': 0,
  };
  const battle = quickBattle(
    { formulas, attacker: { values: { ATTACK: 100, HP: 1000 } }, defender: { values: { ATTACK: 50, HP: 250 } } },
    scene,
  );
  const records = battle.allReports ?? [];
  const hits = records.filter((record) => record.type === 'Damage');
  expect(hits.map((hit) => [hit.castId, hit.time])).toEqual([
    ['A1', 66],
    ['D1', 66],
    ['A1', 594],
    ['D1', 594],
    ['A1', 1122],
  ]);
  const last = records.filter(({ time }) => time === 1122).map(({ type }) => type);
  expect(last).toEqual(['SKILL_SING', 'SKILL_RELEASE', 'Damage', 'DEATH', 'END']);
  expect(battle).toMatchObject({ battleResult: 'ATTACK', costTime: 1122 });
  expect(scene.random.state).toBe(36836);
});
