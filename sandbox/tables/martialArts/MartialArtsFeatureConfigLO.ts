import { rows } from '#tables/core/TableWriter';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { lastStarOf, MARTIAL_ARTS, type MartialArt } from './martialArts';

const rate = (type: string, name: string, percent: number) => ({
  fixedValues: [{ type, value: percent / 100 }],
  text: `${name}提高${percent}%`,
});

const skillLevel = ({ id, skill }: MartialArt, level: number) => ({
  skillTag2Lv: { [id]: level },
  text: `「${skill}」升至${level}级`,
});

function featuresOf(art: MartialArt) {
  const byStar = [
    { needStar: 4, ...rate('HIT', '命中', 2) },
    { needStar: 5, ...rate('CRITICAL', '暴击', 3) },
    { needStar: 6, ...skillLevel(art, 6) },
    { needStar: 8, ...rate('CRIT_DAMAGE', '暴击伤害', 10) },
    { needStar: 10, ...skillLevel(art, 10) },
  ].filter(({ needStar }) => needStar >= art.star && needStar <= lastStarOf(art));
  const byStage = [
    { needStage: 3, ...rate('DAMAGE_BOOST', '伤害加成', 1) },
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
