import { Bool, Int, Lang, list, Text, table } from '../core/table';

/** Functions of the game by their UI id. */
export const UiSettingLO = table('UiSettingLO', {
  id: Text,
  /** Placement in a menu, and modifiers, joined by ".". */
  type: Text,
  conditionID: Text,
  sort: Int,
  title: Lang,
  isHide: Bool,
  /** UI ids of the children. */
  storageBoxData: list(Text),
  effectUrl: Text,
  /** Title picture and banner, joined by ",". */
  titlePath: Text,
  iconPath: Text,
  gainIcon: Text,
  /** Empty when the UI id itself is the red point's id. */
  linkRedPointID: Text,
  currencyTypes: list(Text),
});
