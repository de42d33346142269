import { rows } from '#tables/core/TableWriter';
import { ThemeTrialBaseConfigLO } from '#tables/lottery/ThemeTrialBaseConfigLO';
import { THEME_LOTTERY, THEME_TRIAL, TRIAL_BOSS } from './activities';

export default rows(ThemeTrialBaseConfigLO, [
  { id: THEME_TRIAL, relatedActivityId: THEME_LOTTERY, monsterId: TRIAL_BOSS },
]);
