import { ConfirmWin } from '#ui/windows/ConfirmWin';
import type { Sample } from '../Sample';

/** A question with two answers. */
export const sample: Sample = () => {
  ConfirmWin.openTips('强化需要消耗<color=#b23a2e>1200</color>铜钱，成功率<color=#3f7d68>75%</color>，是否继续？');
};
