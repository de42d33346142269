import { realmConditionOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { TALLY, WINE } from './activities';

const condition = realmConditionOf('GALA');
const TAB = { condition, box: 'GALA' };

export default [
  ui('GALA', '满城花宴', { condition, emblem: 'wine-jar', type: 'LEFT_IN', sort: 101 }),
  ui('GALA_MAIN', '满城花宴|花宴', {
    ...TAB,
    emblem: 'wine-jar',
    currencyTypes: [`2_${TALLY}_true`, `2_${WINE}_true`],
    sort: 10,
  }),
  ui('GALA_LIMIT_MALL', '花宴市集|市集', {
    ...TAB,
    emblem: 'swap-bag',
    currencyTypes: [`2_${TALLY}_true`, '0_1_true'],
    sort: 20,
  }),
  ui('GALA_ENVELOPE', '薪火相传|红包', { ...TAB, emblem: 'envelope', currencyTypes: ['0_1_true'], sort: 30 }),
  ui('GALA_INFO', '赴宴须知|须知', { ...TAB, emblem: 'tied-scroll', sort: 40 }),
  ui('GALA_SIGN', '赴宴签到', { condition, emblem: 'scroll-brush' }),
  ui('GALA_RANK_REW', '名次奖励'),
];
