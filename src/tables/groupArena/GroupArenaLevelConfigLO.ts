import { Float, Int, list, table } from '../core/table';

/** The levels of the league; the id is the level. */
export const GroupArenaLevelConfigLO = table('GroupArenaLevelConfigLO', {
  id: Int,
  /** The shares of a group that rise and that fall when the season ends. */
  promotionRules: list(Float),
  /** The smallest group from which anybody rises. */
  floorLimit: Int,
});
