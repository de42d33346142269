import { component } from '#engine/scene/ClassRegistry';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { PetDungeonBuffConfigLO } from '#tables/pet/PetDungeonBuffConfigLO';
import { PetDungeonSkillConfigLO } from '#tables/pet/PetDungeonSkillConfigLO';
import { NamedTextTips } from '#ui/tips/NamedTextTips';
import { skillText } from '../skillText';

interface Found {
  readonly skillId?: number;
  readonly buffId?: number;
}

/** A skill or a buff found in the companion dungeon. */
@component('PetDungeonBuffDetailTips')
export class PetDungeonBuffDetailTips extends NamedTextTips {
  setData({ skillId, buffId }: Found): void {
    const skill = skillId ? skillOf(skillId) : undefined;
    const buff = skillId || !buffId ? undefined : PetDungeonBuffConfigLO.get(buffId);
    this.show(skill?.name ?? buff?.name ?? '', skill ? skillText(skill) : (buff?.desc ?? ''));
  }
}

/** The first skill of the martial art that has a row. */
function skillOf(skillId: number) {
  const levels = MartialArtsConfigLO.get(PetDungeonSkillConfigLO.get(skillId)?.maBaseId ?? 0)?.skillTag2Lv;
  return levels?.keys.map((tag, index) => moduleSkill(tag, levels.values[index])).find((row) => row !== undefined);
}
