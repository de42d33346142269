import { Bool, Cost, Int, Text, table } from '../core/table';

/** Lucky wheels, by activity id. */
export const LuckyWheelBaseConfigLO = table('LuckyWheelBaseConfigLO', {
  id: Int,
  lotteryCost: Cost,
  /** Charges count from 0 again each day. */
  dailyResetMoney: Bool,
  /** Whether the spin may be skipped. */
  showJump: Bool,
  titleImg: Text,
});
