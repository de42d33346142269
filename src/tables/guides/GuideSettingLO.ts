import { Bool, Int, Text, table } from '../core/table';

/** Guides that lead the player to a button. */
export const GuideSettingLO = table('GuideSettingLO', {
  id: Int,
  template: Text,
  templateComplete: Text,
  param: Text,
  openId: Text,
  plotId: Int,
  isStrength: Bool,
  isDark: Bool,
});
