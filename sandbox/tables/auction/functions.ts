import { ui } from '../../functions/ui';

export default [ui('FAMOUS_BOSS_AUCTION', '拍卖行', { emblem: 'gavel', type: 'SWIPER_LEFT', sort: 20 })];
