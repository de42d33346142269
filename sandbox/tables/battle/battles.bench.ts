import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import type { TableSample } from '#tables/core/TableWriter';
import { sampleLineup } from '#test/battle/sampleLineup';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';

const samples = import.meta.glob<TableSample>('./*LO.ts', { eager: true, import: 'default' });

figure('a battle of 60 s with all that the sample tables offer', { budget: 100 }, () => {
  useTables(...Object.values(samples));
  const scene = new SHBattleScene();
  return () => {
    // Nobody dies of that.
    scene.initData({
      type: 'HANG',
      seed: 1,
      attackerVo: sampleLineup(9, 'A', 1e9),
      defendVo: sampleLineup(10, 'D', 1e9),
    });
    scene.quickBattle();
  };
});
