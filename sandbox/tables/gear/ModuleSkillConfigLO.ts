import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { SOUL_SKILLS, SOUL_SUITS } from './souls';

const FIRST_ID = 74_000_001;
const percent = (share: number) => `${Number((100 * share).toFixed(2))}%`;

const ofSuits = SOUL_SUITS.flatMap(({ type, name, bonuses }) =>
  bonuses.map(([attr, attrName, value], index) => ({
    tag: `SOUL_${type}`,
    level: index + 1,
    name,
    desc: `${attrName}+${percent(value)}`,
    fixedValues: [{ type: attr, value }],
  })),
);

const ofSingles = Object.entries(SOUL_SKILLS).flatMap(([name, [attr, attrName, share]]) =>
  [1, 2, 3].map((level) => ({
    tag: `SOUL_${attr}`,
    level,
    name,
    desc: `【${name}】${attrName}提升${percent(share * level)}`,
    fixedValues: [{ type: attr, value: share * level }],
  })),
);

export default rows(
  ModuleSkillConfigLO,
  [...ofSuits, ...ofSingles].map((row, index) => ({ id: FIRST_ID + index, ...row })),
);
