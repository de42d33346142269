import { Drawing, INK } from '../Drawing';
import type { FighterLook } from './fighterLook';

export function drawNeck(_look: FighterLook): Drawing {
  return new Drawing()
    .form('-1 -148, -1.6 -137, -4.6 -130, 3 -126, 8.6 -130, 6.6 -137, 7 -146', '#e3bd9c', 1.1)
    .wash('-3 -142, 8 -140, 8 -136.5, -3 -134', '#a86f52', 0.5);
}

export function drawFace({ skin, hair, isLady }: FighterLook): Drawing {
  const brow = isLady ? 0.6 : 1.45;
  const face = new Drawing()
    .reserve('-13 -175, 20 -175, 20 -136, -13 -136')
    .form('-9 -160, -3 -170, 8 -171, 15 -164, 15.6 -155, 14 -147.5, 8.6 -140!, 2 -141.5, -5 -147', skin, 1.3)
    .wash('-9 -162, -3 -160, -2 -150, 4 -143, 8 -139, -6 -140', '#c98f6e', 0.3)
    .wash('-6 -172, 16 -172, 16 -161, 8 -163, 0 -160, -6 -156', '#7a4b3a', 0.22)
    .stroke('0.6 -158.8, 4.6 -159.9, 8.9 -157.2', 1.9 * brow, hair)
    .stroke('10.9 -157.4, 13 -159.3, 15.4 -159', 1.6 * brow, hair)
    .blot('2 -154.2, 5 -156, 7.8 -154.4, 5.4 -152.9', '#fffaf0')
    .blot('11 -154.6, 13.2 -156, 15 -154.4, 13 -153.2', '#fffaf0')
    .dot(5.7, -154.4, 1.35)
    .dot(13.3, -154.5, 1.15)
    .dot(6.1, -155, 0.4, '#fff')
    .dot(13.7, -155, 0.35, '#fff')
    .stroke('1.2 -154, 4.6 -156.6, 8.2 -154.8', 1.35)
    .stroke('10.6 -155, 13 -156.5, 15.4 -155', 1.15)
    .stroke('10.6 -152.5, 11.6 -149.4, 10.2 -148.9', 0.7, '#8a5a45')
    .stroke('6.8 -145.4, 9.4 -144.7, 11.9 -146.1', 1.1, isLady ? '#9c3f35' : '#7c4a3a')
    .blot('7.6 -151, 5 -149.4, 2 -150.6, 4.6 -152', '#d98a70', isLady ? 0.25 : 0.1)
    .stroke('8 -143.4, 9.6 -143.2', 0.5, INK, 0.4);
  // A shaven cheek and a firm jaw.
  if (!isLady) {
    return face
      .wash('-5 -150, 0 -146, 6 -144.5, 13 -148, 13 -144, 8.6 -140, 2 -141.5, -5 -147', '#6d5a50', 0.2)
      .stroke('-4.6 -148, 1.6 -142.2, 8.4 -140.6', 1.5);
  }
  // Long lashes, red lips and a petal on the forehead.
  return face
    .stroke('1.6 -154.4, 0.2 -155.8, -0.8 -157.4', 0.8)
    .stroke('7.2 -145.4, 9.4 -144.4, 11.4 -145.8', 1.7, '#b23a2e')
    .dot(9, -163.4, 1, '#b23a2e')
    .dot(10.4, -165, 0.7, '#b23a2e');
}

/** Shut eyes, for the moment of a blink. */
export function drawLids({ skin }: FighterLook): Drawing {
  return new Drawing()
    .blot('1 -154.4, 5 -157, 8.6 -154.6, 5.4 -152', skin)
    .blot('10.4 -154.6, 13.2 -156.8, 15.4 -154.6, 13 -152.4', skin)
    .stroke('1.2 -154, 4.8 -152.8, 8.2 -154.2', 1.3)
    .stroke('10.6 -154.4, 13 -153.3, 15.2 -154.4', 1.1);
}

export function drawHairTop(look: FighterLook): Drawing {
  const hair = look.isLady ? drawLadyHair(look) : drawTopKnot(look);
  return hair.reserve('-24 -196, 24 -196, 24 -138, -24 -138');
}

function drawTopKnot({ hair, metal, sash }: FighterLook): Drawing {
  return new Drawing()
    .form('-2 -178, -6.5 -183, -4 -190, 3 -191, 7 -186, 5 -178', hair, 1)
    .stroke('-3 -183, 0 -188, 4 -188', 0.9, '#8f8a92', 0.7)
    .form(
      '-11 -146!, -14 -158, -12 -171, -3 -178.5, 8 -178.5, 16.5 -172, 17.8 -162, 16 -156!, 14.2 -163, 9 -167.5, 5 -163, 1 -161, -3 -157, -4.5 -149!, -7 -152',
      hair,
      1.1,
    )
    .stroke('-9 -162, -5 -171, 4 -175', 1.5, '#8f8a92', 0.55)
    .stroke('7 -175, 13 -171, 15 -165', 1.1, '#8f8a92', 0.5)
    .stroke('-10.5 -156, -10 -163, -7 -168', 0.9, '#8f8a92', 0.5)
    .form('-5.5 -178!, -4.5 -184!, 0 -181.5!, 1.5 -186!, 3.5 -181.5!, 7 -183.5!, 7 -177.5!', metal, 0.9)
    .dot(1.2, -180, 1.1, sash)
    .stroke('-9 -181.5, 1 -180.4, 11 -182.6', 1.1, metal);
}

/** Two loops with blossoms and a hairpin with beads. */
function drawLadyHair({ hair, metal, sash }: FighterLook): Drawing {
  const drawing = new Drawing()
    .form('-12 -172, -19 -180, -17 -190, -8 -192, -3 -184, -5 -175', hair, 1)
    .form('4 -176, 6 -187, 15 -190, 20 -182, 15 -173', hair, 1)
    .stroke('-15 -180, -13 -187, -8 -188', 0.9, '#8f8a92', 0.7)
    .stroke('8 -183, 13 -186, 16 -182', 0.9, '#8f8a92', 0.7)
    .form(
      '-11 -142!, -14.6 -156, -12.6 -170, -3 -177.6, 8 -177.6, 16.4 -171.5, 18 -161, 16.6 -149!, 15 -159, 12 -165, 7 -169!, 3 -164, -2 -159, -5 -151, -5.4 -143!, -8 -148',
      hair,
      1.1,
    )
    .stroke('-9 -160, -5 -170, 3 -174.6', 1.4, '#8f8a92', 0.55)
    .stroke('9 -174, 14 -169, 15.4 -162', 1, '#8f8a92', 0.5)
    .stroke('-20 -176, -8 -175, 0 -177.5', 1.2, metal)
    .stroke('-19.6 -175, -20.6 -168, -19.4 -161', 0.7, metal)
    .dot(-20, -168, 1.2, sash)
    .dot(-19.6, -161.4, 1.5, sash);
  for (const [x, y] of [
    [-6, -177],
    [-1.4, -179],
    [-4.6, -173.4],
  ] as const) {
    for (let petal = 0; petal < 5; petal++) {
      const angle = petal * 1.257;
      drawing.dot(x + Math.cos(angle) * 1.9, y + Math.sin(angle) * 1.9, 1.4, '#f0b9b4');
    }
    drawing.dot(x, y, 1, metal);
  }
  return drawing;
}

/** The strands beside the face. */
export function drawLock({ hair }: FighterLook): Drawing {
  return new Drawing()
    .form('-8 -158!, -4.4 -157, -3.2 -146, -5 -134, -8.4 -122!, -9 -134, -9.4 -146', hair, 0.9)
    .stroke('-6.4 -152, -5.6 -142, -7.4 -130', 0.8, '#8f8a92', 0.6);
}

export function drawHairBack({ hair }: FighterLook): Drawing {
  return new Drawing()
    .form(
      '2 -172, -10 -172, -15 -160, -17 -142, -21 -122, -27 -102, -34 -88!, -24 -92, -22 -86!, -17 -96, -14 -90!, -9 -106, -6 -124, -3 -142',
      hair,
      1.1,
    )
    .stroke('-11 -162, -13 -140, -18 -118, -26 -98', 1.5, '#8f8a92', 0.4)
    .stroke('-7 -150, -9 -128, -14 -106', 1.2, '#8f8a92', 0.35)
    .stroke('-14 -150, -17 -128, -23 -108', 0.9, '#8f8a92', 0.35);
}

/** The band that holds the hair flies behind the head. */
export function drawRibbon({ sash }: FighterLook): Drawing {
  return new Drawing()
    .form('-3 -180!, -12 -181, -22 -175, -34 -176, -46 -169!, -44 -164!, -33 -170, -22 -169, -11 -175', sash, 0.9)
    .wash('-12 -177, -24 -172, -46 -166, -44 -160, -20 -166', INK, 0.22);
}
