import { beforeEach, expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { DharmaMonsterSelectLO } from '#tables/bodhidharmaTrial/DharmaMonsterSelectLO';
import { sampleFighter } from '#test/battle/sampleLineup';
import { useSampleTables } from '#test/useTables';
import type { BattleRecord } from '../data/BattleRecords';
import { SH1vN1v1BattleScene } from '../rooms/SH1vN1v1BattleScene';
import { SHBattleRoomMgr } from '../rooms/SHBattleRoomMgr';
import { DharmaWaveMonsterComp } from './DharmaWaveMonsterComp';

beforeEach(useSampleTables);

test.each([
  ['one group after the other, then the duel', 1],
  // These groups have nobody whose death would bring the next one.
  ['empty groups are passed over', 999],
])('%s', (_, attrId) => {
  SH1vN1v1BattleScene.spawners.set('DHARMA', DharmaWaveMonsterComp);
  const wave = { id: 5, attrId };
  DharmaWaveMonsterComp.getWaveLo = () => wave;
  const hero = sampleFighter(30, 'A');
  SHBattleRoomMgr.ins.enter({ type: 'DHARMA', seed: 1, attackerVo: hero, defendVo: {} });
  const scene = SHBattleRoomMgr.ins.getRoom('DHARMA') as SH1vN1v1BattleScene;
  const records: BattleRecord[] = [];
  let isOver = false;
  scene.startWaves(
    (record) => records.push(record),
    () => {
      isOver = true;
    },
  );
  for (let left = 60_000; left > 0 && !isOver; left -= 16) Timer.gSysTimer.step(16);
  SHBattleRoomMgr.ins.release('DHARMA');
  const groups = records.filter(({ type }) => type === 'GENERATE_MONSTER');
  expect([isOver, groups.length]).toEqual([true, DharmaMonsterSelectLO.getMulti(['keyId'], [wave.id]).length]);
});
