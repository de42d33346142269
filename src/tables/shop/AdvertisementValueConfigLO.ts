import { constants, Int, Text } from '../core/table';

export const AdvertisementValueConfigLO = constants('AdvertisementValueConfigLO', {
  /** The condition that opens advertisements at all. */
  OPEN_ID: Text,
  /** Seconds between two advertisements. */
  AD_CD: Int,
});
