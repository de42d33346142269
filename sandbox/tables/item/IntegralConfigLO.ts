import { rows } from '#tables/core/TableWriter';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';

export default rows(IntegralConfigLO, [
  {
    id: 1,
    name: '论剑积分',
    desc: '在英雄擂上获得，可在论剑坊兑换。',
    url: 'bronze-cup',
    quality: 2,
    gainType: [{ type: 'ARENA', actionName: '前往' }],
    limit: 99999,
  },
  {
    id: 2,
    name: '活跃度',
    desc: '完成每日任务获得。',
    url: 'lantern',
    quality: 1,
    gainType: [{ type: 'DAILY_TASK_ENTER', actionName: '前往' }],
    limit: 100,
  },
  {
    id: 3,
    name: '帮贡',
    desc: '为帮派出力所得，可在帮派坊兑换。',
    url: 'ware_pendant_red_帮',
    quality: 2,
    gainType: [{ type: 'CORPS', actionName: '前往' }],
  },
]);
