import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { DAMAGE_PER_STAR, MARTIAL_ARTS, MAX_STAR } from '../martialArts/martialArts';
import { ART_EFFECTS } from './artEffects';
import { ART_PASSIVES } from './artPassives';

export default rows(
  ModuleSkillConfigLO,
  MARTIAL_ARTS.flatMap(({ id, type, skill, star, power }) =>
    Array.from({ length: MAX_STAR }, (_, index) => ({
      id: id * 100 + index + 1,
      tag: `${id}`,
      level: index + 1,
      name: skill,
      desc: [
        `“${skill}”`,
        power > 0
          ? `造成${Math.round(power * 100 * (1 + DAMAGE_PER_STAR * Math.max(0, index + 1 - star)))}%攻击的伤害。`
          : '回复生命。',
        ART_EFFECTS[id]?.desc ?? '',
      ].join(''),
      icon: `skill_${id}`,
      quailty: star - 1,
      buffDesc: ART_PASSIVES[id]?.desc,
      // Fighters that are made from tables have their normal attack from their footwork.
      skillIds: type === 'QING_GONG' ? [`MA_${id}`, 'DAO_NORMAL'] : [`MA_${id}`],
      passiveIds: ART_PASSIVES[id] ? [`MA_${id}`] : [],
    })),
  ),
);
