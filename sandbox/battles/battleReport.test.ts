import { expect, test } from 'vitest';
import { resetSim } from '#battle/sim/core/simReset';
import { SkillEditorConfig } from '#battle/sim/data/SkillEditorConfig';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { sampleFighter } from '#test/battle/sampleLineup';
import { useSampleTables } from '#test/useTables';
import skillEditor from '../data/skillEditor';
import { GameWorld } from '../game/GameWorld';
import { battleReport } from './battleReport';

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
