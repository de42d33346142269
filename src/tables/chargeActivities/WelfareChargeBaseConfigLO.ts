import { dict, Int, Text, table } from '../core/table';

/** Welfare charges, by their activity. */
export const WelfareChargeBaseConfigLO = table('WelfareChargeBaseConfigLO', {
  id: Int,
  /** The functions that it recommends, each with an icon in place of its own. */
  uiids: dict(Text),
});
