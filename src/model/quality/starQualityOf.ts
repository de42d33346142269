import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';

/** Martial arts that begin with fewer stars than this keep their first quality, however many they gain. */
export const INIT_STAR = 4;

/** The quality row of a kind of martial art with this many stars. */
export function starQualityOf(baseId: number, star: number) {
  const firstStar = MartialArtsStarConfigLO.getMultiOne(['baseId'], [baseId])?.star ?? star;
  return MartialArtsStarQualityConfigLO.get(firstStar < INIT_STAR ? firstStar : star);
}
