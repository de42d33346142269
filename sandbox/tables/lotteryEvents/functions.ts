import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { INSIGHT, JADE_SLIP } from './activities';

const THEME = { box: 'THEME_BOX', level: levelOf('THEME_BOX'), currencyTypes: ['0_1_true', `2_${INSIGHT}_true`] };
const FLIP = { level: levelOf('LOTTERY_SELECT_BOX'), currencyTypes: ['0_1_true', `2_${JADE_SLIP}_true`] };

export default [
  ui('THEME_BOX', '绝学现世', { emblem: 'condor-emblem', type: 'LEFT_IN', sort: 201 }),
  ui('THEME_LOTTERY_MAIN', '绝学现世|参悟', { ...THEME, emblem: 'condor-emblem', sort: 10 }),
  ui('THEME_TRIAL', '魔头试炼|试炼', { ...THEME, emblem: 'oni', sort: 20 }),
  ui('THEME_FUND_GIFT', '升星有礼|升星', { ...THEME, emblem: 'stars-stack', sort: 30 }),
  ui('THEME_SIGN', '七日参悟|签到', { ...THEME, emblem: 'brush-ink', sort: 50 }),
  ui('THEME_TASK', '修炼任务|任务', { ...THEME, emblem: 'meditation', sort: 60 }),
  ui('THEME_BOOST', '助力礼包', { level: THEME.level }),
  ui('THEME_TRIAL_RANK_REW', '排名奖励'),

  ui('LOTTERY_SELECT_BOX', '玲珑牌局', { emblem: 'card-random', type: 'LEFT_IN', sort: 203 }),
  ui('LOTTERY_SELECT', '玲珑牌局|翻牌', { ...FLIP, emblem: 'card-random', box: 'LOTTERY_SELECT_BOX' }),
  ui('LOTTERY_SELECT_TASK', '牌局任务', { level: FLIP.level, currencyTypes: [] }),

  ui('THOUSAND_LOTTERY', '百抽', { emblem: 'card-draw', type: 'LEFT_IN', sort: 205, currencyTypes: [] }),
  ui('THOUSAND_LOTTERY_MAIN', '送百抽', { level: levelOf('THOUSAND_LOTTERY') }),
];
