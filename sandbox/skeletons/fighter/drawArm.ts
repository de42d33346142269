import { Drawing, INK } from '../Drawing';
import type { FighterLook } from './fighterLook';

/** Arms hang down from a shoulder, an elbow or a wrist at (x, y). */
export function drawUpperArm({ robe, robeShade }: FighterLook, x: number, y: number): Drawing {
  return new Drawing(x, y)
    .form('-7 -2, -2 -6.5, 5 -5, 7 4, 6.4 16, 5 27, -5.4 27, -7.4 13', robe, 1.5)
    .wash('-8 -8, -2 -8, -2 12, 0 30, -8 30', robeShade, 0.75)
    .stroke('-1 12, 2 18, 5 20', 0.8, INK, 0.5);
}

/** A wide sleeve over a bound wrist. */
export function drawForearm({ robe, robeShade, trim, inner }: FighterLook, x: number, y: number): Drawing {
  return new Drawing(x, y)
    .form('-3.4 12!, 3.2 12!, 3 27, -3 27', inner, 1.1)
    .stroke('-3 22, 0 22.8, 3 22', 1, trim)
    .form('-6 -4, 5.4 -4, 7.6 8, 9 19!, 0 21.4, -11 20!, -9 8', robe, 1.5)
    .wash('-12 -4, -2 -4, -3 10, -2 24, -14 24', robeShade, 0.75)
    .wash('-12 14.6, 0 16.6, 10 14, 10 24, -14 24', trim, 1)
    .stroke('-10.6 15, 0 16.8, 8.4 14.6', 0.7);
}

export function drawHand({ skin }: FighterLook, x: number, y: number): Drawing {
  return new Drawing(x, y)
    .form('-3.2 -2, 3 -2, 4.4 3, 3 8, -2 8.4, -4 3', skin, 1.1)
    .stroke('-2.6 4, 0.5 4.6, 3.4 3.6', 0.7, '#8a5a45')
    .stroke('-2 6.2, 0.5 6.6, 3 5.8', 0.6, '#8a5a45');
}
