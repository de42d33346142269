import { expect, test } from 'vitest';
import { quickBattle, type StageSetup } from '#test/battle/BattleStage';
import { battleTables } from '#test/battle/battleTables';
import { initInfo } from '#test/battle/fighters';
import type { BattleRecord } from '../data/BattleRecords';
import { SHBattleScene } from './SHBattleScene';

/** Chance in everything, a martial art that costs MP, a companion and a pet. */
const RICH: StageSetup = {
  hasRealFormulas: true,
  skills: [
    {
      id: 'ART',
      skillType: '',
      weight: 2,
      cd: 3000,
      costMp: 0.2,
      standardMp: 200,
      selectChainId: 'ENEMIES',
      effectChainIds: ['HIT'],
    },
    { id: 'HELP', cd: 4000, selectChainId: 'ENEMIES', effectChainIds: ['HIT'], breakOther: 1 },
  ],
  attacker: { skillIds: ['DAO_NORMAL', 'ART'], values: { HP: 9000, CRITICAL: 0.3, HASTE: 0.2 } },
  attackers: [
    { type: 'PARTNER', skillIds: ['HELP'] },
    { type: 'PET', skillIds: ['HELP'] },
  ],
  defender: { skillIds: ['DAO_NORMAL', 'ART'], values: { HP: 9000, BLOCK_RATE: 0.3, DODGE: 0.2, ATTACK: 90 } },
};

const timeless = (records: readonly BattleRecord[] | null) => records?.map(({ realtime, ...record }) => record);

/** Watches the battle as a player does, at that speed. */
function live(speed: number): BattleRecord[] {
  battleTables(RICH);
  const scene = new SHBattleScene();
  const records: BattleRecord[] = [];
  scene.initData(initInfo([{ ...RICH.attacker }, ...(RICH.attackers ?? [])], [{ ...RICH.defender }]));
  scene.action((record) => records.push({ ...record }), speed);
  while (!scene.isEnd()) scene.timer._update();
  return records;
}

test('one seed tells one story: in a fresh scene, in a used one, live at any speed, and at once', () => {
  const scene = new SHBattleScene();
  const first = quickBattle(RICH, scene);
  expect(first.allReports?.length).toBeGreaterThan(100);
  const again = quickBattle(RICH, scene);
  quickBattle({ attacker: { values: { ATTACK: 5000 }, type: 'BOSS' } }, scene);
  const afterAnother = quickBattle(RICH, scene);
  const story = timeless(first.allReports);
  expect(timeless(again.allReports)).toEqual(story);
  expect(timeless(afterAnother.allReports)).toEqual(story);
  expect(timeless(live(1))).toEqual(story);
  expect(timeless(live(2))).toEqual(story);
  expect(timeless(quickBattle({ ...RICH, seed: 2 }).allReports)).not.toEqual(story);
});
