import { Float, Int, Lang, list, struct, Text, table } from '../core/table';

/** Privileges of cards and levels. */
export const PrivilegedSettingLO = table('PrivilegedSettingLO', {
  id: Int,
  type: Text,
  desc: Lang,
  effects: list(struct('PrivilegeEffect', { type: Text, target: Text, value: Float })),
});
