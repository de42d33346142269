import { Int, table } from '../core/table';

/** The quality that a martial art has at each star; the id is the star. */
export const MartialArtsStarQualityConfigLO = table('MartialArtsStarQualityConfigLO', { id: Int, quality: Int });
