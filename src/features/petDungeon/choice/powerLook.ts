import { App } from '#framework/App';
import { skillText } from '#model/tips/skillText';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { PetDungeonSkillConfigLO } from '#tables/petDungeon/PetDungeonSkillConfigLO';
import type { OwnedPower } from '../run/PetDungeonDataMgr';

/** What a card, an icon and its details show of a skill or a buff. */
export interface PowerLook {
  name: string;
  icon: string;
  /** With markup. */
  desc: string;
  quality: number;
}

/** The look of a skill or buff. For one that the tables lack, logs the name of the view and returns nothing. */
export function lookOf({ skillId, buffId }: OwnedPower, view: string): PowerLook | undefined {
  if (skillId) return lookOfSkill(skillId, view);
  return PetDungeonBuffConfigLO.get(buffId) ?? warn(`${view}: 找不到buff配置 id=${buffId}`);
}

/** The look of the martial art's first skill that has a row. */
function lookOfSkill(skillId: number, view: string): PowerLook | undefined {
  const maBaseId = PetDungeonSkillConfigLO.get(skillId)?.maBaseId;
  if (!maBaseId) return warn(`${view}: 找不到技能配置 id=${skillId}`);
  const art = MartialArtsConfigLO.get(maBaseId);
  if (!art) return warn(`${view}: 找不到武学配置 id=${maBaseId}`);
  const { keys = [], values = [] } = art.skillTag2Lv ?? {};
  const skill = keys.map((tag, index) => moduleSkill(tag, values[index])).find((row) => row !== undefined);
  if (!skill) return warn(`MartialArtsConfig表id为${maBaseId}的找不到技能配置`);
  return { name: skill.name, icon: skill.icon, desc: skillText(skill), quality: skill.quailty };
}

function warn(text: string): undefined {
  App.log.warn(text);
}
