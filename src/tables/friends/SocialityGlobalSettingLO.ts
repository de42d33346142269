import { constants, Int } from '../core/table';

/** Constants of the friends. */
export const SocialityGlobalSettingLO = constants('SocialityGlobalSettingLO', {
  FRIEND_COUNT_LIMIT: Int,
  /** Points that may be drawn in a day. Spelled so in the data. */
  Receive_Point_Limit: Int,
  PAGE_SIZE: Int,
});
