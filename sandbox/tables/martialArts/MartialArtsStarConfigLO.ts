import { rows } from '#tables/core/TableWriter';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { DAMAGE_PER_STAR, lastStarOf, MARTIAL_ARTS, type MartialArt, starId } from './martialArts';

/** The cards that lead from a star to the next. */
function cardCosts(art: MartialArt, star: number) {
  const same = (ofStar: number, count: number) => ({ star: ofStar, baseId: art.id, count });
  const alike = (ofStar: number, count: number) => ({ star: ofStar, type: art.isGreat ? '' : art.type, count });
  const any = (ofStar: number, count: number) => ({ star: ofStar, count });
  const byStar = {
    3: [same(3, 2)],
    4: art.star === 4 ? [same(4, 1), alike(4, 2)] : [alike(4, 3)],
    5: [same(5, 1), alike(5, 1)],
    6: [any(5, 2)],
    7: [same(5, 1), any(5, 2)],
    8: [same(5, 1), any(6, 1)],
    9: [same(5, 2), any(6, 1)],
  };
  return Object.entries(byStar).find(([from]) => Number(from) === star)?.[1];
}

/** Life, attack and defence for this many points. */
const attrs = (points: number) => [
  { type: 'HP', value: Math.round(12 * points) },
  { type: 'ATTACK', value: Math.round(points) },
  { type: 'DEFEND', value: Math.round(points / 3) },
];

/** What one level gives. Also the commonest card adds enough attack to be seen in a newcomer's blows. */
const growth = (star: number, weight: number) => [
  { type: 'HP', value: Math.round(7 * star * weight) },
  { type: 'ATTACK', value: Math.round((3.5 + 0.4 * star) * weight) },
  { type: 'DEFEND', value: Math.round((0.7 * star * weight) / 3) },
];

function starRow(art: MartialArt, star: number) {
  const gained = star - art.star;
  const isLast = star === lastStarOf(art);
  const weight = (art.isGreat ? 1.25 : 1) * (art.power > 0 ? 1 : 0.5);
  return {
    id: starId(art.id, star),
    baseId: art.id,
    star,
    maxLevel: 30 + 10 * star,
    upStarCosts: isLast ? undefined : cardCosts(art, star),
    costs: isLast ? undefined : `0_0_${5000 * star}`,
    fixedValues: [...attrs(6 * star * weight), { type: 'SPEED', value: art.type === 'QING_GONG' ? 3 : 1 }],
    growthRate: growth(star, weight),
    handbookValues: [{ type: 'HP', value: 20 * star }],
    queotiety: `${(DAMAGE_PER_STAR * gained).toFixed(1)},0`,
    cd: art.cdMs,
    costMp: 100,
    skillTag2Lv: { [art.id]: star },
  };
}

export default rows(
  MartialArtsStarConfigLO,
  MARTIAL_ARTS.flatMap((art) =>
    Array.from({ length: lastStarOf(art) - art.star + 1 }, (_, gained) => starRow(art, art.star + gained)),
  ),
);
