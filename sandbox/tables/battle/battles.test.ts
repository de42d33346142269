import { expect, test } from 'vitest';
import type { BattleRecord } from '#battle/sim/data/BattleRecords';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import { complaints } from '#test/battle/complaints';
import { sampleLineup } from '#test/battle/sampleLineup';
import { useSampleTables } from '#test/useTables';
import { battleReport } from '../../battles/battleReport';
import { CAST } from '../../cast/cast';
import { GameWorld } from '../../game/GameWorld';
import { ART_EFFECTS } from './artEffects';
import { ART_PASSIVES } from './artPassives';

test('the cast show what their martial arts can do, and of two neighbours one wins in time', async () => {
  await useSampleTables();
  const said = complaints();
  const world = new GameWorld([]);
  const shown = new Set<unknown>();
  for (let rank = 1; rank < CAST.length; rank += 2) {
    const [attacker = {}, defender = {}] = CAST.slice(rank - 1, rank + 1).map((member) => member.fighter());
    const { allReports, battleResult } = battleReport(world, { type: 'SPAR', attacker, defender });
    expect(battleResult).not.toBe('TIME_OUT');
    for (const record of allReports ?? []) {
      if ('passiveId' in record) shown.add(record.passiveId);
      else if (record.type === 'BUFF') shown.add(record.buffId);
    }
  }
  // The sword dance waits for a critical hit, and may wait for long.
  const artIds = Object.keys(ART_PASSIVES).filter((id) => id !== '8');
  expect([...shown]).toEqual(expect.arrayContaining(artIds.map((id) => `MA_${id}`)));
  const buffIds = artIds.flatMap((id) => ART_EFFECTS[Number(id)]?.content.split(',').slice(1) ?? []);
  expect([...shown]).toEqual(expect.arrayContaining([...buffIds, 'LAST_STAND']));
  expect(said).toEqual([]);
});

test('the cast fight with as much power as is said of them', async () => {
  await useSampleTables();
  const odd = CAST.filter((member) => {
    const [{ values }] = member.fighter().units;
    const power = SHMonsterFighterBuilder.ins.calFight(member.level, { ...values });
    return Math.abs(power / member.fight - 1) > 0.05;
  });
  expect(odd.map(({ name }) => name)).toEqual([]);
});

test('five against five go the same way at once, once more, and live at any speed', async () => {
  await useSampleTables();
  const info = (seed: number) => ({
    type: 'HANG',
    seed,
    attackerVo: sampleLineup(9, 'A'),
    defendVo: sampleLineup(10, 'D'),
  });
  const atOnce = (seed: number, scene = new SHBattleScene()) => {
    scene.initData(info(seed));
    return timeless(scene.quickBattle().allReports ?? []);
  };
  const live = (seed: number, speed: number) => {
    const scene = new SHBattleScene();
    const records: BattleRecord[] = [];
    scene.initData(info(seed));
    scene.action((record) => records.push({ ...record }), speed);
    while (!scene.isEnd()) scene.timer._update();
    return timeless(records);
  };
  const used = new SHBattleScene();
  for (const seed of [1, 2]) {
    const story = atOnce(seed);
    expect(story.length).toBeGreaterThan(300);
    for (const again of [atOnce(seed, used), live(seed, 1), live(seed, 2)]) expect(again).toEqual(story);
  }
});

function timeless(records: readonly BattleRecord[]): object[] {
  return records.map(({ realtime, ...record }) => record);
}
