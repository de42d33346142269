import { rows } from '#tables/core/TableWriter';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MARTIAL_ARTS, MAX_STAR } from './martialArts';

export default rows(
  MartialArtsStarConfigLO,
  MARTIAL_ARTS.flatMap(({ id, star: firstStar, cdMs }) =>
    Array.from({ length: MAX_STAR - firstStar + 1 }, (_, index) => {
      const star = firstStar + index;
      return {
        id: id * 100 + star,
        baseId: id,
        star,
        maxLevel: 30 + 10 * star,
        upStarCosts: `209_${id * 100 + firstStar}_${star}`,
        costs: `0_0_${5000 * star}`,
        fixedValues: [
          { type: 'ATTACK', value: 60 * star },
          { type: 'HP', value: 500 * star },
        ],
        growthRate: [
          { type: 'ATTACK', value: 6 * star },
          { type: 'HP', value: 50 * star },
        ],
        handbookValues: [{ type: 'HP', value: 100 * star }],
        queotiety: `${(0.1 * index).toFixed(1)},0`,
        cd: cdMs,
        costMp: 100,
        skillTag2Lv: { [id]: star },
      };
    }),
  ),
);
