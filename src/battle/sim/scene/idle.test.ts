import { expect, test } from 'vitest';
import { hostSources } from '#framework/core/hostSources';
import { idleBattle } from '#test/battle/idleBattle';
import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SHBattleContext } from '../core/SHBattleContext';
import type { BattleRecord, GenerateMonsterRecord } from '../data/BattleRecords';
import { SHMonsterFactoryComp } from './SHMonsterFactoryComp';

interface Wave {
  time: number;
  count: number;
  /** Distance of the first monster from the hero. */
  ahead: number;
}

/** Runs an idle battle for this time and notes its waves. */
function watch(ms: number, rules?: Parameters<typeof idleBattle>[1]) {
  const waves: Wave[] = [];
  const kinds = new Set<string>();
  const onReport = (record: BattleRecord): void => {
    kinds.add(record.type);
    if (record.type === 'GENERATE_MONSTER') waves.push(waveOf(record));
  };
  const waveOf = ({ time, units }: GenerateMonsterRecord): Wave => {
    const [first] = scene.unitMgr.defenceUnits;
    return { time, count: units.length, ahead: (first?.x ?? 0) - (scene.mainRole?.x ?? 0) };
  };
  // The first wave is reported while the battle is still being started.
  let scene = { unitMgr: { defenceUnits: [] }, mainRole: null } as unknown as ReturnType<typeof idleBattle>;
  scene = idleBattle(onReport, rules);
  const run = (more: number): void => {
    for (let i = 0; i < more / scene.timer.frameRate; i++) scene.timer._update();
  };
  run(ms);
  return { scene, waves, kinds, run };
}

test('the hero walks from wave to wave, and each beaten wave is followed by one new one', () => {
  hostSources.random = () => 0.5;
  let beaten = 0;
  const { scene, waves, kinds } = watch(60000);
  expect(scene.mainRole?.attrs.hp).toBe(1000);
  expect(waves.length).toBeGreaterThan(4);
  expect(waves.map(({ count }) => count)).toEqual(waves.map(() => 3));
  for (const { ahead } of waves.slice(1)) expect(ahead).toBeCloseTo(1125, 0);
  expect([...kinds]).toEqual(expect.arrayContaining(['MOVE', 'Damage', 'DEATH']));
  expect(scene.unitMgr.defenceUnits.length).toBeLessThanOrEqual(3);
  SHMonsterFactoryComp.eventListenerFunc = () => beaten++;
  scene.nextChapter();
  expect(scene.unitMgr.defenceUnits).toEqual([]);
  expect(scene.getIndexMoster()).toBe(-1);
  scene.createMonster();
  expect(scene.unitMgr.defenceUnits[0]?.x).toBe((scene.mainRole?.x ?? 0) + 750);
  expect(beaten).toBe(0);
});

test('monsters that bleed to death leave the field', () => {
  const { scene, run } = watch(100, {
    buffs: [{ id: 'BLEED', buffType: 'REPEAT', effectType: 'BLEED', effectTimes: 1, time: 100, content: '1' }],
    formulas: { 'BATTLE:DOT_DAMAGE': 1000 },
  });
  const hero = scene.mainRole ?? expect.unreachable();
  for (const monster of scene.unitMgr.defenceUnits) SHBuffMgr.addBuff(hero, monster, 'BLEED', new SHBattleContext());
  run(2000);
  expect(scene.getIndexMoster()).toBe(1);
  expect(scene.unitMgr.defenceUnits.filter((unit) => unit.isDie())).toHaveLength(0);
});

test('an empty wave is followed by the next one', () => {
  const { scene, waves, run } = watch(100);
  SHMonsterFactoryComp.getShowBlockLO = () => ({ id: 1, attrId: 404 });
  scene.nextChapter();
  scene.createMonster();
  run(2100);
  expect(waves.slice(1).map(({ count }) => count)).toEqual([0, 0, 0, 0]);
});

test('a changed lineup is applied to the hero during a cast', () => {
  const { scene, kinds, run } = watch(12000);
  scene.updatePlayerInfo();
  expect(kinds).toContain('UPDATE_MAINROLE');
  expect(scene.mainRole?.attrs).toMatchObject({ mp: 1000, mpMax: 1000 });
  const before = scene.mainRole?.x ?? 0;
  run(20000);
  expect(scene.mainRole?.x).toBeGreaterThan(before);
});

test('a buff from before a change doesn’t lower the hero’s new attributes', () => {
  const { scene, run } = watch(100, {
    buffs: [{ id: 'WARCRY', effectType: 'ADD_ATTRS', layer: 1, time: 1000, content: 'ATTACK:0.5' }],
  });
  const hero = scene.mainRole ?? expect.unreachable();
  SHBuffMgr.addBuff(hero, hero, 'WARCRY', new SHBattleContext());
  expect(hero.getAttr('ATTACK')).toBe(150);
  scene.updatePlayerInfo();
  run(1500);
  expect(hero.getAttr('ATTACK')).toBe(100);
});
