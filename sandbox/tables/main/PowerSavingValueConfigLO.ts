import { values } from '#tables/core/TableWriter';
import { PowerSavingValueConfigLO } from '#tables/main/PowerSavingValueConfigLO';

export default values(PowerSavingValueConfigLO, {
  FIRST_NOT_TRIGGER_TIME: 600,
  TIME_BY_TRIGGER_COUNT: [300, 600, 900],
});
