import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const predestination = { level: levelOf('IMMORTAL_PREDESTINATION'), box: 'IMMORTAL_PREDESTINATION' };

export default [
  ui('MONTH_ACITIVITYS', '充值好礼', { emblem: 'coins-pile', type: 'RIGHT_IN', sort: 30 }),
  ui('CONTINUOUS_CHARGE', '连续充值|连充', {
    emblem: 'waterfall',
    level: levelOf('MONTH_ACITIVITYS'),
    box: 'MONTH_ACITIVITYS',
  }),
  ui('ACCUMULATE_CHARGE_LIST', '累计充值|累充', {
    emblem: 'coins-pile',
    level: levelOf('MONTH_ACITIVITYS'),
    box: 'MONTH_ACITIVITYS',
  }),
  ui('ACCUMULATE_CHARGE_WEEK', '七日累充', { level: levelOf('MONTH_ACITIVITYS'), box: 'ACCUMULATE_CHARGE_LIST' }),
  ui('ACCUMULATE_CHARGE_SEASON', '豪侠累充', { level: levelOf('MONTH_ACITIVITYS'), box: 'ACCUMULATE_CHARGE_LIST' }),
  ui('ACCUMULATE_CHARGE_TEMPLATE', '盛会累充|累充', { emblem: 'chest', level: 35, box: 'THEME_BOX', sort: 90 }),
  ui('WELFARE', '江湖月俸|月俸', { emblem: 'receive-money', box: 'WELFARE_BOX', sort: 40 }),
  ui('RICH_MAN_ACCUMULATE', '扇底藏珍|扇珍', {
    emblem: 'handheld-fan',
    level: levelOf('RICH_MAN_BOX'),
    box: 'RICH_MAN_BOX',
    sort: 80,
  }),

  ui('IMMORTAL_PREDESTINATION', '仙缘奇遇', { emblem: 'heron', type: 'LEFT_IN', sort: 504 }),
  ui('IMMORTAL_PREDESTINATION_TASK', '仙缘奇遇|任务', { emblem: 'heron', level: levelOf('IMMORTAL_PREDESTINATION') }),
  ui('IMMORTAL_PREDESTINATION_SIGN', '仙缘奇遇|签到', { ...predestination, emblem: 'mountain-cave' }),
  ui('IMMORTAL_PREDESTINATION_GIFT', '仙缘奇遇|礼包', { ...predestination, emblem: 'peach' }),
];
