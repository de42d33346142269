import { Lang, Text, table } from '../core/table';

/** Heads of paper-doll figures, and the clothes and hair that go with them. */
export const ZhiWawaSkinConfigLO = table('ZhiWawaSkinConfigLO', {
  /** Name of the head. */
  id: Text,
  name: Lang,
  /** Picture of the head. */
  icon: Text,
  spineQ: Text,
  spineH: Text,
  body: Text,
  wuqi: Text,
});
