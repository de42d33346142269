import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const level = levelOf('PET_DUNGEON');

export default [
  // Attributes that can be raised light their own tab, not this button.
  ui('PET_DUNGEON', '侠客秘境', {
    emblem: 'footprint',
    type: 'LEFT_IN',
    sort: 301,
    linkRedPointID: 'PET_DUNGEON_MAIN',
  }),
  ui('PET_DUNGEON_MAIN', '侠客秘境|探索', { emblem: 'footprint', level }),
  ui('PET_DUNGEON_CULTIVATE', '侠客秘境|修炼', { emblem: 'high-kick', level }),
  ui('PET_DUNGEON_RANK_REW', '秘境奖励|赛季', { emblem: 'podium-winner', level }),
];
