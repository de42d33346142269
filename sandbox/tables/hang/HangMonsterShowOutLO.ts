import { rows } from '#tables/core/TableWriter';
import { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';
import { CHAPTERS, figureOf } from './mainLine';
import { WAVES, type Wave, waveColumns } from './waves';

const LAST_WAVE: Wave = [
  [1, 1, 2],
  [9, 1, 1],
];

export default rows(
  HangMonsterShowOutLO,
  CHAPTERS.flatMap((chapter) =>
    [...WAVES, LAST_WAVE].map((wave, index) => ({
      id: 10 * chapter + index + 1,
      ...waveColumns(wave, (kind) => figureOf(chapter, kind)),
    })),
  ),
);
