import { Text, table } from '../core/table';

/** How an edition's rewards for charging look. */
export const LouLanUIAccmulateConfigLO = table('LouLanUIAccmulateConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bannerTopImg: Text,
  descDiImg: Text,
  /** For each amount: the picture on which it stands, and its text. */
  itemBgImg: Text,
  frontColor: Text,
});
