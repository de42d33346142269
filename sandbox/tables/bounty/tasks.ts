import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('JIANGHU_ORDER');

export const trunk: TrunkPlan[] = [
  opening(level, '江湖悬赏'),
  {
    level,
    text: '参与1次江湖悬赏',
    counts: 'BOUNTY_FIGHT',
    go: 'JIANGHU_ORDER',
    guide: { template: 'JiangHuOrderAttackGuide' },
  },
];

export const weekly: DailyPlan[] = [
  { text: '参与5次江湖悬赏', counts: 'BOUNTY_FIGHT', complete: 5, go: 'JIANGHU_ORDER' },
];
