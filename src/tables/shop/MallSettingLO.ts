import { Int, Lang, list, Text, table } from '../core/table';

/** The malls. Those of one `mallType` share a tab of the mall scene. */
export const MallSettingLO = table('MallSettingLO', {
  id: Text,
  mallType: Text,
  /** The name of the type's tab, while this mall is the first of its type; without one, `tabName` stands there. */
  name: Lang,
  tabName: Lang,
  desc: Lang,
  /** The emblem on its banner. */
  icon: Text,
  sort: Int,
  /** A mall of type "A" is never listed. */
  abType: Text,
  lockKey: Text,
  /** The shelf: "DEFAULT", "SIX" or "TWO". */
  uiType: Text,
  /** "RANDOM": the server says which goods are on offer. */
  type: Text,
  /** Other than 0: the shelf begins at the last goods that is unlocked. */
  scrollToUnlock: Int,
  /** A row of `TimeSettingLO`. */
  refreshTimeId: Text,
  currencyTypes: list(Text),
  redPoint: Text,
});
