import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const TAB = { box: 'FIRST_RANK', level: levelOf('FIRST_RANK'), currencyTypes: [] };

export default [
  ui('FIRST_RANK', '风云榜', { emblem: 'podium-winner', type: 'More', sort: 40 }),
  ui('ULTIMATE_LEARNING_RANK', '风云榜|绝学', { ...TAB, emblem: 'secret-book', sort: 1 }),
  ui('PET_RANK', '风云榜|侠客', { ...TAB, emblem: 'two-shadows', sort: 2 }),
  ui('FIRST_RANK_TASK', '首达成就', { currencyTypes: [] }),
];
