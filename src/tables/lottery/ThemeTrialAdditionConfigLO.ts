import { dict, Float, Int, table } from '../core/table';

/** What the grand prize adds in a theme's trial when it is deployed with so many stars. */
export const ThemeTrialAdditionConfigLO = table('ThemeTrialAdditionConfigLO', {
  id: Int,
  activityId: Int,
  star: Int,
  /** Rates by attribute. */
  rateMap: dict(Float),
});
