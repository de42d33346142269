import { ONE_TIME_MALL, PEARL } from '../gifts/activities';
import { CARD_FLIP, INSIGHT, JADE_SLIP, THEME_LOTTERY } from '../lotteryEvents/activities';
import { BELL, EVIL_EXCHANGE, EVIL_HUNT, LOULAN_EXCHANGE, LOULAN_HUNT } from '../loulan/activities';
import { LUCKY_COIN, LUCKY_WHEEL } from '../smallEvents/activities';

/** Items that only some activities take, and the gold for each one that is left once they are over. */
export const TOKENS = [
  { item: INSIGHT, takenBy: [THEME_LOTTERY], gold: 100 },
  { item: JADE_SLIP, takenBy: [CARD_FLIP], gold: 20 },
  { item: BELL, takenBy: [LOULAN_HUNT, EVIL_HUNT, LOULAN_EXCHANGE, EVIL_EXCHANGE], gold: 100 },
  { item: LUCKY_COIN, takenBy: [LUCKY_WHEEL], gold: 100 },
  { item: PEARL, takenBy: [ONE_TIME_MALL], gold: 1 },
] as const;

/** What the item's description says of this gold. */
export const tokenWorth = (item: (typeof TOKENS)[number]['item']) =>
  `活动结束后，每枚折${TOKENS.find((token) => token.item === item)?.gold}元宝。`;
