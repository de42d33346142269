import { rows } from '#tables/core/TableWriter';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { type ArtElement, type ArtType, lastStarOf, MARTIAL_ARTS, type MartialArt } from './martialArts';

type Gain = readonly [type: string, name: string, percent: number];

/** What makes one kind of art better than another: for those who stay with it to the seventh star. */
const BY_TYPE: Readonly<Record<ArtType, Gain>> = {
  JIAN: ['ACCURACY', '破招', 4],
  DAO: ['PHYS_DAMAGE', '外功加成', 3],
  ZHANG_QUAN: ['SPELL_DAMAGE', '内功加成', 3],
  QUN_GUN: ['THORNS', '反震', 4],
  GUANG: ['DOT', '持续伤害', 10],
  QING_GONG: ['CD_REDUCE', '冷却缩减', 3],
  XIN_FA: ['HP_REGEN', '生命回复', 1],
};

const BY_ELEMENT: Readonly<Record<ArtElement, Gain>> = {
  fire: ['EXTRA_DAMAGE', '追击伤害', 8],
  ice: ['EFFECT_HIT', '效果命中', 4],
  water: ['SHIELD_ADDITION', '护盾加成', 6],
  wind: ['MP_RESTORE_SPEED', '回气速度', 3],
  earth: ['PHYS_RESIST', '外功减免', 2],
  thunder: ['ANGER_BONUS', '怒气加成', 5],
  poison: ['UN_DOT', '持续减免', 8],
  light: ['UN_EFFECT_HIT', '效果抵抗', 4],
  dark: ['MAGIC_RESIST', '内功减免', 2],
};

const rate = (...[type, name, percent]: Gain) => ({
  fixedValues: [{ type, value: percent / 100 }],
  text: `${name}提高${percent}%`,
});

const skillLevel = ({ id, skill }: MartialArt, level: number) => ({
  skillTag2Lv: { [id]: level },
  text: `“${skill}”升至${level}级`,
});

function featuresOf(art: MartialArt) {
  const byStar = [
    { needStar: 4, ...rate('HIT', '命中', 2) },
    { needStar: 5, ...rate('CRITICAL', '暴击', 3) },
    { needStar: 6, ...skillLevel(art, 6) },
    { needStar: 7, ...rate(...BY_TYPE[art.type]) },
    { needStar: 8, ...rate('CRIT_DAMAGE', '暴击伤害', 10) },
    { needStar: 10, ...skillLevel(art, 10) },
  ].filter(({ needStar }) => needStar >= art.star && needStar <= lastStarOf(art));
  const byStage = [
    { needStage: 3, ...rate('DAMAGE_BOOST', '伤害加成', 1) },
    { needStage: 4, ...rate(...BY_ELEMENT[art.element]) },
    { needStage: 6, ...rate('DAMAGE_REDUCE', '伤害减免', 1) },
  ];
  return [
    ...byStar.map(({ text, ...row }) => ({ ...row, desc: `${row.needStar}星：${text}` })),
    ...byStage.map(({ text, ...row }) => ({ ...row, desc: `${row.needStage}阶：${text}` })),
  ];
}

export default rows(
  MartialArtsFeatureConfigLO,
  MARTIAL_ARTS.flatMap((art) =>
    featuresOf(art).map((row, index) => ({ id: art.id * 100 + index + 1, baseId: art.id, ...row })),
  ),
);
