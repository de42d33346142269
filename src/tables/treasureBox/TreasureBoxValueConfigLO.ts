import { constants, Int } from '../core/table';

export const TreasureBoxValueConfigLO = constants('TreasureBoxValueConfigLO', {
  /** With more score than this, one exchange brings all the boxes that it pays for. */
  ONE_KEY_SCORE: Int,
});
