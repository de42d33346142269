import { Text, table } from '../core/table';

/** How an edition's boost gifts look; the id is that of their own function. */
export const LouLanUIBoostConfigLO = table('LouLanUIBoostConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bgDKimg: Text,
  roleImg: Text,
  timeDiImg: Text,
  /** For each gift: the picture on which it stands, its name and its limit. */
  itemBgImg: Text,
  itemGiftFrontColor: Text,
  itemLimitFrontColor: Text,
});
