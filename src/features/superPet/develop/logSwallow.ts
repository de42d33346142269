import { App } from '#framework/App';
import type { SkillRecord, SuperPetRecord } from '../records';

const describeSkill = (skill: SkillRecord | null | undefined) =>
  skill?.skillId ? `${skill.skillId}:${skill.skillLevel}` : '无技能';

function describePet({ id, intelligence, activeSkillLevel, skillInfo, swallowSkill }: SuperPetRecord): string {
  const slots = Object.values(skillInfo ?? {}).map(describeSkill);
  const skills = `主动 ${activeSkillLevel}级，被动 ${slots.length}个 [${slots.join(', ')}]`;
  return `${id}：资质 ${intelligence}，${skills}，待替换 ${describeSkill(swallowSkill)}`;
}

/** Logs the devouring pet before and after, for designers in debug builds. */
export function logSwallow(before: SuperPetRecord | undefined, after: SuperPetRecord): void {
  if (App.config?.isDebug && before) App.log.warn(`宠物吞噬结果：\n${describePet(before)}\n${describePet(after)}`);
}
