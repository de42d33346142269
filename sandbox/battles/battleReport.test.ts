import { expect, test, vi } from 'vitest';
import { resetSim } from '#battle/sim/core/simReset';
import type { BattleRecordVo, EndRecord } from '#battle/sim/data/BattleRecords';
import { SkillEditorConfig } from '#battle/sim/data/SkillEditorConfig';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { Byte } from '#framework/core/Byte';
import { Transfer } from '#net/codec/Transfer';
import { sampleFighter } from '#test/battle/sampleLineup';
import { useSampleTables } from '#test/useTables';
import { CAST } from '../cast/cast';
import skillEditor from '../data/skillEditor';
import { GameWorld } from '../game/GameWorld';
import { battleReport, hasAttackerWon, laterReport, reportFile } from './battleReport';
import type { Fighter } from './heroFighter';

test('a server that has met no client fights as long as the client', async () => {
  await useSampleTables();
  resetSim();
  const fighters = { attacker: sampleFighter(12, 'A'), defender: sampleFighter(10, 'D') };
  const { battleInitInfo, costTime } = battleReport(new GameWorld([]), { type: 'SPAR', ...fighters });
  resetSim();
  SkillEditorConfig.ins.decodeData(skillEditor.content());
  const scene = new SHBattleScene();
  scene.initData(battleInitInfo);
  expect(scene.quickBattle().costTime).toBe(costTime);
});

test('three against two: each unit has an id of its own, and each fighter a result', async () => {
  await useSampleTables();
  const [strong, weak] = [sampleFighter(12, 'A'), sampleFighter(1, 'D')];
  const sides = { attacker: [strong, strong, strong], defender: [weak, weak] };
  const { battleInitInfo, allReports } = battleReport(new GameWorld([]), { type: 'GUARD', ...sides });
  const { attackerList = [], defenderList = [] } = battleInitInfo ?? {};
  const ids = [...attackerList, ...defenderList].flatMap(({ units }) => units?.map(({ id }) => id));
  expect(new Set(ids).size).toBe(ids.length);
  const end = allReports?.at(-1) as EndRecord | undefined;
  expect(end?.uploadVo).toMatchObject({ attackerUploadVos: { length: 3 }, defenderUploadVos: { length: 2 } });
});

test.each(['A', 'D'] as const)(
  'an old battle is fought when its file is asked for, and won by %s, the weaker',
  async (winner) => {
    await useSampleTables();
    const world = new GameWorld([]);
    const [weak = {}, strong = {}] = [CAST.at(-1), CAST[0]].map((member) => member?.fighter());
    const fighters = winner === 'A' ? { attacker: weak, defender: strong } : { attacker: strong, defender: weak };
    const battle = vi.fn(() => ({ type: 'SPAR', ...fighters, winner }));
    const address = laterReport(world, battle);
    expect(battle).not.toHaveBeenCalled();
    const file = reportFile(world, address) ?? new Uint8Array();
    expect(reportFile(world, address)).toBe(file);
    expect(hasAttackerWon(reportIn(world, address))).toBe(winner === 'A');
  },
);

test('an old battle that the stronger has won is no walkover', async () => {
  await useSampleTables();
  const world = new GameWorld([]);
  const [attacker, defender] = [3, 12].map((place) => CAST[place]?.fighter()) as [Fighter, Fighter];
  const address = laterReport(world, () => ({ type: 'SPAR', attacker, defender, winner: 'A' }));
  const { battleInitInfo } = reportIn(world, address);
  expect(battleInitInfo?.defendVo?.units?.[0]?.values).toEqual(defender.units[0].values);
});

function reportIn(world: GameWorld, address: string): BattleRecordVo {
  const transfer = new Transfer(true);
  transfer.describe(world.descriptionBytes);
  return transfer.decode(new Byte(reportFile(world, address) ?? new Uint8Array())) as BattleRecordVo;
}
