import { rows } from '#tables/core/TableWriter';
import { HangMonsterConfigLO } from '#tables/hang/HangMonsterConfigLO';
import { CHAPTERS, figureOf } from './mainLine';

/** How tough each kind of a chapter's figures is. */
const TOUGHNESS = { 1: 0.7, 2: 1, 3: 1.4, 9: 3 };

export default rows(
  HangMonsterConfigLO,
  CHAPTERS.flatMap((chapter) =>
    Object.entries(TOUGHNESS).map(([kind, HP]) => ({
      id: figureOf(chapter, Number(kind)),
      modeId: figureOf(chapter, Number(kind)),
      dynamics: { HP, ATTACK: 1, DEFEND: 1, SPEED: 1 },
      isBoss: kind === '9',
    })),
  ),
);
