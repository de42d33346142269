import type { PassiveRow } from '../data/rows';
import { SHPassivePhase } from './SHPassivePhase';

/**
 * A passive of a martial art that runs at one of these phases belongs to the skills of that art, each of which
 * has its own. The defending start is not among them: there the attacker's skill would run it for the defender.
 */
export const passivePhases: readonly string[] = [
  SHPassivePhase.EFFECT_START,
  SHPassivePhase.EFFECT_ADJUST,
  SHPassivePhase.EFFECT_ADJUST_ENEMY,
  SHPassivePhase.EFFECT_END,
];

export function isSkillBound(row: PassiveRow): boolean {
  return row.phases?.some((phase) => passivePhases.includes(phase)) ?? false;
}
