import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { sampleLineup } from '#test/battle/sampleLineup';
import { figure } from '#test/bench/figure';
import { useSampleTables } from '#test/useTables';

figure('a battle of 60 s with all that the sample tables offer', { budget: 100 }, async () => {
  await useSampleTables();
  const scene = new SHBattleScene();
  return () => {
    // With so much life nobody dies.
    scene.initData({
      type: 'HANG',
      seed: 1,
      attackerVo: sampleLineup(9, 'A', 1e9),
      defendVo: sampleLineup(10, 'D', 1e9),
    });
    scene.quickBattle();
  };
});
