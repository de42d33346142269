import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { art } from '../martialArts/martialArts';
import { END_OF_ROAD } from '../tasks/road';
import { BLOCKS, type Block, bossOf, expOfLevel, FIRST_DAILY_BLOCK, LATE_BLOCK } from './mainLine';

/** Were there no tasks. With fewer a player who takes their time would outrun the main line, and its functions. */
const MONSTERS_A_LEVEL = 150;
/** After the first hour a level takes so many times its number: somebody who plays an hour a day gains about nine on each. */
const LATE_MONSTERS = 5;
/** Shortly before, each level takes so many more than the last: all at once, a victory would lower the yield. */
const MORE_MONSTERS = 8;
const LATE_LEVEL = BLOCKS.find(({ level }) => level > END_OF_ROAD)?.level ?? END_OF_ROAD;

/** In levels, behind the last block. */
const STEP_BEYOND = 4;

/** After a week a player lacks the cards for another star. The late bosses teach three arts in turn. */
const TAUGHT = [18, 31, 6];

function monstersOf(level: number): number {
  const levelsBefore = Math.max(0, LATE_LEVEL - level);
  return Math.max(MONSTERS_A_LEVEL, LATE_MONSTERS * (level + levelsBefore) - MORE_MONSTERS * levelsBefore);
}

function firstRewardOf({ id, chapter, step }: Block, exp: number): string {
  const [gold, insight] = [`0_1_${10 * chapter}`, `1_0_${Math.round(exp / 10)}`];
  // With a card that stands in for any other.
  if (id >= LATE_BLOCK) return `${gold},${insight},${art(TAUGHT[id % TAUGHT.length] ?? 0)},2_1903_1`;
  const prize = step % 5 === 0 ? '2_1401_1' : `2_${step % 2 ? 1102 : 1104}_${2 + 2 * chapter}`;
  return `${gold},0_0_${500 * id},${insight},${prize}`;
}

/** What one monster yields to whoever has passed the block: it pays for a level that the next one is made for. */
function yieldAfter({ id, level }: Block): string {
  const next = BLOCKS[id]?.level ?? level + STEP_BEYOND;
  return `0_0_${26 + 6 * id},1_0_${Math.round(expOfLevel(next) / monstersOf(next))}`;
}

export default rows(
  HangBlocksSettingLO,
  BLOCKS.map((block) => {
    const { id, chapter, step, level } = block;
    const exp = expOfLevel(level);
    return {
      id,
      nextId: id < BLOCKS.length ? id + 1 : 0,
      chapter,
      // A new player has nothing else to do while the waves come.
      attackNum: Math.min(id, chapter > 1 ? 3 : 2),
      fighterSettingId: bossOf(block),
      lvName: `${chapter}-${step}`,
      attrId: id,
      // The veteran, of level 120, stands before the first late one.
      levelLimit: (chapter > 1 && step % 5 === 0) || id >= FIRST_DAILY_BLOCK ? level - (id === LATE_BLOCK ? 11 : 8) : 1,
      level: id,
      firstReward: firstRewardOf(block, exp),
      idleEnemyReward: yieldAfter(block),
    };
  }),
);
