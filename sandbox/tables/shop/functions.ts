import { ui } from '../../functions/ui';

export default [
  ui('MALL_ENTER', '商城', {
    emblem: 'shop',
    level: 14,
    type: 'More',
    sort: 50,
    box: 'CULTIVATE_ENTER',
    currencyTypes: [],
  }),
  ui('MALL_CORPS', '帮派商店', { emblem: 'tattered-banner', level: 20 }),

  ui('CHARGE_CARD', '月卡', {
    emblem: 'moon',
    level: 19,
    type: 'RIGHT_IN',
    sort: 5,
    linkRedPointID: 'CHARGE_CARD_RED',
  }),
  ui('CHARGE_CARD_LIST', '特权', { emblem: 'wax-seal', level: 19, type: 'RIGHT_IN', sort: 10 }),
  ui('NORMAL_CARD', '侠客月卡'),
  ui('SUPER_CARD', '至尊卡'),
  ui('ADVERTISMENT_CARD', '逍遥卡', { emblem: 'feather', level: 19, type: 'RIGHT_IN', sort: 11 }),
  ui('VIP_CUSTOMER', '专属客服'),
];
