import { onSimReset } from '../core/simReset';
import { SHBattleConfig } from './SHBattleConfig';

const SPEED_RATES = [1, 2, 3];

/** Distances and switches shared by the simulation and its presentation. */
export const BattleConst = {
  /** Writes the statistics of each battle to the console. */
  LOG: false,
  /** Computes battles without showing them. */
  ignore: false,
  /** Computes every client battle at once. */
  isQuickBattle: false,
  /** Distance between the two sides, and the minimum distance of a ranged skill. */
  midDis: 400,
  /** The distance to which a melee skill dashes, in steps of 50. */
  nearDis: 150,
  /** The distance at which a jump back ends. */
  farDis: 450,
  Y: SHBattleConfig.Y,
  /** The camera's field of view in degrees while it isn't zoomed in. */
  cameraNearFov: 45,
  /** Keys of client data kept by the server: the speed level, and whether anger skills are released automatically. */
  ADD_SPEED_KEY: 'BATTLE_ADD_SPEED',
  AUTO_SKILL_KEY: 'BATTLE_AUTO_SKILL',
  /** The playback rate of speed level 1 to 3. Undefined if no level was stored. */
  getSpeedRate: (level: unknown): number | undefined => SPEED_RATES[Number(level) - 1],
};

const ORIGINAL = { ...BattleConst };
onSimReset(() => Object.assign(BattleConst, ORIGINAL));
