import { type NameOf, names } from '../data/names';

/** The points of a battle at which passives run. */
export const SHPassivePhase = names(
  /** A scene event. */
  'EVENT',
  /** The unit begins a cast. */
  'SING',
  /** An effect begins on a target. */
  'EFFECT_START',
  'EFFECT_START_DEFENCE',
  /** The hit is computed but can still be changed. */
  'EFFECT_ADJUST',
  'EFFECT_ADJUST_ENEMY',
  'EFFECT_DEFENCE',
  /** The hit was applied. */
  'EFFECT_END',
  /** The unit has lost HP. */
  'COST_HP',
);
export type SHPassivePhase = NameOf<typeof SHPassivePhase>;
