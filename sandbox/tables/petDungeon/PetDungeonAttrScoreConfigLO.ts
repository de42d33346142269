import { rows } from '#tables/core/TableWriter';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { Item } from './dungeon';

const STAGES = ['初识', '相知', '同心', '共鸣', '化境'];

/** Each stage is followed by two buffs and a reward. The score tells them apart. */
export default rows(
  PetDungeonAttrScoreConfigLO,
  STAGES.flatMap((stageName, index) => {
    const from = 100 + 800 * index;
    const might = index + 1;
    return [
      { id: from, stageName, stage: might, attrs: { ATTACK: 80 * might, HP: 1000 * might, DEFEND: 20 * might } },
      { id: from + 200, buffId: 1 + 2 * index },
      { id: from + 400, rewards: `2_${Item.TOKEN}_${might}` },
      { id: from + 600, buffId: 2 + 2 * index },
    ];
  }),
);
