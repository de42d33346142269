import { rows } from '#tables/core/TableWriter';
import { GuideSettingLO } from '#tables/GuideSettingLO';

export default rows(GuideSettingLO, []);
