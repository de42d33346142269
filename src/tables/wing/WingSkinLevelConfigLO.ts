import { Cost, Int, Lang, table } from '../core/table';

/** The star levels of each skin. */
export const WingSkinLevelConfigLO = table('WingSkinLevelConfigLO', {
  id: Int,
  wingSkinId: Int,
  level: Int,
  /** The cost of the next star. */
  costs: Cost,
  skillLevel: Int,
  skillName: Lang,
  skillDesc: Lang,
});
