import { Text, table } from '../core/table';

/** How an edition's exchange looks. */
export const LouLanUILimitConfigLO = table('LouLanUILimitConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bannerImg: Text,
  roleImg: Text,
  dkImg: Text,
  itemBgImg: Text,
  itemMaskImg: Text,
  drawImg: Text,
  LimitColor: Text,
});
