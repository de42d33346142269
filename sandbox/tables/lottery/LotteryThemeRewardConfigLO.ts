import { rows } from '#tables/core/TableWriter';
import { LotteryThemeRewardConfigLO } from '#tables/lottery/LotteryThemeRewardConfigLO';
import { Ticket } from './pools';

/** Rewards for the wishes alone: any other theme with rewards would light up its banner, and no screen takes them. */
export default rows(LotteryThemeRewardConfigLO, [
  { id: 201, themeId: 2, score: 30, rewards: `2_${Ticket.WISH}_2` },
  { id: 202, themeId: 2, score: 80, rewards: `2_${Ticket.WISH}_5` },
  { id: 203, themeId: 2, score: 150, rewards: `2_${Ticket.WISH}_10` },
]);
