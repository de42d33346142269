import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { moduleSkill } from '#tables/battle/moduleSkill';
import type { ConfigDict } from '#tables/core/ConfigDict';

interface SkillTexts {
  readonly desc: string;
  readonly buffDesc?: string;
}

/** What a skill does, with the effects that it leaves on a fighter. */
export function skillText({ desc, buffDesc }: SkillTexts): string {
  return desc + (buffDesc ?? '');
}

/** The texts of several skills, given as tag and level, one below the other. A skill without a row is left out. */
export function skillTexts(levels: ConfigDict<number> | undefined): string {
  const texts: string[] = [];
  levels?.forEach((tag, level) => {
    const row = moduleSkill(tag, level);
    if (row) texts.push(skillText(row));
    else if (PlatformInfo.isDebug) App.log.warn(`找不到tag为${tag},level为${level}的ModuleSkillConfigLO表`);
  });
  return texts.join('\n');
}
