import { onSimReset } from '../core/simReset';

/** Distances and switches that the simulation shares with its presentation. */
export const BattleConst = {
  /** Writes the statistics of each battle to the console. */
  LOG: false,
  /** Produces every battle without showing it. */
  ignore: false,
  /** Computes every client battle at once. */
  isQuickBattle: false,
  /** Distance between the two sides, and the least distance of a ranged skill. */
  midDis: 400,
  /** To where a near skill dashes; a dash step is 50 long. */
  nearDis: 150,
  /** Where a jump back ends. */
  farDis: 450,
  /** Ground line. */
  Y: -300,
};

const ORIGINAL = { ...BattleConst };
onSimReset(() => Object.assign(BattleConst, ORIGINAL));
