import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('MALL_ENTER', '商城', {
    emblem: 'shop',
    type: 'More',
    sort: 50,
    box: 'CULTIVATE_ENTER',
    currencyTypes: [],
  }),
  ui('MALL_BARTER', '易物摊', { emblem: 'swap-bag', level: levelOf('MALL_ENTER') }),
  ui('MALL_CORPS', '帮派坊', { emblem: 'tattered-banner', level: levelOf('CORPS') }),

  ui('VITALITY_BUY', '即刻补充', { emblem: 'tea', currencyTypes: [] }),

  ui('CHARGE_CARD', '月卡', {
    emblem: 'moon',
    type: 'RIGHT_IN',
    sort: 5,
    linkRedPointID: 'CHARGE_CARD_RED',
  }),
  ui('NORMAL_CARD', '侠客月卡', { emblem: 'moon' }),
  ui('SUPER_CARD', '至尊卡', { emblem: 'sea-dragon' }),
  ui('ADVERTISMENT_CARD', '逍遥卡', { emblem: 'feather', level: levelOf('CHARGE_CARD'), type: 'RIGHT_IN', sort: 11 }),
  ui('VIP_CUSTOMER', '专属客服', { emblem: 'conversation' }),
];
