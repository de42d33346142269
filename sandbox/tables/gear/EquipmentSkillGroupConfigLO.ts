import { rows } from '#tables/core/TableWriter';
import { EquipmentSkillGroupConfigLO } from '#tables/gear/EquipmentSkillGroupConfigLO';
import { SOUL_SKILLS, skillTagOf } from './souls';

export default rows(
  EquipmentSkillGroupConfigLO,
  [1, 2, 3].flatMap((group) =>
    Object.values(SOUL_SKILLS).map(([attr], index) => ({
      id: 10 * group + index,
      group,
      skillTag2Lv: skillTagOf(attr, group),
    })),
  ),
);
