import { Conditions } from '../core/columns';
import { Bool, Lang, Text, table } from '../core/table';

/** Conditions that functions and rows refer to. */
export const ConditionSettingLO = table('ConditionSettingLO', {
  id: Text,
  conditions: Conditions,
  /** Spelled so in the data. */
  showConditoins: Conditions,
  /** Whether one of the conditions is enough. */
  or: Bool,
  pop: Lang,
  desc: Lang,
});
