import type { NodeLike } from '#engine/scene/Component';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { ImmortalVoData } from '../ImmortalVoData';
import { ImmortalSkillTips } from './ImmortalSkillTips';

/** Explains an immortal's skill beside what was tapped, if there is one. */
export function showSkillTips(target: NodeLike, immortal: ImmortalVoData | undefined): void {
  const skill = immortal?.skillLo;
  if (skill) void TipsMgr.show(target, ImmortalSkillTips, immortal.lo, skill, immortal.skillLos);
}
