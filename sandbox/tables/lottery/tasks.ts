import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { Ticket } from './pools';

const tickets = (ticket: number, amount: number) => `2_${ticket}_${amount}`;
const guide = (template: string, param = '') => ({ template, templateComplete: 'MartialArtsLotteryBackGuide', param });

const ARTS = { counts: 'LOTTERY_ARTS', go: 'MARTIAL_ARTS_LOTTERY_ENTER' };

/** Each draw follows the task that brings its tickets. */
export const trunk: TrunkPlan[] = [
  {
    level: 6,
    order: 5,
    text: '击败5名敌人，得求学帖',
    counts: 'KILL_MONSTER',
    complete: 5,
    rewards: tickets(Ticket.ARTS, 1),
  },
  {
    ...ARTS,
    level: 6,
    order: 6,
    text: '在藏经阁研读1次',
    rewards: tickets(Ticket.ARTS, 10),
    guide: guide('MartialArtsLotteryGuide', 'HERO_NORMAL_LOTTERY,1'),
  },
  {
    ...ARTS,
    level: 6,
    order: 7,
    text: '在藏经阁研读10次',
    complete: 10,
    rewards: '2_1102_30',
    guide: guide('MartialArtsLotteryGuide', 'HERO_NORMAL_LOTTERY,10'),
  },
  {
    level: 10,
    order: 5,
    text: '击败5名敌人，得招募令',
    counts: 'KILL_MONSTER',
    complete: 5,
    rewards: tickets(Ticket.COMPANION, 1),
  },
  {
    level: 10,
    order: 6,
    text: '招募1次侠客',
    counts: 'LOTTERY_PET_LOTTERY',
    go: 'PET_SUMMON',
    rewards: tickets(Ticket.MOVE, 10),
    guide: guide('PetLotteryGuide'),
  },
  {
    level: 15,
    order: 5,
    text: '领悟10次心法',
    counts: 'LOTTERY_ZHAO_SHI',
    complete: 10,
    go: 'ZHAOSHI_MODULE_LOTTERY',
    rewards: tickets(Ticket.COMPANION, 5),
    guide: guide('MartialArtsZhaoshiLotteryGuide', 'ZHAOSHI_MODULE_LOTTERY,10'),
  },
];

export const daily: DailyPlan[] = [{ ...ARTS, text: '研读3次功法', complete: 3, rewards: tickets(Ticket.ARTS, 1) }];

export const weekly: DailyPlan[] = [{ ...ARTS, text: '研读30次功法', complete: 30, rewards: tickets(Ticket.CAMP, 5) }];
