import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { END_OF_ROAD } from '../tasks/road';
import { BLOCKS, bossOf, expOfLevel } from './mainLine';

/** Were there no tasks. With fewer a player who takes their time would outrun the main line, and its functions. */
const MONSTERS_A_LEVEL = 150;
/** After the first hour a level takes so many times its number: somebody who plays an hour a day gains about nine on each. */
const LATE_MONSTERS = 5;

export default rows(
  HangBlocksSettingLO,
  BLOCKS.map((block) => {
    const { id, chapter, step, level } = block;
    const exp = expOfLevel(level);
    const monstersALevel = level > END_OF_ROAD ? LATE_MONSTERS * level : MONSTERS_A_LEVEL;
    const prize = step % 5 === 0 ? '2_1401_1' : `2_${step % 2 ? 1102 : 1104}_${2 + 2 * chapter}`;
    return {
      id,
      nextId: id < BLOCKS.length ? id + 1 : 0,
      chapter,
      // A new player has nothing else to do while the waves come.
      attackNum: Math.min(id, chapter > 1 ? 3 : 2),
      fighterSettingId: bossOf(block),
      lvName: `${chapter}-${step}`,
      attrId: id,
      levelLimit: chapter > 1 && step % 5 === 0 ? level - 8 : 1,
      level: id,
      firstReward: `0_1_${10 * chapter},0_0_${500 * id},1_0_${Math.round(exp / 10)},${prize}`,
      // One monster yields as much.
      idleEnemyReward: `0_0_${20 + 6 * id},1_0_${Math.round(exp / monstersALevel)}`,
    };
  }),
);
