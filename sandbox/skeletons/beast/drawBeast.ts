import { Drawing, INK } from '../Drawing';
import type { BeastLook } from './BeastLook';

const LEAN = '-54 -60, -46 -78, -16 -79, 16 -86, 42 -80, 48 -58, 34 -40, 2 -38, -26 -40, -47 -44';
const HEAVY = '-60 -58, -50 -86, -18 -96, 14 -102, 42 -88, 50 -58, 36 -34, 2 -28, -28 -30, -52 -38';

const isHeavy = (kind: BeastLook['kind']) => kind === 'boar' || kind === 'bear';

export function drawTrunk({ fur, shade, belly, kind }: BeastLook): Drawing {
  const trunk = new Drawing()
    .form(isHeavy(kind) ? HEAVY : LEAN, fur, 1.8)
    .wash('-56 -58, -20 -54, 10 -52, 50 -62, 50 -34, -56 -34', shade, 0.7)
    .wash('-24 -42, 0 -46, 36 -48, 40 -32, -24 -32', belly, 0.8)
    .stroke('-40 -70, -34 -60, -36 -50', 1.6, INK, 0.55)
    .stroke('-20 -76, -14 -66, -16 -56', 2.2, INK, 0.5)
    .stroke('-4 -78, 2 -68, 0 -58', 2, INK, 0.45);
  if (kind === 'deer') for (const x of [-44, -29, -11, 5]) trunk.dot(x, -71, 2.4, belly).dot(x + 5, -62, 2, belly);
  if (kind !== 'tiger') return trunk;
  for (const x of [-42, -28, -13, 2]) trunk.stroke(`${x} -80, ${x + 5} -68, ${x + 1} -52`, 5.5);
  return trunk;
}

export function drawMane({ mane, kind }: BeastLook): Drawing {
  if (kind === 'boar') {
    const bristles =
      '48 -96, 36 -116!, 28 -104!, 16 -120!, 10 -105!, -6 -117!, -8 -102!, -26 -109!, -24 -95!, -42 -96!, -10 -88, 24 -78';
    return new Drawing().form(bristles, mane, 1.4);
  }
  if (kind)
    return new Drawing().form('48 -96, 28 -94, 20 -78!, 25 -74!, 20 -62!, 29 -62!, 30 -50!, 48 -56, 56 -76', mane, 1.5);
  return new Drawing()
    .form(
      '46 -98, 26 -102!, 22 -94, 4 -98!, 8 -88, -10 -88!, 0 -78, -14 -70!, 4 -66, -2 -54!, 16 -56, 16 -42!, 30 -52, 42 -44!, 48 -60, 54 -80',
      mane,
      1.6,
    )
    .stroke('40 -90, 20 -84, 4 -74', 2, '#fff', 0.18)
    .stroke('44 -74, 26 -68, 12 -60', 1.6, '#fff', 0.16);
}

export function drawHead(look: BeastLook): Drawing {
  if (look.kind === 'boar') return drawBoarHead(look);
  return look.kind ? drawRoundHead(look) : drawWolfHead(look);
}

function drawBoarHead({ fur, shade, eye }: BeastLook): Drawing {
  return new Drawing()
    .form('30 -84, 42 -102, 62 -96, 76 -84, 92 -80!, 93 -66!, 70 -64, 48 -56, 32 -64', fur, 1.7)
    .wash('28 -76, 60 -74, 94 -72, 94 -54, 28 -54', shade, 0.7)
    .form('44 -94!, 36 -114!, 56 -100', shade, 1.4)
    .form('90 -82, 96 -80, 97 -68, 91 -64, 88 -72', '#c98f85', 1.2)
    .dot(94, -74, 1.6)
    .form('72 -66!, 84 -74, 85 -94!, 90 -74, 80 -63', '#fffaf0', 1.1)
    .blot('58 -86!, 63 -88, 68 -83!, 62 -82', eye)
    .dot(64, -84.6, 1.3)
    .stroke('54 -91, 62 -91, 70 -84', 2.6);
}

/** The round head of a tiger or a bear. */
function drawRoundHead({ fur, shade, belly, eye, kind }: BeastLook): Drawing {
  const head = new Drawing()
    .form('36 -98, 35 -110, 45 -113, 50 -102', shade, 1.4)
    .form('30 -84, 38 -102, 58 -106, 72 -97, 78 -88, 87 -83, 87 -73, 68 -69, 48 -62, 34 -68', fur, 1.7)
    .wash('60 -80, 72 -86, 90 -86, 88 -66, 44 -58, 46 -72', belly, 0.9)
    .form('48 -100, 48 -113, 58 -115, 61 -104', fur, 1.4)
    .form('81 -86, 88 -84, 88 -78, 83 -80', INK, 0.6)
    .blot('61 -91!, 67 -93, 72 -88!, 66 -87', eye)
    .dot(68, -89.6, 1.4)
    .stroke('57 -96, 65 -96, 74 -89', 2.6);
  if (kind !== 'tiger') return head;
  return head
    .stroke('33 -88, 43 -86, 52 -88', 3.6)
    .stroke('34 -78, 44 -77, 53 -81', 3.4)
    .stroke('40 -98, 46 -94, 52 -95', 3)
    .stroke('62 -104, 64 -101, 69 -98', 2.6);
}

function drawWolfHead({ fur, shade, belly, eye }: BeastLook): Drawing {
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

/** Pointed ears, or the round ones of a bear or a tiger, and antlers between them. */
function drawPetEars({ fur, shade, kind, antlers }: BeastLook): Drawing {
  const ears = new Drawing();
  if (antlers) {
    ears
      .form('42 -108!, 38 -122!, 30 -130!, 39 -128!, 40 -140!, 45 -126!, 49 -110!', antlers, 1.2)
      .form('54 -110!, 56 -126!, 60 -141!, 62 -129!, 70 -134!, 63 -122!, 61 -108!', antlers, 1.2);
  }
  if (kind === 'deer') {
    return ears
      .form('30 -100, 12 -108, 4 -120!, 24 -120, 42 -108', fur, 1.5)
      .wash('30 -104, 14 -110, 8 -118, 24 -115, 36 -108', '#e8a9a0', 0.7)
      .form('62 -108, 76 -118, 90 -117!, 86 -106, 74 -99', fur, 1.5)
      .wash('66 -107, 76 -114, 87 -114, 82 -106, 74 -102', '#e8a9a0', 0.7);
  }
  if (kind) {
    return ears
      .form('26 -96, 20 -110, 30 -120, 42 -110', shade, 1.5)
      .form('62 -108, 72 -119, 83 -111, 78 -98', shade, 1.5);
  }
  return ears
    .form('28 -96, 20 -128!, 44 -110', fur, 1.5)
    .wash('28 -98, 24 -120, 40 -107', '#e8a9a0', 0.7)
    .form('58 -108, 70 -130!, 78 -100', fur, 1.5)
    .wash('62 -106, 69 -122, 74 -102', '#e8a9a0', 0.7);
}

export function drawPetHead(look: BeastLook): Drawing {
  const { fur, shade, belly, eye } = look;
  return drawPetEars(look)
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
export function drawThigh({ fur, shade, kind, legs = fur }: BeastLook, x: number): Drawing {
  const outline =
    kind === 'deer'
      ? '-10 -62, 0 -68, 10 -60, 6 -42, 3 -28, -4 -28, -8 -44'
      : '-12 -62, 0 -68, 12 -60, 10 -42, 5 -28, -6 -28, -11 -44';
  return new Drawing(x, 0).form(outline, legs, 1.5).wash('-13 -64, -4 -64, -4 -26, -13 -26', shade, 0.6);
}

export function drawShank({ fur, shade, belly, kind, legs }: BeastLook, x: number): Drawing {
  if (kind === 'deer') {
    return new Drawing(x, 0)
      .form('-4 -34, 3 -34, 2.4 -18, 3 -9, 7 -0.5!, -4.6 -0.5!, -3.4 -14', fur, 1.4)
      .wash('-7 -34, -1 -34, -1 0, -7 0', shade, 0.55)
      .wash('-8 -7!, 14 -7!, 14 2!, -8 2!', INK, 0.75);
  }
  return new Drawing(x, 0)
    .form('-6 -34, 5 -34, 5 -18, 5 -9, 12 -6, 13 -0.5!, -6 -0.5!, -5 -14', legs ?? fur, 1.4)
    .wash('-7 -34, -1 -34, -1 0, -7 0', shade, 0.55)
    .wash('-8 -8, 14 -8, 14 2, -8 2', legs ?? belly, 0.8)
    .stroke('4 -1, 5 -4, 4 -6', 0.9)
    .stroke('8 -1, 9 -3.6, 8 -5.4', 0.9);
}

export function drawTail({ fur, belly, kind }: BeastLook): Drawing {
  if (kind && kind !== 'tiger') return new Drawing().form('-52 -74, -64 -80, -74 -72!, -66 -70, -56 -64', fur, 1.4);
  if (kind === 'tiger') {
    const tail = new Drawing().form(
      '-46 -74, -68 -76, -88 -80, -104 -98, -111 -94, -94 -72, -68 -67, -48 -64',
      fur,
      1.5,
    );
    for (const x of [-62, -76, -88]) tail.wash(`${x} -96!, ${x - 6} -96!, ${x - 6} -60!, ${x} -60!`, INK, 0.9);
    return tail.wash('-99 -104!, -116 -104!, -116 -80!, -99 -80!', INK, 0.9);
  }
  return new Drawing()
    .form('-46 -72, -58 -82, -74 -88, -92 -88, -112 -98!, -106 -82, -94 -70, -74 -66, -56 -60', fur, 1.6)
    .wash('-94 -96, -116 -102, -110 -70, -92 -66', belly, 0.9)
    .stroke('-54 -72, -72 -78, -90 -80', 1.4, INK, 0.4);
}
