import { rows } from '#tables/core/TableWriter';
import { EvilValleyChapterConfigLO } from '#tables/evilValley/EvilValleyChapterConfigLO';
import { CHAPTERS } from './valley';

/** Where the blocks stand: along the path that is painted on the map, from the valley's mouth upwards. */
export const PLACES: readonly (readonly [number, number])[] = [
  [-196, -200],
  [0, -112],
  [196, -184],
  [196, 72],
  [0, 152],
  [-196, 64],
];

export default rows(
  EvilValleyChapterConfigLO,
  CHAPTERS.map(({ id, names, mainLine, stars }) => ({
    id,
    names,
    mainlineCondition: `${mainLine}`,
    starNum: stars,
    entranceBackground: `evil_valley_banner_${id}`,
    background: `evil_valley_${id}`,
    positions: PLACES,
  })),
);
