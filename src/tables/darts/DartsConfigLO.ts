import { GainWays } from '../core/columns';
import { Bool, Int, Lang, Text, table } from '../core/table';

/** Hidden weapons. */
export const DartsConfigLO = table('DartsConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  quality: Int,
  icon: Text,
  sort: Int,
  spineName: Text,
  hasEnterSpine: Bool,
  report: Text,
  defaultPreset: Int,
  /** Fragments that make one. */
  compositeNum: Int,
  showAct: Bool,
  /** Where its fragments come from. */
  gainType: GainWays,
});
