import { Plot } from '../guides/plots';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { opening, reach } from '../tasks/road';
import { LOTTERY_LEVEL, Ticket } from './pools';

const tickets = (ticket: number, amount: number) => `2_${ticket}_${amount}`;
const guide = (template: string, param = '') => ({ template, templateComplete: 'MartialArtsLotteryBackGuide', param });

const ARTS = { counts: 'LOTTERY_ARTS', go: 'MARTIAL_ARTS_LOTTERY_ENTER' };

/** A task to look for better arts, now and then, on the way to the last boss. */
const drawTenMore = (level: number, complete: number): TrunkPlan[] => [
  reach(level, tickets(Ticket.ARTS, 10)),
  {
    ...ARTS,
    level,
    text: `在藏经阁研读${complete}次`,
    complete,
    guide: guide('MartialArtsLotteryGuide', 'HERO_NORMAL_LOTTERY,10'),
  },
];

/** Each draw follows the task that brings its tickets. */
export const trunk: TrunkPlan[] = [
  opening(LOTTERY_LEVEL, '奇遇', tickets(Ticket.ARTS, 1)),
  {
    ...ARTS,
    level: LOTTERY_LEVEL,
    order: -1,
    text: '在藏经阁研读1次',
    guide: { ...guide('MartialArtsLotteryGuide', 'HERO_NORMAL_LOTTERY,1'), plotId: Plot.FIRST_DRAW },
  },
  reach(5, tickets(Ticket.ARTS, 10)),
  {
    ...ARTS,
    level: 5,
    order: -1,
    text: '在藏经阁研读10次',
    complete: 10,
    rewards: '2_1102_30',
    guide: { ...guide('MartialArtsLotteryGuide', 'HERO_NORMAL_LOTTERY,10'), plotId: Plot.FIRST_DEFEAT },
  },
  {
    level: 10,
    order: 6,
    text: '招募1次侠客',
    counts: 'LOTTERY_PET_LOTTERY',
    go: 'PET_SUMMON',
    guide: guide('PetLotteryGuide'),
  },
  opening(15, '心法', tickets(Ticket.MOVE, 10)),
  {
    level: 15,
    order: -1,
    text: '领悟10次心法',
    counts: 'LOTTERY_ZHAO_SHI',
    complete: 10,
    go: 'ZHAOSHI_MODULE_LOTTERY',
    rewards: tickets(Ticket.COMPANION, 5),
    guide: guide('MartialArtsZhaoshiLotteryGuide', 'ZHAOSHI_MODULE_LOTTERY,10'),
  },
  ...drawTenMore(55, 20),
  ...drawTenMore(95, 30),
  ...drawTenMore(135, 40),
];

export const daily: DailyPlan[] = [{ ...ARTS, text: '研读3次功法', complete: 3, rewards: tickets(Ticket.ARTS, 1) }];

export const weekly: DailyPlan[] = [{ ...ARTS, text: '研读30次功法', complete: 30, rewards: tickets(Ticket.CAMP, 5) }];
