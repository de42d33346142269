import { Drawing, INK } from '../Drawing';
import type { FighterLook } from './fighterLook';

/** Arms are drawn hanging down from a shoulder at (0, 0). */
export function drawUpperArm({ robe, robeShade }: FighterLook, x: number, y: number): Drawing {
  return new Drawing()
    .form(
      [
        [x - 7, y - 2],
        [x - 2, y - 6.5],
        [x + 5, y - 5],
        [x + 7, y + 4],
        [x + 6.4, y + 16],
        [x + 5, y + 27],
        [x - 5.4, y + 27],
        [x - 7.4, y + 13],
      ],
      robe,
      1.5,
    )
    .wash(
      [
        [x - 8, y - 8],
        [x - 2, y - 8],
        [x - 2, y + 12],
        [x, y + 30],
        [x - 8, y + 30],
      ],
      robeShade,
      0.75,
    )
    .stroke(
      [
        [x - 1, y + 12],
        [x + 2, y + 18],
        [x + 5, y + 20],
      ],
      0.8,
      INK,
      0.5,
    );
}

/** A wide sleeve over a bound wrist. */
export function drawForearm({ robe, robeShade, trim, inner }: FighterLook, x: number, y: number): Drawing {
  return new Drawing()
    .form(
      [
        [x - 3.4, y + 12, 1],
        [x + 3.2, y + 12, 1],
        [x + 3, y + 27],
        [x - 3, y + 27],
      ],
      inner,
      1.1,
    )
    .stroke(
      [
        [x - 3, y + 22],
        [x, y + 22.8],
        [x + 3, y + 22],
      ],
      1,
      trim,
    )
    .form(
      [
        [x - 6, y - 4],
        [x + 5.4, y - 4],
        [x + 7.6, y + 8],
        [x + 9, y + 19, 1],
        [x, y + 21.4],
        [x - 11, y + 20, 1],
        [x - 9, y + 8],
      ],
      robe,
      1.5,
    )
    .wash(
      [
        [x - 12, y - 4],
        [x - 2, y - 4],
        [x - 3, y + 10],
        [x - 2, y + 24],
        [x - 14, y + 24],
      ],
      robeShade,
      0.75,
    )
    .wash(
      [
        [x - 12, y + 14.6],
        [x, y + 16.6],
        [x + 10, y + 14],
        [x + 10, y + 24],
        [x - 14, y + 24],
      ],
      trim,
      1,
    )
    .stroke(
      [
        [x - 10.6, y + 15],
        [x, y + 16.8],
        [x + 8.4, y + 14.6],
      ],
      0.7,
    );
}

export function drawHand({ skin }: FighterLook, x: number, y: number): Drawing {
  return new Drawing()
    .form(
      [
        [x - 3.2, y - 2],
        [x + 3, y - 2],
        [x + 4.4, y + 3],
        [x + 3, y + 8],
        [x - 2, y + 8.4],
        [x - 4, y + 3],
      ],
      skin,
      1.1,
    )
    .stroke(
      [
        [x - 2.6, y + 4],
        [x + 0.5, y + 4.6],
        [x + 3.4, y + 3.6],
      ],
      0.7,
      '#8a5a45',
    )
    .stroke(
      [
        [x - 2, y + 6.2],
        [x + 0.5, y + 6.6],
        [x + 3, y + 5.8],
      ],
      0.6,
      '#8a5a45',
    );
}
