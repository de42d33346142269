import { constants, Int } from '../core/table';

/** Constants of the world boss. */
export const FamousConfigSettingLO = constants('FamousConfigSettingLO', { FAMOUS_BOSS_CHANNEL_ID: Int });
