import { rows } from '#tables/core/TableWriter';
import { EvilValleyBlockConfigLO } from '#tables/evilValley/EvilValleyBlockConfigLO';
import { boxes } from '../treasureBox/boxes';
import { BLOCKS, COST, StarCondition } from './valley';

export default rows(
  EvilValleyBlockConfigLO,
  BLOCKS.map(({ id, chapter, step, name, monsterId }) => {
    const isBoss = step === 11;
    const coins = (share: number) => `0_0_${20_000 * chapter.id * share}`;
    return {
      id,
      chapter: chapter.id,
      name,
      conditions: Object.values(StarCondition),
      monsterId,
      costItems: COST,
      firstReward: `0_1_${20 * chapter.id + (isBoss ? 100 : 0)},${boxes(Math.min(5, chapter.id + (isBoss ? 2 : 1)), 1)}`,
      oneStarReward: coins(1),
      twoStarReward: `${coins(1)},2_1104_${40 * chapter.id}`,
      threeStarReward: `${coins(2)},2_1104_${40 * chapter.id},${boxes(chapter.id, 1)}`,
      sweepPreviewRewards: `${boxes(Math.min(5, chapter.id + 1), 1)},2_1102_2`,
    };
  }),
);
