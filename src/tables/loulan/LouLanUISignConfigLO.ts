import { Text, table } from '../core/table';

/** How an edition's sign-in looks. */
export const LouLanUISignConfigLO = table('LouLanUISignConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bgImg: Text,
  decrateUpImg: Text,
  itemNoramlBgImg: Text,
  itemSpeBgImg: Text,
  checkImg: Text,
  /** The check mark of the last day. */
  speCheckImg: Text,
  dayColor: Text,
});
