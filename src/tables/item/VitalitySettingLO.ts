import { GainWays, Jump } from '../core/columns';
import { Cost, Int, Lang, Text, table } from '../core/table';

/** Kinds of stamina. */
export const VitalitySettingLO = table('VitalitySettingLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  url: Text,
  quality: Int,
  gainType: GainWays,
  openFun: Jump,
  limit: Int,
  /** Seconds; 0 when it does not come back by itself. */
  recoveryInterval: Int,
  /** 0 for no limit. */
  dailyBuyLimit: Int,
  costItem: Cost,
});
