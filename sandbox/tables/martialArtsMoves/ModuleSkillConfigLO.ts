import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ART_PASSIVES } from '../battle/artPassives';
import { MOVES } from '../martialArts/moves';

const moves = MOVES.filter(({ passiveOf }) => passiveOf).flatMap(({ id, name, icon, quality, passiveOf }) =>
  [1, 2, 3, 4, 5].map((level) => ({
    tag: `ZHAOSHI_${id}`,
    level,
    name,
    icon,
    desc: `“${name}·${'一二三四五'[level - 1]}重”首领战中攻击提高${5 * quality * level}点。`,
    buffDesc: ART_PASSIVES[passiveOf]?.desc,
    passiveIds: [`MA_${passiveOf}`],
    fixedValues: [{ type: 'ATTACK', value: 5 * quality * level }],
  })),
);

const masteries = [1, 2].map((level) => ({
  tag: 'MASTERY',
  level,
  name: '触类旁通',
  desc: `“触类旁通”首领战中攻击提高${20 * level}点。`,
  fixedValues: [{ type: 'ATTACK', value: 20 * level }],
}));

export default rows(
  ModuleSkillConfigLO,
  [...moves, ...masteries].map((skill, index) => ({ id: 900_001 + index, ...skill })),
);
