import { rows } from '#tables/core/TableWriter';
import { TigerActivityConfigLO } from '#tables/smallEvents/TigerActivityConfigLO';
import { SLOT_MACHINE } from './activities';

export default rows(TigerActivityConfigLO, [{ id: SLOT_MACHINE, dailyFreeTimes: 1, costItems: '0_1_60' }]);
