import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { moduleSkill } from '#tables/battle/moduleSkill';
import type { ConfigDict } from '#tables/core/ConfigDict';

interface SkillTexts {
  readonly desc: string;
  readonly buffDesc?: string;
}

/** What a skill does, with what it leaves behind. */
export function skillText({ desc, buffDesc }: SkillTexts): string {
  return desc + (buffDesc ?? '');
}

/** Skills by their tag and level, one below the other; one without a row is passed over. */
export function skillTexts(levels: ConfigDict<number> | undefined): string {
  const texts: string[] = [];
  levels?.forEach((tag, level) => {
    const row = moduleSkill(tag, level);
    if (row) texts.push(skillText(row));
    else if (PlatformInfo.isDebug) App.log.warn(`找不到tag为${tag},level为${level}的ModuleSkillConfigLO表`);
  });
  return texts.join('\n');
}
