import type { SkillEditorSkillCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActor } from '../actors/BattleActor';
import { BezierMoveComp } from '../actors/BezierMoveComp';
import { BattleMath } from '../base/BattleMath';

/** Waits that are no longer than this are not worth a frame. */
export const SHORTEST_WAIT_MS = 33;

/** How long the skill's bullet flies to its target; nothing without a bullet or a target. */
export function bulletFlightMs(
  skill: SkillEditorSkillCfg,
  caster: BattleActor,
  target: BattleActor | null | undefined,
): number | undefined {
  const bullet = skill.hasBulletEffect() && skill.findBulletEffect();
  if (!bullet || !target) return undefined;
  return BezierMoveComp.flightTime(BattleMath.calcDistance(caster.x, caster.y, target.x, target.y), bullet);
}
