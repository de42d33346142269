import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { LOTTERY_LEVEL as level, Ticket } from './pools';

const paidWith = (ticket: number) => ({ currencyTypes: [`2_${ticket}_true`, '0_1_true'] });

const ARTS = 'MARTIAL_ARTS_LOTTERY_ENTER';

export default [
  ui('LOTTERY', '奇遇', { emblem: 'scroll-unfurled', level }),
  // Each tab of the window has a wallet of its own.
  ui(ARTS, '求学', { emblem: 'pagoda', level, box: 'LOTTERY', sort: 10, currencyTypes: [] }),
  ui('HERO_NORMAL_LOTTERY', '藏经阁', { emblem: 'pagoda', level, box: ARTS, sort: 1, ...paidWith(Ticket.ARTS) }),
  ui('MARTIAL_ARTS_WISH_LOTTERY', '许愿池', {
    emblem: 'asian-lantern',
    level: 30,
    box: ARTS,
    sort: 2,
    ...paidWith(Ticket.WISH),
  }),
  ui('MARTIAL_ARTS_CAMP_LOTTERY', '四大派', {
    emblem: 'crossed-swords',
    level: 25,
    box: ARTS,
    sort: 3,
    ...paidWith(Ticket.CAMP),
  }),
  ui('ZHAOSHI_MODULE_LOTTERY', '领悟', {
    emblem: 'meditation',
    level: 15,
    box: 'LOTTERY',
    sort: 20,
    ...paidWith(Ticket.MOVE),
  }),
  ui('PET_SUMMON', '招募', {
    emblem: 'two-shadows',
    level: levelOf('PET'),
    box: 'LOTTERY',
    sort: 30,
    ...paidWith(Ticket.COMPANION),
  }),
];
