import { rows } from '#tables/core/TableWriter';
import { RewardItemLO } from '#tables/item/RewardItemLO';

export default rows(RewardItemLO, [
  {
    id: 'CURRENCY_0',
    name: '铜钱',
    desc: '江湖通用的铜钱，升级功法、冲击穴位都离不开它。',
    url: 'coin_copper',
    quality: 1,
    openFun: 'HANG_SWEEP',
    gainType: [{ type: 'MAIN_ENTER', actionName: '闯荡' }],
  },
  {
    id: 'CURRENCY_1',
    name: '元宝',
    desc: '成色十足的元宝，可在商城换取珍宝。',
    url: 'yuanbao',
    quality: 4,
    openFun: 'CHARGE',
    gainType: [
      { type: 'CHARGE', actionName: '充值' },
      { type: 'DAILY_TASK_ENTER', actionName: '前往' },
    ],
  },
  { id: 'EXP_0', name: '经验', desc: '行走江湖的阅历，积满便可升级。', url: 'ware_book_blue_历', quality: 2 },
  { id: 'VIP_EXP_0', name: '贵宾经验', desc: '提升贵宾等级。', url: 'ware_token_gold_贵', quality: 3 },
  {
    id: 'CORPS_RESOURCE_0',
    name: '帮派活跃',
    desc: '众人同心，帮派便日益兴旺。',
    url: 'ware_lantern_red_帮',
    quality: 2,
  },
  { id: 'TIME_QUEUE_0', name: '工匠', desc: '多一名工匠，便能多动工一处。', url: 'hammer-nails', quality: 2 },
]);
