import { ui } from '../../functions/ui';

export default [
  ui('FISSION_INVITE', '邀请', { emblem: 'three-friends', type: 'RIGHT_IN', sort: 80, currencyTypes: [] }),
  ui('SUBSCRIBE_GIFT', '订阅有礼', { emblem: 'ringing-bell', type: 'RIGHT_IN', sort: 81 }),
  ui('ENSHRINE', '收藏有礼', { emblem: 'round-star', type: 'RIGHT_IN', sort: 82 }),
];
