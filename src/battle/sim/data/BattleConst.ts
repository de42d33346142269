import { onSimReset } from '../core/simReset';
import { SHBattleConfig } from './SHBattleConfig';

const SPEED_RATES = [1, 2, 3];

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
  Y: SHBattleConfig.Y,
  /** The camera's field of view in degrees, when nothing draws it closer. */
  cameraNearFov: 45,
  /** Keys of the client data that the server keeps: the speed level, and whether anger is released by itself. */
  ADD_SPEED_KEY: 'BATTLE_ADD_SPEED',
  AUTO_SKILL_KEY: 'BATTLE_AUTO_SKILL',
  /** The playback rate of a speed level from 1 to 3; nothing for a level that was never stored. */
  getSpeedRate: (level: unknown): number | undefined => SPEED_RATES[Number(level) - 1],
};

const ORIGINAL = { ...BattleConst };
onSimReset(() => Object.assign(BattleConst, ORIGINAL));
