import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { CAMP_LEVELS } from '../martialArts/looks';

const skill = (tag: string, name: string, levels: readonly number[], what: string, type: string, step: number) =>
  levels.map((level) => ({
    tag,
    level,
    name,
    desc: `首领战中${what}提高${step * level}点。`,
    fixedValues: [{ type, value: step * level }],
  }));

export default rows(
  ModuleSkillConfigLO,
  [
    ...skill('CAMP_zheng', '浩然正气', CAMP_LEVELS, '正气护体，防御', 'DEFEND', 20),
    ...skill('CAMP_xie', '燃血诀', CAMP_LEVELS, '燃血催功，攻击', 'ATTACK', 50),
    ...skill('CULTIVATION', '厚积薄发', [1, 2, 3], '厚积薄发，攻击', 'ATTACK', 60),
  ].map((each, index) => ({ id: 910_001 + index, ...each })),
);
