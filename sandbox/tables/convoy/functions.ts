import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';
import { AMBUSH } from './convoys';

const level = levelOf('GUARD');

export default [
  ui('GUARD', '押镖', {
    emblem: 'camel',
    type: 'SWIPER_LEFT',
    sort: 30,
    currencyTypes: [`4_${AMBUSH}_true`, '0_1_true'],
  }),
  ui('GUARD_PERSON_RECORD', '押镖战报|个人', { emblem: 'person' }),
  ui('GUARD_RECORD', '押镖战报|镖车', { emblem: 'escort-cart' }),
  ui('GUARD_BODYGUARD', '加护|护卫', { emblem: 'sword-brandish' }),
  ui('GUARD_INSURANCE', '加护|保险', { emblem: 'shield' }),
  ui('GUARD_PLAYER_RANK', '押镖排行|个人榜', { emblem: 'podium-winner' }),
  ui('GUARD_COPRS_RANK', '押镖排行|帮派榜', { emblem: 'flying-flag' }),
  ui('GUARD_COMMON_GIFT', '镖局好礼', { emblem: 'present', level }),
];
