import { fieldsOf, flagOf } from '../../core/content';
import type { Id } from '../../core/sameId';
import type { SHSkill } from '../../skill/SHSkill';
import type { SHSkillComp } from '../../skill/SHSkillComp';
import { skillsOf } from '../SHInitEffect';
import type { InitEffects } from '../SHInitHelper';
import { StartEffect } from '../StartEffect';

/** "value,tag" changes the unit's skills with this tag, and "value" those of the effect's martial art. */
function change(
  byTag: (skills: SHSkillComp, tag: Id, value: string) => void,
  bySkill: (skills: SHSkillComp, skill: SHSkill, value: string) => void,
  isTagFirst = false,
): StartEffect {
  return new StartEffect(({ unit, content, maId }) => {
    const fields = fieldsOf(content);
    const [value = '', tag] = isTagFirst && fields.length > 1 ? [fields[1], fields[0]] : fields;
    if (tag !== undefined) byTag(unit.skills, tag, value);
    else for (const skill of skillsOf(unit, maId)) bySkill(unit.skills, skill, value);
  });
}

/** Start effects on a unit's skills. */
export const skillChanges: InitEffects = {
  CHANGE_CD: change(
    (skills, tag, ms) => skills.changeSkillCD(tag, Number(ms)),
    (_skills, skill, ms) => {
      skill.cdTime = Number(ms);
    },
  ),
  CHANGE_CD_PER: change(
    (skills, tag, factor) => skills.changeSkillCDPer(tag, Number(factor)),
    (_skills, skill, factor) => {
      skill.cdTime *= Number(factor);
    },
  ),
  // With a tag, a cost below 1 is a share of the maximum MP. For a martial art it is the plain cost.
  CHANGE_MP: change(
    (skills, tag, cost) => skills.changeSkillMp(tag, Number(cost)),
    (_skills, skill, cost) => {
      skill.costMp = Number(cost);
    },
  ),
  CHANGE_PSY: change(
    (skills, tag, flag) => skills.changeSkillPsy(tag, flagOf(flag)),
    (_skills, skill, flag) => {
      skill.isPhsy = flagOf(flag);
    },
  ),
  CHANGE_SELECT: change(
    (skills, tag, chainId) => skills.changeSkillSelect(tag, chainId),
    (skills, skill, chainId) => skills.setSelector(skill, chainId),
    true,
  ),
};
