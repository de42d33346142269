import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

const emblem = 'devil-mask';
const together = { emblem, condition: `LEVEL_${levelOf('FAMOUS_BOSS')}` };

/** The event has a card while it is awaited, another that leads into it, and a button while players gather. */
export default [
  ui('FAMOUS_BOSS', '天魔入侵', { emblem, type: 'SWIPER_LEFT', sort: 10 }),
  ui('FAMOUS_BOSS_SWIPER', '天魔将至', { ...together, type: 'SWIPER_LEFT', sort: 11 }),
  ui('FAMOUS_BOSS_TOFACE', '天魔将至', { ...together, type: 'LEFT_IN', sort: 505 }),
  ui('FAMOUS_BOSS_RANK_REW', '天魔入侵|排名奖励'),
];
