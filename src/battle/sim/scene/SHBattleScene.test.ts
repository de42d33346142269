import { expect, onTestFinished, test, vi } from 'vitest';
import { hostSources } from '#framework/core/hostSources';
import { BattleStage, quickBattle } from '#test/battle/BattleStage';
import { battleTables } from '#test/battle/battleTables';
import { complaints } from '#test/battle/complaints';
import { initInfo, unitVo } from '#test/battle/fighters';
import { RICH_BATTLE } from '#test/battle/richBattle';
import { storyOf } from '#test/battle/storyOf';
import type { BattleInitInfo } from '../data/BattleInitInfo';
import type { BattleRecord } from '../data/BattleRecords';
import { BattleResult } from '../data/BattleResult';
import { SkillEditorConfig } from '../data/SkillEditorConfig';
import { SHSkillHelper } from '../skill/SHSkillHelper';
import { SHBattleScene } from './SHBattleScene';

const timeless = (records: readonly BattleRecord[] | null) => records?.map(({ realtime, ...record }) => record);

/** Runs the battle with the frame loop, at this playback speed. */
function live(speed: number): BattleRecord[] {
  battleTables(RICH_BATTLE);
  const scene = new SHBattleScene();
  const records: BattleRecord[] = [];
  scene.initData(
    initInfo([{ ...RICH_BATTLE.attacker }, ...(RICH_BATTLE.attackers ?? [])], [{ ...RICH_BATTLE.defender }]),
  );
  scene.action((record) => records.push({ ...record }), speed);
  while (!scene.isEnd()) scene.timer._update();
  return records;
}

test('a battle with many kinds of effects still has the known result', async () => {
  await expect(storyOf(quickBattle(RICH_BATTLE).allReports)).toMatchFileSnapshot('richBattle.txt');
});

test('one seed gives the same battle in a new or used scene, live at any speed, and computed at once', () => {
  const scene = new SHBattleScene();
  const first = quickBattle(RICH_BATTLE, scene);
  expect(first.allReports?.length).toBeGreaterThan(100);
  const again = quickBattle(RICH_BATTLE, scene);
  quickBattle({ attacker: { values: { ATTACK: 5000 }, type: 'BOSS' } }, scene);
  const afterAnother = quickBattle(RICH_BATTLE, scene);
  const story = timeless(first.allReports);
  expect(timeless(again.allReports)).toEqual(story);
  expect(timeless(afterAnother.allReports)).toEqual(story);
  expect(timeless(live(1))).toEqual(story);
  expect(timeless(live(2))).toEqual(story);
  expect(timeless(quickBattle({ ...RICH_BATTLE, seed: 2 }).allReports)).not.toEqual(story);
});

test('without a limit in the tables a battle ends after two minutes, and counts as lost if both sides are dead', () => {
  const endless = quickBattle({ type: 'FREE', attacker: { skillIds: [] }, defender: { skillIds: [] } });
  expect(endless).toMatchObject({ battleResult: 'TIME_OUT', costTime: 120000 });

  const { scene, attacker, defender } = new BattleStage();
  attacker.attrs.setHP(0);
  defender.attrs.setHP(0);
  expect([scene.checkEnd(), scene.result?.name]).toEqual([true, 'DEFEND']);
});

test('a battle without an end is given up when its time is used up', () => {
  let now = 0;
  const clock = vi.spyOn(hostSources, 'now').mockImplementation(() => (now += 1000));
  onTestFinished(() => clock.mockRestore());
  complaints();
  expect(quickBattle({ type: 'HANG_MONSTER' }).battleResult).toBeNull();
});

test('the end is reported once, with the data for the server’s check', () => {
  const stage = new BattleStage({ attackers: [{ type: 'PARTNER', skillIds: [] }] });
  stage.scene.timeout(5);
  stage.scene.timeout(10);
  stage.run(11000);
  stage.scene.end(BattleResult.ATTACK);
  stage.scene.finish();
  expect(stage.told('END')).toMatchObject([
    {
      result: 'TIME_OUT',
      time: 10000,
      owner: 'A1',
      uploadVo: {
        type: 'TEST',
        costTime: 10000,
        attackerUploadVo: { unitUploadVos: [{ id: 'A1', curHp: 1000, point: { x: -200, y: -300 } }, { id: 'A2' }] },
        defenderUploadVo: { unitUploadVos: [{ id: 'D1', normalActionMills: 3000 }], maUploadVos: [] },
      },
    },
  ]);
});

test('the death of a unit by a cast that isn’t over is shown before the end', () => {
  const stage = new BattleStage({
    attacker: { values: { ATTACK: 5000 } },
    attackers: [{ type: 'MONSTER', skillIds: [] }],
  });
  const multiDamage = [0, 400].map((playTime) => ({ rate: 0.5, playTime }));
  Object.assign(SkillEditorConfig.ins.getSkillCfg('DAO_NORMAL'), { multiDamage });
  SHSkillHelper.initSkill(stage.attacker, 'DAO_NORMAL')?.play();
  stage.run(200);
  expect(stage.records.slice(-2)).toMatchObject([{ type: 'DEATH', owner: 'D1' }, { type: 'END' }]);
});

test('anger skills released by the player are released again when the battle is repeated', () => {
  const skill = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'] };
  const fighter = { angerSkillId: 'BIG', values: { ANGER: 1000, HP: 5000 } };
  const setup = { skills: [{ id: 'BIG', ...skill }], attacker: fighter };
  const stage = new BattleStage(setup);
  stage.run(2000);
  stage.scene.actionAngerSkill();
  stage.run(40);
  const manual = stage.scene.angerManualInfos.slice();
  expect(manual).toMatchObject([{ manualTime: 2046, unitId: 'A1' }]);
  const scene = new SHBattleScene();
  scene.initData(initInfo([{ ...fighter, skillIds: [] }], [{ skillIds: [] }]));
  const cast = scene.quickBattle(manual).allReports?.find(({ type }) => type === 'SKILL_SING');
  expect(cast).toMatchObject({ skillId: 'BIG', time: 2046 });
});

test.each([
  ['no fighters', { attackerVo: undefined, defendVo: undefined }],
  ['no units', { attackerVo: { units: [] }, defendVo: { units: null } }],
  [
    'units without anything',
    { attackerVo: { units: [{}, null, { id: 'A1', unitModelInfo: { unitType: 'PLAYER' } }] } },
  ],
  ['kinds that nobody knows', { attackerVo: { units: [{ id: 'A1', unitModelInfo: { unitType: 'GHOST' } }] } }],
  [
    'values that are no numbers',
    { attackerVo: { units: [unitVo({ id: 'A1', values: { HP: Number.NaN, HASTE: Number.NaN } })] } },
  ],
  ['endless haste', { attackerVo: { units: [unitVo({ id: 'A1', values: { HASTE: Number.POSITIVE_INFINITY } })] } }],
  ['a seed that is none', { seed: Number.NaN }],
  [
    'ids that the tables lack',
    {
      attackerVo: {
        immortalInfos: [{ id: 1, passiveIds: ['?'] }],
        units: [
          unitVo({
            id: 'A1',
            skillIds: ['?'],
            passiveIds: ['?'],
            initEffectIds: ['?'],
            angerSkillId: '?',
            battleMAInfoVos: [{ slotId: 1, baseId: 404, skillIds: ['?'], passiveIds: ['?'] }],
            dartsInfos: [{ slot: 1, baseId: 1, skillId: '?', pro: 1 }],
          }),
        ],
      },
    },
  ],
])('a battle with %s still ends', (_name, damage) => {
  complaints();
  battleTables();
  const scene = new SHBattleScene();
  scene.initData({ ...initInfo([{}], [{}]), ...damage } as BattleInitInfo);
  const { battleResult, allReports } = scene.quickBattle();
  expect(battleResult).toMatch(/ATTACK|DEFEND|TIME_OUT/);
  expect(allReports?.at(-1)?.type).toBe('END');
});
