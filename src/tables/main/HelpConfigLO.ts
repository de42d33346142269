import { Lang, Text, table } from '../core/table';

/** Help texts; the id is a UI id and "_HELP". */
export const HelpConfigLO = table('HelpConfigLO', {
  id: Text,
  desc: Lang,
  content: Lang,
});
