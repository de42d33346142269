import { dict, Int, table } from '../core/table';

/** The levels of the draw of hidden weapons. */
export const DartsLotteryConfigLO = table('DartsLotteryConfigLO', {
  id: Int,
  /** The experience that leads to the next level; 0 at the top. */
  exp: Int,
  /** Weights by quality. */
  qualityInfo: dict(Int),
});
