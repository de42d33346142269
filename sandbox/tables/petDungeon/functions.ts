import { ui } from '../../functions/ui';

export default [ui('PET_DUNGEON', '侠客秘境', { emblem: 'footprint' }), ui('PET_DUNGEON_RANK_REW', '秘境奖励|赛季')];
