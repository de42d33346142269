import { Drawing, INK } from '../Drawing';
import type { FighterLook } from './fighterLook';

const STEEL = '#e8eef0';

/** Weapons point to the right, with the hand at (-12, -72). */
export function drawSword({ metal, sash, blade = STEEL }: FighterLook): Drawing {
  return new Drawing()
    .form('-26 -73.6!, -8 -73.8, -8 -70.2, -26 -70.4!', '#5b3a2e', 1)
    .form('-5 -74.4!, 48 -73.6, 64 -72!, 48 -70.4, -5 -69.6!', blade, 1.1)
    .wash('-6 -72, 64 -72, 48 -69, -6 -69', '#7f99a5', 0.8)
    .stroke('0 -72, 30 -72, 58 -72', 0.6, '#4f6772')
    .form('-7 -78!, -3.4 -77, -4.6 -72, -3.4 -67, -7 -66!, -8.6 -72', metal, 1)
    .dot(-27, -72, 2.2, metal)
    .stroke('-28 -71, -33 -66, -32 -58, -36 -50', 1.6, sash);
}

export function drawSabre({ metal, sash, blade = STEEL }: FighterLook): Drawing {
  return new Drawing()
    .form('-27 -70.6!, -16 -73.6, -7 -74, -7 -70, -16 -69.6, -27 -66.8!', '#4a2d28', 1)
    .form('-5 -75!, 16 -77, 36 -81, 56 -90!, 50 -78, 34 -69.6, 14 -67.4, -5 -68.6!', blade, 1.2)
    .wash('-6 -72, 16 -72.6, 38 -75, 56 -90, 54 -76, 30 -66, -6 -66', INK, 0.25)
    .stroke('0 -73.4, 18 -74.6, 38 -79', 0.6, '#4f6772')
    .form('-8 -78.6!, -3.6 -78, -4.6 -72, -3.6 -66, -8 -65.4!, -9 -72', metal, 1)
    .stroke('-28 -68.6, -35 -65, -36 -57, -41 -50', 2.2, sash);
}

export function drawSpear({ metal, sash, hasStaff }: FighterLook): Drawing {
  if (hasStaff) {
    return new Drawing()
      .form('-84 -74.4!, 90 -74.4!, 90 -69.6!, -84 -69.6!', metal, 1.1)
      .stroke('-70 -73, 0 -73, 74 -73', 1, '#fff', 0.45)
      .form('-88 -76!, -70 -76!, -70 -68!, -88 -68!', '#ecc866', 1.1)
      .form('76 -76!, 94 -76!, 94 -68!, 76 -68!', '#ecc866', 1.1);
  }
  return new Drawing()
    .form('-84 -73.4!, 68 -73.4!, 68 -70.6!, -84 -70.6!', '#6b4031', 1)
    .stroke('-80 -72.6, -10 -72.6, 64 -72.6', 0.6, '#b98a5e', 0.7)
    .form('-88 -74, -80 -74.4, -80 -69.6, -88 -70', metal, 0.9)
    .form('66 -75.4!, 74 -75, 80 -77.4, 100 -72!, 80 -66.6, 74 -69, 66 -68.6!', STEEL, 1.1)
    .wash('66 -72, 100 -72, 80 -65, 66 -68', '#7f99a5', 0.8)
    .blot('66 -75, 58 -69, 54 -58, 60 -62, 62 -54, 67 -62, 70 -57, 72 -68', sash)
    .stroke('66 -72, 61 -66, 59 -60', 0.8, INK, 0.4);
}
