import { rows } from '#tables/core/TableWriter';
import { SevenDayConfigLO } from '#tables/sevenDay/SevenDayConfigLO';
import { BASE_ID, SEVEN_DAY } from './sevenDays';

export default rows(SevenDayConfigLO, [{ id: BASE_ID, activityId: SEVEN_DAY, maxScore: 450 }]);
