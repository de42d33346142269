import { Drawing } from '../Drawing';
import type { Effect } from './EffectPart';

const SKIN = '#f6dfc3';
const CINNABAR = '#b23a2e';
const GOLD = '#c9a24b';
const WOOD = '#5b3a2e';

/** The guide's hand: its fingertip is on the origin, its sleeve at the lower right. */
export function pointingHand(): Effect {
  const circle = Array.from({ length: 13 }, (_, i) => [Math.cos(i * 0.52) * 40, Math.sin(i * 0.52) * 40] as const);
  const hand = new Drawing()
    .form(
      '0 2, 7 -5, 28 9, 42 18, 52 11, 61 16, 70 15, 78 23, 87 26, 96 46, 100 58!, 72 84!, 50 76, 28 68, 20 58, 27 53, 41 56, 38 38, 18 19',
      SKIN,
      2.6,
    )
    .stroke('43 19, 50 26, 54 31', 2)
    .stroke('61 17, 66 24, 68 30', 2)
    .stroke('78 24, 81 30, 82 36', 2)
    .form('102 48!, 128 70, 134 82!, 112 104, 92 114!, 76 102, 62 86!, 84 70', CINNABAR, 2.6)
    .stroke('104 55, 88 75, 69 89', 4, GOLD);
  return {
    parts: [
      { drawing: new Drawing().glow(0, 0, 52, '#fff', 0.7), isLight: true, pulse: 0.2 },
      { drawing: new Drawing().stroke(circle, 8, '#fff'), isLight: true, pulse: 0.22, spin: 1 },
      { drawing: hand, hover: 8, pulse: 0.04 },
    ],
  };
}

/** A strip of paper between two rollers, ticked off at its left end. */
export function taskScroll(): Effect {
  const roller = (x: number) => `${x - 8} -28!, ${x + 8} -28!, ${x + 8} 28!, ${x - 8} 28!`;
  const strip = new Drawing()
    .form('-250 -23!, 0 -24, 250 -23!, 250 23!, 0 24, -250 23!', '#f3ead8', 2.2, 0.04)
    .stroke('-238 -17, 0 -18, 238 -17', 2, GOLD)
    .stroke('-238 17, 0 18, 238 17', 2, GOLD)
    .form(roller(-254), WOOD, 2)
    .form(roller(254), WOOD, 2)
    .dot(-212, 0, 16, CINNABAR)
    .stroke('-221 -1, -217 3, -214 8', 5, '#f3ead8')
    .stroke('-215 8, -209 -2, -202 -8', 5, '#f3ead8');
  return { parts: [{ drawing: strip }] };
}

/** The band behind a change of the fight power, as high as a line of news. */
export function newsBand(): Effect {
  const band = new Drawing()
    .form('-196 -14!, -232 -8!, -218 6, -234 22!, -180 20!', '#7d2620', 2)
    .form('196 -14!, 232 -8!, 218 6, 234 22!, 180 20!', '#7d2620', 2)
    .form('-204 -22!, -80 -25, 0 -24, 80 -25, 204 -22!, 200 22!, 80 25, 0 24, -80 25, -200 22!', CINNABAR, 2.2)
    .stroke('-194 -16, 0 -18, 194 -16', 2, GOLD)
    .stroke('-194 16, 0 18, 194 16', 2, GOLD);
  return { parts: [{ drawing: band }] };
}
