import { Int, table } from '../core/table';

/** For each speed-up item the row of `GoodsSettingLO` that sells it. */
export const InstallTimeQueueSpeedUpBuyConfigLO = table('InstallTimeQueueSpeedUpBuyConfigLO', {
  id: Int,
  costMallId: Int,
});
