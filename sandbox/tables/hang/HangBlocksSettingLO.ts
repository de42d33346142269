import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { BLOCKS, bossOf, expOfLevel } from './mainLine';

export default rows(
  HangBlocksSettingLO,
  BLOCKS.map((block) => {
    const { id, chapter, step, level } = block;
    const exp = expOfLevel(level);
    const prize = step % 5 === 0 ? '2_1401_1' : `2_${step % 2 ? 1102 : 1104}_${2 + 2 * chapter}`;
    return {
      id,
      nextId: id < BLOCKS.length ? id + 1 : 0,
      chapter,
      attackNum: Math.min(id, 3),
      fighterSettingId: bossOf(block),
      lvName: `${chapter}-${step}`,
      attrId: id,
      levelLimit: chapter > 1 && step % 5 === 0 ? level - 4 : 1,
      level: id,
      firstReward: `0_1_${10 * chapter},0_0_${500 * id},1_0_${Math.round(exp / 2)},${prize}`,
      // One monster yields as much: the first level takes a dozen of them, the thirtieth some ninety.
      idleEnemyReward: `0_0_${20 + 6 * id},1_0_${Math.round(exp / (10 + 2.5 * level))}`,
    };
  }),
);
