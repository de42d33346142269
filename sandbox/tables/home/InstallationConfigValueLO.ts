import { values } from '#tables/core/TableWriter';
import { InstallationConfigValueLO } from '#tables/home/InstallationConfigValueLO';

export default values(InstallationConfigValueLO, {
  USE_GOLD_SPEED_UP_COSTS: '0_1_1',
  GET_ENTER_PET_EXE: 'PET_SUMMON',
  PURCHASE_TIME_QUEUE_EXE: 'CHARGE_CARD',
});
