import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { art } from '../martialArts/martialArts';
import { END_OF_ROAD } from '../tasks/road';
import { BLOCKS, type Block, bossOf, expOfLevel, FIRST_DAILY_BLOCK, LATE_BLOCK } from './mainLine';

/** How many monsters a level would take without tasks. With fewer, a slow player would outrun the main line. */
const MONSTERS_A_LEVEL = 150;
/** After the first hour a level takes this many times its number: an hour of play a day brings about nine levels. */
const LATE_MONSTERS = 5;
/** Just before that, each level takes this many more than the last: a sudden rise would lower the yield. */
const MORE_MONSTERS = 8;
const LATE_LEVEL = BLOCKS.find(({ level }) => level > END_OF_ROAD)?.level ?? END_OF_ROAD;

/** How many levels lie between the last block and what would follow it. */
const STEP_BEYOND = 4;

/** After a week a player lacks the cards for another star. The late bosses teach three arts in turn. */
const TAUGHT = [18, 31, 6];

function monstersOf(level: number): number {
  const levelsBefore = Math.max(0, LATE_LEVEL - level);
  return Math.max(MONSTERS_A_LEVEL, LATE_MONSTERS * (level + levelsBefore) - MORE_MONSTERS * levelsBefore);
}

function firstRewardOf({ id, chapter, step }: Block, exp: number): string {
  const [gold, insight] = [`0_1_${10 * chapter}`, `1_0_${Math.round(exp / 10)}`];
  // The bosses of late blocks also bring a card that stands in for any other.
  if (id >= LATE_BLOCK) return `${gold},${insight},${art(TAUGHT[id % TAUGHT.length] ?? 0)},2_1903_1`;
  const prize = step % 5 === 0 ? '2_1401_1' : `2_${step % 2 ? 1102 : 1104}_${2 + 2 * chapter}`;
  return `${gold},0_0_${500 * id},${insight},${prize}`;
}

/** What one monster yields to a player who has passed the block: it pays for a level that the next one is made for. */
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
      // At first the boss comes after few waves, as a new player has nothing else to do meanwhile.
      attackNum: Math.min(id, chapter > 1 ? 3 : 2),
      fighterSettingId: bossOf(block),
      lvName: `${chapter}-${step}`,
      attrId: id,
      // The veteran stands before the first late block.
      levelLimit: (chapter > 1 && step % 5 === 0) || id >= FIRST_DAILY_BLOCK ? level - (id === LATE_BLOCK ? 11 : 8) : 1,
      level: id,
      firstReward: firstRewardOf(block, exp),
      idleEnemyReward: yieldAfter(block),
    };
  }),
);
