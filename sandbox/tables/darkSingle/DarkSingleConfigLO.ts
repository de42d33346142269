import { rows } from '#tables/core/TableWriter';
import { DarkSingleConfigLO } from '#tables/darkSingle/DarkSingleConfigLO';
import { STAGES } from './dreams';

export default rows(
  DarkSingleConfigLO,
  STAGES.map(({ id, name, level, monsterId, figure }) => ({
    id,
    name,
    singleDesc: `第${id}关`,
    cardBgImg: `dream_card_${id}`,
    cardRoleImg: `card_${figure}`,
    fakeReward: id % 2 ? '2_3901_1' : '2_1923_1',
    monsterLevel: level,
    monsterId,
  })),
);
