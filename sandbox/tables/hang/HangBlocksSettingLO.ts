import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';

const BLOCKS_OF_CHAPTER = 10;
const BLOCKS = 40;

export default rows(
  HangBlocksSettingLO,
  Array.from({ length: BLOCKS }, (_, index) => {
    const chapter = Math.floor(index / BLOCKS_OF_CHAPTER) + 1;
    return {
      id: index + 1,
      nextId: index + 1 < BLOCKS ? index + 2 : 0,
      chapter,
      attackNum: 3,
      fighterSettingId: Math.min(30, index + 1),
      lvName: `${chapter}-${(index % BLOCKS_OF_CHAPTER) + 1}`,
      attrId: index + 1,
      levelLimit: 1,
      level: index + 1,
      firstReward: `0_0_${1000 * (index + 1)},1_0_${200 * (index + 1)}`,
    };
  }),
);
