import { beforeEach, expect, test } from 'vitest';
import { sampleFighter } from '#test/battle/sampleLineup';
import { useSampleTables } from '#test/useTables';
import type { BattleFighterVo } from '../data/BattleInitInfo';
import type { BattleRecord } from '../data/BattleRecords';
import type { SHFamousBossBattleScene, SharedRecord } from './SHFamousBossBattleScene';
import { SharedBossHost, type SharedBossOutcome } from './SharedBossHost';
import { SharedBossMirror } from './SharedBossMirror';

const MINUTES = 10;

beforeEach(useSampleTables);

function fighter(unitId: string, playerId: string | null, HP = 1e9): BattleFighterVo {
  const { units, ...vo } = sampleFighter(21, 'A');
  const [unit] = units;
  return { ...vo, id: unitId, playerId, units: unit ? [{ ...unit, id: unitId, values: { ...unit.values, HP } }] : [] };
}

function begin<Scene extends SHFamousBossBattleScene>(scene: Scene, bossHp?: number) {
  const told: { record: SharedRecord; playerIds: readonly string[] }[] = [];
  const records: BattleRecord[] = [];
  const info = { type: 'FAMOUS_BOSS_PVE', seed: 1, defendVo: fighter('D1', null, bossHp) };
  const dispatch = (record: SharedRecord, playerIds: readonly string[]) => told.push({ record, playerIds });
  scene.initFamousBoss(info, MINUTES, dispatch, (record) => records.push(record));
  const run = (ms: number) => {
    for (let left = ms; left > 0; left -= scene.timer.frameRate) scene.timer._update();
  };
  return { scene, told, records, run };
}

test('players see those who joined shortly before them, and everybody sees the boss', () => {
  const { scene, told } = begin(new SharedBossHost());
  const seen = [1, 2, 3, 4, 5, 6, 7].map((n) => scene.joinScene(fighter(`A${n}`, `${n}`))?.fighterVos ?? []);
  const names = (index: number) => seen[index]?.map(({ playerId }) => playerId ?? 'boss');
  expect([names(0), names(3), names(6)]).toEqual([
    ['1', 'boss'],
    ['1', '2', '3', '4', 'boss'],
    ['4', '5', '6', '7', 'boss'],
  ]);
  expect(told.map(({ playerIds }) => playerIds.join('')).at(-1)).toBe('4567');

  told.length = 0;
  scene.joinScene(fighter('A2', '2'));
  scene.joinScene(fighter('A3', '3', 0));
  expect(told.map(({ record }) => record.type)).toEqual(['EXIT_SCENE', 'JOIN_SCENE', 'EXIT_SCENE']);
  scene.revive('3');
  expect(scene.unitMgr.getUnitById('A3')?.attrs.hpPer).toBe(1);
});

test('in a client’s copy nobody dies, and the battle goes on', () => {
  const { scene, records, run } = begin(new SharedBossMirror());
  scene.joinScene(fighter('A1', '1', 10));
  run(20_000);
  const types = new Set(records.map(({ type }) => type));
  expect([types.has('Damage'), types.has('TIME_RECOVER'), types.has('DEATH')]).toEqual([true, true, false]);
  expect(JSON.stringify(records)).not.toContain('"DEATH"');
  run(60_000 * MINUTES);
  expect(scene.result?.name).toBe('TIME_OUT');
});

test('the host counts the damage of each player, and reports the boss’s death once', () => {
  const { scene, told, run } = begin(new SharedBossHost());
  const damage: number[] = [];
  const outcomes: SharedBossOutcome[] = [];
  scene.addListener({
    unitHpChange: () => {
      throw new Error('away');
    },
    playerDamage: (_sceneId, byPlayer) => damage.push(byPlayer.get('1') ?? 0),
    battleEnd: (outcome) => outcomes.push(outcome),
  });
  scene.serverInit(MINUTES);
  scene.joinScene(fighter('A1', '1'));
  run(20_000);
  expect(Math.min(...damage)).toBeLessThan(0);
  expect(told.filter(({ record }) => record.type === 'BOSS_HP').length).toBeGreaterThan(2);
  scene.synchronousBossHp(0);
  scene.synchronousBossHp(0);
  expect(outcomes).toMatchObject([{ battleResult: 'ATTACK' }]);
});
