import { Bool, Float, list, Text, table } from '../core/table';

/** How a skill finds its targets: selectors that each narrow what the one before has found. */
export const HSelectChainConfigLO = table('HSelectChainConfigLO', {
  id: Text,
  selectIds: list(Text),
  /** 0: the skill's own reach. */
  range: Float,
  /** Dead units may be found too. */
  death: Bool,
});
