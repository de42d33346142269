import { values } from '#tables/core/TableWriter';
import { EndlessValueConfigLO } from '#tables/endlessTrial/EndlessValueConfigLO';

export default values(EndlessValueConfigLO, {
  AUTO_CONDITION_ID: 'ENDLESS_AUTO',
  PRESET_CONDITION_ID: 'ENDLESS_PRESET',
});
