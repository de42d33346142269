import { levelOf } from '#sandbox/functions/levels';
import type { TrunkPlan } from '../tasks/plans';
import { opening } from '../tasks/road';

const level = levelOf('CORPS');
const join = { level, text: '加入或创建1个帮派', counts: 'CORPS_JOIN', go: 'CORPS', guide: {} };

/** Nobody has to join: the hand leads there until the next level's reward, and the other tasks come once they have. */
export const trunk: TrunkPlan[] = [
  opening(level, '帮派'),
  { ...join, isSilent: true, guide: { template: 'CorpsOneKeyApplyGuide' } },
  join,
  { level, text: '为帮派捐献1次', counts: 'CORPS_DONATE', go: 'CORPS_DONATE', guide: { template: 'CorpsDonateGuide' } },
  {
    level,
    text: '在珍宝阁议价1次',
    counts: 'CORPS_BARGAIN',
    go: 'CORPS_TREASURE',
    guide: { template: 'CorpsBargainDickerGuide' },
  },
];
