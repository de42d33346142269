import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ART_PASSIVES } from '../battle/artPassives';
import {
  ART_PASSIVES_OF_PETS,
  COMPANIONS,
  FIRST_SKILL_LEVELS,
  SKILL_LEVELS,
  SOUL_QUALITY,
  skillPower,
} from './companions';

const ICONS = {
  RAIN: 'sword',
  WATER: 'big-wave',
  TIGER: 'fist',
  SPEAR: 'spear',
  NEEDLES: 'needle-fan',
  ICE: 'ice',
  SUN: 'fire',
  DRAGON: 'dragon',
};

const percent = (level: number) => `${Math.round(skillPower(level) * 100)}%`;

const actives = COMPANIONS.flatMap(({ id, quality, skill, style }) =>
  (quality >= SOUL_QUALITY ? FIRST_SKILL_LEVELS : SKILL_LEVELS).map((level) => ({
    tag: `XIAKE_${id}`,
    level,
    name: skill,
    desc: `施展<color=#b23a2e>${skill}</color>，`,
    buffDesc: `造成${percent(level)}攻击的伤害。`,
    icon: `skill_${ICONS[style]}`,
    skillIds: [`XIAKE_${style}_${level}`],
  })),
);

const passives = ART_PASSIVES_OF_PETS.flatMap(({ buffId, name, icon, artId }, index) => {
  const passive = { name, icon, desc: ART_PASSIVES[artId]?.desc, passiveIds: [`MA_${artId}`] };
  return [
    { ...passive, tag: `XIAKE_PASSIVE_${index}`, level: 1 },
    ...SKILL_LEVELS.map((level) => ({
      ...passive,
      tag: `${buffId}`,
      level,
      buffDesc: `首领战中主角的攻击提高${20 * level}点。`,
      fixedValues: [{ type: 'ATTACK', value: 20 * level }],
    })),
  ];
});

const auras = [1, 2, 3].map((level) => ({
  tag: 'XIAKE_AURA',
  level,
  name: '同仇敌忾',
  desc: `上阵后，首领战中主角的攻击提高<color=#b23a2e>${20 * level}</color>点。`,
  icon: 'skill_flying-flag',
  fixedValues: [{ type: 'ATTACK', value: 20 * level }],
}));

export default rows(
  ModuleSkillConfigLO,
  [...actives, ...passives, ...auras].map((row, index) => ({ id: 1_300_001 + index, ...row })),
);
