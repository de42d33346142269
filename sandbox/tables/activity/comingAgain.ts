import { FAN_LOTTERY } from '../chargeActivities/activities';
import { DICE_EXCHANGE, DICE_GIFTS, DICE_TASKS } from '../diceBoard/activities';
import { DICE_FUND, UNIVERSE_FUND } from '../fund/funds';
import { GALA_SIGN } from '../gala/activities';
import { JADE_PACKAGES } from '../gifts/activities';
import { KITCHEN } from '../kitchen/kitchen';
import { PLATE_GIFTS, PLATE_TASKS } from '../universePlate/activities';

/** The parts of events that begin anew at their end: without them the next run would have no dice, tokens or jade. */
export const COMING_AGAIN: ReadonlySet<number> = new Set([
  ...[DICE_TASKS, DICE_GIFTS, DICE_EXCHANGE, DICE_FUND, FAN_LOTTERY, KITCHEN],
  ...[PLATE_TASKS, PLATE_GIFTS, UNIVERSE_FUND],
  GALA_SIGN,
  JADE_PACKAGES,
]);
