import { dict, Float, Int, table } from '../core/table';

/** What the grand prize adds in a theme's trial, by the stars with which it is deployed. */
export const ThemeTrialAdditionConfigLO = table('ThemeTrialAdditionConfigLO', {
  id: Int,
  activityId: Int,
  star: Int,
  /** Rates by attribute. */
  rateMap: dict(Float),
});
