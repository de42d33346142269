import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { DAMAGE_PER_STAR, lastStarOf, MARTIAL_ARTS, type MartialArt, starId } from '../martialArts/martialArts';
import { ART_EFFECTS } from './artEffects';
import { ART_PASSIVES } from './artPassives';

/** In percent, for each level of an art that assists. */
const ASSISTANCE = {
  // A fighter turns to the skill of the footwork only when no other is ready.
  QING_GONG: { attribute: 'DODGE', name: '闪避', percent: 0.5, moment: '在其他招式都冷却时施展，' },
  XIN_FA: { attribute: 'HEAL_BONUS', name: '治疗加成', percent: 5, moment: '' },
} as const;

/** What the skill does at a level, which is the art's star. */
function levelOf({ type, star, power }: MartialArt, level: number) {
  if (type !== 'QING_GONG' && type !== 'XIN_FA') {
    const percent = Math.round(power * 100 * (1 + DAMAGE_PER_STAR * (level - star)));
    return { text: `造成${percent}%攻击的伤害。` };
  }
  const { attribute, name, percent, moment } = ASSISTANCE[type];
  return {
    text: `${moment}回复生命。首领战中${name}提高${percent * level}%。`,
    fixedValues: [{ type: attribute, value: (percent * level) / 100 }],
  };
}

export default rows(
  ModuleSkillConfigLO,
  MARTIAL_ARTS.flatMap((art) =>
    Array.from({ length: lastStarOf(art) - art.star + 1 }, (_, gained) => {
      const { id, type, skill, star } = art;
      const { text, fixedValues } = levelOf(art, star + gained);
      return {
        id: starId(id, star + gained),
        tag: `${id}`,
        level: star + gained,
        name: skill,
        desc: [`“${skill}”`, text, ART_EFFECTS[id]?.desc ?? ''].join(''),
        icon: `skill_${id}`,
        quailty: star - 1,
        buffDesc: ART_PASSIVES[id]?.desc,
        // Fighters that are made from tables have their normal attack from their footwork.
        skillIds: type === 'QING_GONG' ? [`MA_${id}`, 'DAO_NORMAL'] : [`MA_${id}`],
        passiveIds: ART_PASSIVES[id] ? [`MA_${id}`] : [],
        fixedValues,
      };
    }),
  ),
);
