import type { PassiveRow } from '../data/rows';
import { SHPassivePhase } from './SHPassivePhase';

/**
 * Passives of a martial art that run at these phases belong to its skills, and each skill has its own. The defender's
 * start phase isn't included, as the attacker's skill would run them for the defender.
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
