import { Drawing, INK } from '../Drawing';
import type { BeastLook } from './BeastLook';

export function drawTrunk({ fur, shade, belly }: BeastLook): Drawing {
  return new Drawing()
    .form('-54 -60, -46 -78, -16 -79, 16 -86, 42 -80, 48 -58, 34 -40, 2 -38, -26 -40, -47 -44', fur, 1.8)
    .wash('-56 -58, -20 -54, 10 -52, 50 -62, 50 -34, -56 -34', shade, 0.7)
    .wash('-24 -42, 0 -46, 36 -48, 40 -32, -24 -32', belly, 0.8)
    .stroke('-40 -70, -34 -60, -36 -50', 1.6, INK, 0.55)
    .stroke('-20 -76, -14 -66, -16 -56', 2.2, INK, 0.5)
    .stroke('-4 -78, 2 -68, 0 -58', 2, INK, 0.45);
}

export function drawMane({ mane }: BeastLook): Drawing {
  return new Drawing()
    .form(
      '46 -98, 26 -102!, 22 -94, 4 -98!, 8 -88, -10 -88!, 0 -78, -14 -70!, 4 -66, -2 -54!, 16 -56, 16 -42!, 30 -52, 42 -44!, 48 -60, 54 -80',
      mane,
      1.6,
    )
    .stroke('40 -90, 20 -84, 4 -74', 2, '#fff', 0.18)
    .stroke('44 -74, 26 -68, 12 -60', 1.6, '#fff', 0.16);
}

export function drawHead({ fur, shade, belly, eye }: BeastLook): Drawing {
  return new Drawing()
    .form('40 -94!, 36 -114!, 50 -101', fur, 1.4)
    .wash('40 -96, 38 -110, 48 -100', belly, 0.7)
    .form('32 -84, 42 -99, 58 -100, 68 -90, 84 -84, 90 -78!, 84 -72, 66 -69, 48 -64, 36 -70', fur, 1.7)
    .wash('30 -80, 50 -78, 70 -76, 92 -76, 84 -66, 30 -58', belly, 0.85)
    .wash('40 -102, 60 -102, 70 -92, 60 -92, 46 -92', shade, 0.6)
    .form('50 -98!, 52 -118!, 64 -98', fur, 1.4)
    .wash('53 -99, 54 -112, 61 -98', '#c98f8f', 0.7)
    .form('84 -84, 91 -82, 91 -76, 86 -77', INK, 0.6)
    .blot('60 -90!, 66 -92, 71 -87!, 65 -86', eye)
    .dot(67, -88.6, 1.3)
    .stroke('56 -94, 64 -95, 72 -89', 2.4)
    .stroke('66 -70, 78 -74, 88 -75', 1.2);
}

export function drawPetHead({ fur, shade, belly, eye }: BeastLook): Drawing {
  return new Drawing()
    .form('28 -96, 20 -128!, 44 -110', fur, 1.5)
    .wash('28 -98, 24 -120, 40 -107', '#e8a9a0', 0.7)
    .form('58 -108, 70 -130!, 78 -100', fur, 1.5)
    .wash('62 -106, 69 -122, 74 -102', '#e8a9a0', 0.7)
    .form('22 -86, 30 -106, 52 -114, 74 -104, 82 -86, 78 -74, 64 -66, 46 -65, 28 -70', fur, 1.8)
    .wash('20 -84, 40 -82, 52 -88, 66 -84, 86 -86, 80 -60, 24 -60', belly, 0.95)
    .wash('46 -116, 60 -116, 58 -104, 52 -98, 48 -104', shade, 0.5)
    .blot('40 -90, 46 -96, 52 -90, 50 -82, 43 -82', INK)
    .blot('64 -90, 69 -96, 74 -89, 72 -82, 66 -82', INK)
    .blot('42.4 -86, 46 -88, 50 -86, 48.6 -83, 44 -83', eye)
    .blot('66 -86, 69 -88, 72.6 -86, 71 -83, 67 -83', eye)
    .dot(44.6, -91, 2, '#fff')
    .dot(67.8, -91, 1.8, '#fff')
    .blot('57 -81, 60.5 -82, 64 -81, 60.6 -77.6', INK)
    .stroke('54 -75, 57.6 -73.4, 60.6 -76', 1.2)
    .stroke('60.6 -76, 63.6 -73.4, 67 -75', 1.2)
    .blot('34 -80, 38 -82, 42 -80, 38 -77.6', '#e8a9a0', 0.7)
    .blot('72 -79, 75 -81, 78.6 -79, 75 -76.8', '#e8a9a0', 0.7);
}

export function drawJaw({ belly }: BeastLook): Drawing {
  return new Drawing()
    .form('52 -72, 66 -71, 84 -73!, 80 -66, 64 -62, 52 -65', belly, 1.3)
    .form('80 -73!, 79 -78!, 77 -72!', '#fffaf0', 0.6)
    .form('70 -71.6!, 69 -76!, 67 -71!', '#fffaf0', 0.6);
}

/** A leg hangs from (x, -52): the thigh, and below the knee the rest with the paw. */
export function drawThigh({ fur, shade }: BeastLook, x: number): Drawing {
  return new Drawing(x, 0)
    .form('-12 -62, 0 -68, 12 -60, 10 -42, 5 -28, -6 -28, -11 -44', fur, 1.5)
    .wash('-13 -64, -4 -64, -4 -26, -13 -26', shade, 0.6);
}

export function drawShank({ fur, shade, belly }: BeastLook, x: number): Drawing {
  return new Drawing(x, 0)
    .form('-6 -34, 5 -34, 5 -18, 5 -9, 12 -6, 13 -0.5!, -6 -0.5!, -5 -14', fur, 1.4)
    .wash('-7 -34, -1 -34, -1 0, -7 0', shade, 0.55)
    .wash('-8 -8, 14 -8, 14 2, -8 2', belly, 0.8)
    .stroke('4 -1, 5 -4, 4 -6', 0.9)
    .stroke('8 -1, 9 -3.6, 8 -5.4', 0.9);
}

export function drawTail({ fur, belly }: BeastLook): Drawing {
  return new Drawing()
    .form('-46 -72, -58 -82, -74 -88, -92 -88, -112 -98!, -106 -82, -94 -70, -74 -66, -56 -60', fur, 1.6)
    .wash('-94 -96, -116 -102, -110 -70, -92 -66', belly, 0.9)
    .stroke('-54 -72, -72 -78, -90 -80', 1.4, INK, 0.4);
}
