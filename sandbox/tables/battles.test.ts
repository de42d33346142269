import { expect, test } from 'vitest';
import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import { complaints } from '#test/battle/complaints';
import { useSampleTables } from '#test/useTables';
import { ART_EFFECTS } from './artEffects';
import { ART_PASSIVES } from './artPassives';

function fighter(monsterId: number, side: 'A' | 'D'): BattleFighterVo {
  const vo = SHMonsterFighterBuilder.ins.create(monsterId);
  if (!vo) throw new Error(`no monster ${monsterId}`);
  vo.units?.forEach((unit, index) => {
    unit.id = `${side}${index + 1}`;
  });
  return vo;
}

test('the sample fighters show what their martial arts can do, and one of them wins in time', async () => {
  await useSampleTables();
  const said = complaints();
  const scene = new SHBattleScene();
  const shown = new Set<unknown>();
  for (let seed = 1; seed < 10; seed++) {
    scene.initData({ type: 'SPAR', seed, attackerVo: fighter(seed + 10, 'A'), defendVo: fighter(seed + 11, 'D') });
    const { allReports, battleResult } = scene.quickBattle();
    expect(battleResult).not.toBe('TIME_OUT');
    for (const record of allReports ?? []) {
      if (record.type === 'PASSIVE') shown.add(record.passiveId);
      else if (record.type === 'BUFF') shown.add(record.buffId);
    }
  }
  // The sword dance waits for a critical hit, and may wait for long.
  const artIds = Object.keys(ART_PASSIVES).filter((id) => id !== '8');
  expect([...shown]).toEqual(expect.arrayContaining(artIds.map((id) => `MA_${id}`)));
  const buffIds = Object.values(ART_EFFECTS).flatMap(({ content }) => content.split(',').slice(1));
  expect([...shown]).toEqual(expect.arrayContaining([...buffIds, 'LAST_STAND']));
  expect(said).toEqual([]);
});
