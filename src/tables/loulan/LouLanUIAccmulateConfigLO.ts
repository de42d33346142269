import { Text, table } from '../core/table';

/** How an edition's rewards for charging look. */
export const LouLanUIAccmulateConfigLO = table('LouLanUIAccmulateConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bannerTopImg: Text,
  descDiImg: Text,
  /** Of each amount: what it stands on, and its text. */
  itemBgImg: Text,
  frontColor: Text,
});
