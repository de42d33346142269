import { Int, Lang, Text, table } from '../core/table';

/** Heads, clothes and weapons of paper-doll figures. */
export const ZhiWawaSkinConfigLO = table('ZhiWawaSkinConfigLO', {
  id: Int,
  name: Lang,
  head: Text,
  /** Picture of the head. */
  icon: Text,
  spineQ: Text,
  spineH: Text,
  body: Text,
  wuqi: Text,
});
