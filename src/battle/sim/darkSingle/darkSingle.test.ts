import { beforeEach, expect, test } from 'vitest';
import { onSide } from '#sandbox/battles/battleReport';
import { heroFighter, monsterFighter } from '#sandbox/battles/heroFighter';
import { DarkSingleMapConfigLO } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { useSampleTables } from '#test/useTables';
import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHDarkSingleBattleScene } from './SHDarkSingleBattleScene';

/** A map whose second wave comes from the left after four seconds. */
const AMBUSH_MAP = 4;

beforeEach(useSampleTables);

function begin(): SHDarkSingleBattleScene {
  const scene = new SHDarkSingleBattleScene();
  const attackerVo = onSide(heroFighter({ id: '1', name: '', role: 1, level: 1 }, 1), 'A');
  scene.initData({ type: 'DARK_SINGLE', seed: 1, attackerVo, defendVo: {} });
  scene.factory.init({
    monsterLv: 40,
    difficultyChange: 20,
    getMapLO: () => DarkSingleMapConfigLO.get(AMBUSH_MAP),
    updateMonsterCallBack() {},
  });
  scene.action(null);
  return scene;
}

function run(scene: SHDarkSingleBattleScene, ms: number): void {
  const end = scene.timer.currTimer + ms;
  scene.timer.skip(
    5000,
    () => scene.isEnd() || scene.timer.currTimer >= end,
    () => {},
  );
}

test('a delayed wave comes while the first is still there, and the difficulty doesn’t change the maximum HP', () => {
  const scene = begin();
  const [first] = scene.unitMgr.defenceUnits;
  expect((first?.getAttr('HP') ?? 0) / (first?.getAttr('HP_MAX') ?? 0)).toBeCloseTo(1.2);
  run(scene, 4050);
  expect(scene.factory.getIndex()).toBe(2);
  expect(scene.unitMgr.defenceUnits.at(-1)?.x).toBeLessThan(scene.mainRole?.x ?? 0);
});

test('monsters that bleed to death leave the field, so that the next wave comes', () => {
  const scene = begin();
  const wave = [...scene.unitMgr.defenceUnits];
  const ids = wave.map(({ id }) => id);
  const hero = scene.mainRole ?? expect.unreachable();
  for (const monster of wave) {
    SHBuffMgr.addBuff(hero, monster, 'BLEED', new SHBattleContext());
    monster.attrs.setHP(1);
  }
  hero.active = false;
  run(scene, 2500);
  expect([ids.filter((id) => scene.unitMgr.getUnitById(id)), scene.factory.getIndex()]).toEqual([[], 2]);
});

test.each([
  ['ATTACK', 'falls, though the hero is down', true],
  ['TIME_OUT', 'outlasts its time', false],
])('the battle ends with %s when the boss %s', (result, _what, isFelled) => {
  const scene = begin();
  scene.refreshTimeOut(300);
  scene.mainRole?.attrs.setHP(0);
  run(scene, 500);
  expect(scene.isEnd()).toBe(false);
  scene.factory.updateDefendVo(onSide(monsterFighter(2801), 'D'), 2);
  run(scene, 500);
  if (isFelled) scene.unitMgr.getUnitById('D1')?.attrs.setHP(0);
  run(scene, 2000);
  expect(scene.result?.name).toBe(result);
});
