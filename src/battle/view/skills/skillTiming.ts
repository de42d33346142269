import type { SkillEditorSkillCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActor } from '../actors/BattleActor';
import { BezierMoveComp } from '../actors/BezierMoveComp';
import { BattleMath } from '../base/BattleMath';

/** Shorter waits are skipped, as they would take less than one frame. */
export const SHORTEST_WAIT_MS = 33;

/** Flight time of the skill's bullet to its target. Undefined without a bullet or a target. */
export function bulletFlightMs(
  skill: SkillEditorSkillCfg,
  caster: BattleActor,
  target: BattleActor | null | undefined,
): number | undefined {
  const bullet = skill.hasBulletEffect() && skill.findBulletEffect();
  if (!bullet || !target) return undefined;
  return BezierMoveComp.flightTime(BattleMath.calcDistance(caster.x, caster.y, target.x, target.y), bullet);
}
