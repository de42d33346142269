import { App } from '#framework/App';
import { skillText } from '#model/tips/skillText';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { PetDungeonSkillConfigLO } from '#tables/petDungeon/PetDungeonSkillConfigLO';
import type { OwnedPower } from '../run/RunValues';

/** What a card, an icon and its details show of a skill or a buff. */
export interface PowerLook {
  name: string;
  icon: string;
  /** With markup. */
  desc: string;
  quality: number;
}

/** Nothing for an id that the tables don't know. */
export function lookOf({ skillId, buffId }: OwnedPower): PowerLook | undefined {
  const look = skillId ? lookOfSkill(skillId) : PetDungeonBuffConfigLO.get(buffId);
  if (!look) App.log.warn(`找不到神通配置 skillId=${skillId} buffId=${buffId}`);
  return look;
}

function lookOfSkill(skillId: number): PowerLook | undefined {
  const skill = skillOf(skillId);
  return skill && { name: skill.name, icon: skill.icon, desc: skillText(skill), quality: skill.quailty };
}

/** The first skill of the martial art that has a row. */
function skillOf(skillId: number) {
  const levels = MartialArtsConfigLO.get(PetDungeonSkillConfigLO.get(skillId)?.maBaseId ?? 0)?.skillTag2Lv;
  return levels?.keys.map((tag, index) => moduleSkill(tag, levels.values[index])).find((row) => row !== undefined);
}
