import { values } from '#tables/core/TableWriter';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';

export default values(SocialityGlobalSettingLO, { FRIEND_COUNT_LIMIT: 30, Receive_Point_Limit: 10, PAGE_SIZE: 10 });
