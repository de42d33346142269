import { Drawing, INK } from '../Drawing';
import type { FighterLook, Mien } from './fighterLook';

type Pair = readonly [near: string, far: string];

const OPEN_LIDS: Pair = ['1.2 -154, 4.6 -156.6, 8.2 -154.8', '10.6 -155, 13 -156.5, 15.4 -155'];

const MIENS: Record<Mien, { brows: Pair; browWidth: number; lids: Pair; mouth: string }> = {
  calm: {
    brows: ['0.6 -158.8, 4.6 -159.9, 8.9 -157.2', '10.9 -157.4, 13 -159.3, 15.4 -159'],
    browWidth: 1.9,
    lids: OPEN_LIDS,
    mouth: '6.8 -145.4, 9.4 -144.6, 11.7 -146',
  },
  fierce: {
    brows: ['-0.6 -162, 4.6 -159.6, 9.2 -156', '10.6 -156, 13.2 -159, 16 -161.4'],
    browWidth: 2.6,
    lids: ['1.2 -156, 4.6 -156.4, 8.4 -154.2', '10.6 -154.4, 13 -156.2, 15.4 -156.2'],
    mouth: '6 -144.2, 9.2 -145.4, 12.2 -144.6',
  },
  merry: {
    brows: ['1 -158.6, 4.6 -160.8, 8.2 -159.6', '11.2 -159.6, 13.2 -160.6, 15.2 -159'],
    browWidth: 1.5,
    lids: OPEN_LIDS,
    mouth: '5 -147, 8.8 -144.2, 12.6 -147.2',
  },
  cold: {
    brows: ['0.2 -159.6, 4.6 -158.8, 8.9 -157.6', '10.9 -157.6, 13 -158.5, 15.6 -159.4'],
    browWidth: 1.3,
    lids: ['0.6 -155.4, 4.6 -155.5, 8.4 -154.6', '10.6 -154.8, 13 -155.5, 15.6 -155.6'],
    mouth: '7 -145, 9.4 -145.1, 11.4 -145.2',
  },
};

export function drawNeck({ skin }: FighterLook): Drawing {
  return new Drawing()
    .form('-1 -148, -1.6 -137, -4.6 -130, 3 -126, 8.6 -130, 6.6 -137, 7 -146', skin, 1.1)
    .wash('-3 -142, 8 -140, 8 -136.5, -3 -134', '#a86f52', 0.5);
}

function drawSkull({ skin, hairdo }: FighterLook): Drawing {
  const drawing = new Drawing().reserve('-13 -175, 20 -175, 20 -136, -13 -136');
  if (hairdo === 'bald') {
    return drawing
      .form('-12 -160, -8 -173, 4 -177.5, 14 -171, 16 -157, 15 -146, 8.6 -140, 0 -141, -7 -148', skin, 1.3)
      .wash('-14 -176, -5 -172, -4 -152, 4 -143, 8 -139, -14 -140', '#8a5a45', 0.3)
      .stroke('3 -174, 8 -173, 11.6 -169', 2, '#fff', 0.45)
      .form('-4 -156, -8 -158, -9.4 -153, -6 -146, -3.6 -149', skin, 0.9);
  }
  return drawing
    .form('-9 -160, -3 -170, 8 -171, 15 -164, 15.6 -155, 14 -147.5, 8.6 -140!, 2 -141.5, -5 -147', skin, 1.3)
    .wash('-9 -162, -3 -160, -2 -150, 4 -143, 8 -139, -6 -140', '#c98f6e', 0.3)
    .wash('-6 -172, 16 -172, 16 -161, 8 -163, 0 -160, -6 -156', '#7a4b3a', 0.22);
}

export function drawFace(look: FighterLook): Drawing {
  const { hair, isLady, mien = 'calm' } = look;
  const { brows, browWidth, lids, mouth } = MIENS[mien];
  const brow = browWidth * (isLady ? 0.6 : 1.45);
  const face = drawSkull(look)
    .blot('2 -154.2, 5 -156, 7.8 -154.4, 5.4 -152.9', '#fffaf0')
    .blot('11 -154.6, 13.2 -156, 15 -154.4, 13 -153.2', '#fffaf0')
    .dot(5.7, -154.4, 1.35)
    .dot(13.3, -154.5, 1.15)
    .dot(6.1, -155, 0.4, '#fff')
    .dot(13.7, -155, 0.35, '#fff')
    .stroke(lids[0], 1.35)
    .stroke(lids[1], 1.15)
    .stroke(brows[0], brow, hair)
    .stroke(brows[1], brow * 0.85, hair)
    .stroke('10.6 -152.5, 11.6 -149.4, 10.2 -148.9', 0.7, '#8a5a45')
    .stroke(mouth, isLady ? 1.7 : 1.2, isLady ? '#b23a2e' : '#7c4a3a')
    .blot('7.6 -151, 5 -149.4, 2 -150.6, 4.6 -152', '#d98a70', (isLady ? 0.25 : 0.1) + (mien === 'merry' ? 0.3 : 0))
    .stroke('8 -143.4, 9.6 -143.2', 0.5, INK, 0.4);
  if (!isLady) return face.stroke('-4.6 -148, 1.6 -142.2, 8.4 -140.6', 1.3);
  // Long lashes and a petal on the forehead.
  return face.stroke('1.6 -154.4, 0.2 -155.8, -0.8 -157.4', 0.8).dot(8.6, -163.4, 1, '#b23a2e');
}

/** Shut eyes, for the moment of a blink. */
export function drawLids({ skin }: FighterLook): Drawing {
  return new Drawing()
    .blot('1 -154.4, 5 -157, 8.6 -154.6, 5.4 -152', skin)
    .blot('10.4 -154.6, 13.2 -156.8, 15.4 -154.6, 13 -152.4', skin)
    .stroke('1.2 -154, 4.8 -152.8, 8.2 -154.2', 1.3)
    .stroke('10.6 -154.4, 13 -153.3, 15.2 -154.4', 1.1);
}
