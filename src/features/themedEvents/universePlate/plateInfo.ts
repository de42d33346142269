import { withIds } from '#framework/tally';
import type { TableRow } from '#tables/core/TableRow';
import type { TurntableRewardConfigLO } from '#tables/universePlate/TurntableRewardConfigLO';
import type { PlateInfo } from './records';

export type PlatePrize = TableRow<typeof TurntableRewardConfigLO>;

/** The record after one more draw. */
export function afterDraw(info: PlateInfo, { id, rewardType: isInner, grand }: PlatePrize): PlateInfo {
  const { totalTimes = 0, innerTimes = 0, outerTimes = 0 } = info;
  const next = { ...info, totalTimes: totalTimes + 1 };
  if (isInner) return { ...next, innerTimes: innerTimes + 1 };
  return {
    ...next,
    innerTimes: 0,
    outerTimes: outerTimes + 1,
    outerDraws: withIds(info.outerDraws, id),
    drawOuterGrand: !!info.drawOuterGrand || grand,
  };
}
