import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('CHARGE', '充值', { emblem: 'gold-stack', type: 'More', sort: 60 }),
  ui('CHARGE_DIAMOND', '元宝', { emblem: 'gold-stack' }),
  ui('CHARGE_VOUCHER', '金券', { emblem: 'ticket' }),
  ui('LIMIT_PACKAGE', '明珠', { emblem: 'oyster-pearl', level: levelOf('ONE_TIME_ONLY_MALL') }),
  ui('SUPER_WHEEL_CHARGE', '翡翠', { emblem: 'emerald', level: levelOf('SUPER_WHEEL') }),

  ui('CHARGE_DAY_GIFT', '首充', { emblem: 'winged-sword', type: 'RIGHT_OUT', sort: 30 }),
  ui('TIMED_GIFT_BOX', '限时', { emblem: 'hourglass', type: 'LEFT_OUT.STORAGE', sort: 50 }),
  ui('MYSTIC_GIFT', '神秘礼包', { emblem: 'locked-chest', box: 'TIMED_GIFT_BOX', sort: 10 }),
  ui('LIMITTIME_GIFT', '限时特卖', { emblem: 'two-shadows', box: 'TIMED_GIFT_BOX', sort: 20 }),

  ui('SUPER_VALUE', '超值', { emblem: 'price-tag', currencyTypes: [], type: 'RIGHT_IN', sort: 20 }),
  ui('CUSTOM_GIFT', '自选礼包', { emblem: 'open-treasure-chest', type: 'RIGHT_IN', sort: 24 }),
  ui('PERIOD_GIFT', '礼包', { emblem: 'swap-bag', type: 'RIGHT_IN', sort: 12 }),
  ui('PERIOD_GIFT_DAILY', '每日礼包|每日', { emblem: 'sunrise', level: levelOf('PERIOD_GIFT'), box: 'PERIOD_GIFT' }),
  ui('PERIOD_GIFT_WEEK', '每周礼包|每周', {
    emblem: 'swap-bag',
    level: 20,
    box: 'PERIOD_GIFT',
    linkRedPointID: 'PERIOD_GIFT_WEEK_RED',
  }),
  ui('PERIOD_GIFT_MOON', '每月礼包|每月', {
    emblem: 'moon',
    level: 23,
    box: 'PERIOD_GIFT',
    linkRedPointID: 'PERIOD_GIFT_MOON_RED',
  }),
  ui('GROWTH_GIFT', '修行礼包|修行', { emblem: 'bamboo', type: 'RIGHT_IN', sort: 23 }),
  ui('LIMIT_GIFT', '新服礼包|新服', { emblem: 'firework-rocket', box: 'WELFARE_BOX', sort: 60 }),

  ui('ONE_TIME_ONLY_MALL', '限时商城', { emblem: 'oyster-pearl', type: 'RIGHT_IN', sort: 26 }),
  ui('CHARGE_ACH', '累充奖励', { level: levelOf('ONE_TIME_ONLY_MALL') }),
  ui('SUMMER', '盛夏庆典', { emblem: 'lotus', type: 'LEFT_IN', sort: 105 }),
  ui('SUMMER_GIFT', '消暑礼包|礼包', { emblem: 'handheld-fan', level: levelOf('SUMMER'), box: 'SUMMER', sort: 20 }),
  ui('DAY_GIFT', '在线礼包', { emblem: 'kite', level: 12 }),
];
