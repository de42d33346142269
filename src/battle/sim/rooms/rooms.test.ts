import { beforeEach, expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { sampleFighter, sampleLineup } from '#test/battle/sampleLineup';
import { useSampleTables } from '#test/useTables';
import { SHComponent } from '../core/SHComponent';
import type { BattleFighterVo } from '../data/BattleInitInfo';
import type { BattleRecord, EndRecord } from '../data/BattleRecords';
import { SH1vN1v1BattleScene } from './SH1vN1v1BattleScene';
import { SHBattleRoomMgr } from './SHBattleRoomMgr';

const rooms = SHBattleRoomMgr.ins;

beforeEach(useSampleTables);

function fighter(monsterId: number, id: string): BattleFighterVo {
  const vo = sampleFighter(monsterId, 'A');
  return { ...vo, id, units: vo.units.slice(0, 1).map((unit) => ({ ...unit, id })) };
}

function run(ms: number): void {
  for (let left = ms; left > 0; left -= 16) Timer.gSysTimer.step(16);
}

test('one fighter against three begins with the middle one, and each has a separate result', () => {
  const defenderList = ['D1', 'D2', 'D3'].map((id) => fighter(1, id));
  const info = { type: 'EVIL_VALLEY', seed: 1, attackerVo: fighter(21, 'A1'), defendVo: {}, defenderList };
  const records = rooms.quickBattle(info)?.allReports ?? [];
  expect(defenderList.map(({ units }) => units?.[0]?.point?.y)).toEqual([-150, -300, -450]);
  expect(records.find(({ type, owner }) => type === 'SKILL_SING' && owner === 'A1')).toMatchObject({
    skillTargets: ['D2'],
  });
  const { uploadVo } = records.at(-1) as EndRecord;
  expect([uploadVo?.attackerUploadVo, uploadVo?.attackerUploadVos.length, uploadVo?.defenderUploadVos.length]).toEqual([
    null,
    1,
    3,
  ]);
  expect(rooms.getRoom(info.type)).toBeUndefined();
});

test('a duel with empty lists of fighters is still a duel', () => {
  const info = { type: 'TOWER', seed: 1, attackerVo: fighter(21, 'A1'), defendVo: fighter(1, 'D1') };
  const records = rooms.quickBattle({ ...info, attackerList: [], defenderList: [] })?.allReports ?? [];
  const { uploadVo } = records.at(-1) as EndRecord;
  expect(uploadVo?.attackerUploadVo?.unitUploadVos).toMatchObject([{ id: 'A1' }]);
});

class NoWaves extends SHComponent {
  init(): void {}
  createMonster(): void {}
  stop(): void {}
}

function startRun(attackerVo = fighter(21, 'A1')) {
  const { spawners } = SH1vN1v1BattleScene;
  if (!spawners.has('DHARMA')) spawners.set('DHARMA', NoWaves);
  const records: BattleRecord[] = [];
  const info = { type: 'DHARMA', seed: 1, attackerVo, defendVo: fighter(1, 'D1') };
  rooms.enter(info);
  const scene = rooms.getRoom('DHARMA') as SH1vN1v1BattleScene;
  const start = () => scene.startWaves((record) => records.push(record));
  start();
  run(5000);
  return { scene, info, records, start, end: () => records.find(({ type }) => type === 'END') };
}

test('skipping the waves counts as a loss, and the kind is free again', () => {
  const { end } = startRun();
  rooms.skip('DHARMA');
  expect(end()).toMatchObject({
    result: 'DEFEND',
    uploadVo: { defenderUploadVo: { unitUploadVos: [], maUploadVos: [] } },
  });
  expect(rooms.getRoom('DHARMA')).toBeUndefined();
});

test('the duel has its own time limit; after a win the scene stays for the next run, which has none', () => {
  const { scene, info, records, start, end } = startRun();
  scene.action1v1([900, -300], info.defendVo);
  run(10_000);
  expect(records.find(({ type }) => type === 'SKILL_SING')?.time).toBeLessThan(1000);
  expect(end()).toMatchObject({ result: 'ATTACK', uploadVo: { defenderUploadVo: { unitUploadVos: [{ id: 'D1' }] } } });

  scene.next(info);
  start();
  run(130_000);
  rooms.release('DHARMA');
  expect(records.filter(({ type }) => type === 'END')).toHaveLength(1);
  expect(rooms.getRoom('DHARMA')).toBeUndefined();
});

test('the companion fights in every duel, however long it was idle before', () => {
  const { scene, info, records, start } = startRun(sampleLineup(21, 'A', 1e9));
  const [boss] = info.defendVo.units ?? [];
  if (boss) boss.values = { ...boss.values, HP: 1e12, HP_MAX: 1e12 };
  const castsInDuel = () => {
    records.length = 0;
    scene.action1v1([900, -300], info.defendVo);
    run(20_000);
    return records.filter(({ type, owner }) => type === 'SKILL_SING' && owner === 'A2').length;
  };
  expect(castsInDuel()).toBeGreaterThan(0);
  scene.next(info);
  start();
  run(5000);
  expect(castsInDuel()).toBeGreaterThan(0);
  rooms.release('DHARMA');
});
