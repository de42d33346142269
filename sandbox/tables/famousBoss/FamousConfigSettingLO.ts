import { values } from '#tables/core/TableWriter';
import { FamousConfigSettingLO } from '#tables/famousBoss/FamousConfigSettingLO';

export default values(FamousConfigSettingLO, { FAMOUS_BOSS_CHANNEL_ID: 1 });
