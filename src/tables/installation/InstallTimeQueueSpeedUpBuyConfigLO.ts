import { Int, table } from '../core/table';

/** The goods that sell each speed-up item. */
export const InstallTimeQueueSpeedUpBuyConfigLO = table('InstallTimeQueueSpeedUpBuyConfigLO', {
  id: Int,
  costMallId: Int,
});
