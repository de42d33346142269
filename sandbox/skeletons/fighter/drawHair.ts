import { Drawing, INK } from '../Drawing';
import type { FighterLook, Hairdo } from './fighterLook';

const SHEEN = '#8f8a92';

/** The hair that lies on the skull, by how it meets the forehead. */
const CAPS = {
  swept:
    '-11 -146!, -14 -158, -12 -171, -3 -178.5, 8 -178.5, 16.5 -172, 17.8 -162, 16 -156!, 14.2 -163, 9 -167.5, 5 -163, 1 -161, -3 -157, -4.5 -149!, -7 -152',
  parted:
    '-11 -142!, -14.6 -156, -12.6 -170, -3 -177.6, 8 -177.6, 16.4 -171.5, 18 -161, 16.6 -149!, 15 -159, 12 -165, 7 -169!, 3 -164, -2 -159, -5 -151, -5.4 -143!, -8 -148',
  fringe:
    '-11 -144!, -14.6 -156, -12.6 -170, -3 -177.6, 8 -177.6, 16.4 -171.5, 18.4 -161!, 14 -161.4!, 13 -166!, 11.5 -161.4!, 6 -161.4!, 5 -166!, 3.4 -161.4!, -2.6 -161!, -5 -151, -5.4 -144!, -8 -148',
  falling:
    '-11 -142!, -14.6 -156, -12.6 -170, -3 -178, 8 -178, 17 -172, 20 -157, 19 -132!, 15 -148, 11.6 -159, 6 -168!, 1 -162, -3 -157, -5 -143!, -8 -148',
  spiky:
    '-11 -146!, -18 -150!, -14.5 -158!, -21 -165!, -14 -169!, -17 -179!, -7 -177!, -4 -186!, 3 -179!, 11 -185!, 13 -176!, 22 -174!, 17.5 -168!, 20 -159!, 14 -165!, 10 -161!, 8 -167!, 2 -161!, 0 -165!, -3 -157, -4.5 -149!, -7 -152',
};

/** The hair that hangs down the back. */
const FALLS = {
  long: '2 -172, -10 -172, -15 -160, -17 -142, -21 -122, -27 -102, -34 -88!, -24 -92, -22 -86!, -17 -96, -14 -90!, -9 -106, -6 -124, -3 -142',
  wild: '2 -174, -12 -174, -20 -162, -27 -150!, -22 -148!, -31 -132!, -24 -133!, -29 -116!, -19 -122!, -15 -112!, -8 -126, -3 -142',
  braid:
    '-8 -166, -16 -160, -16 -150!, -21 -143, -19 -136!, -25 -129, -22 -122!, -28 -115, -25 -108!, -32 -92!, -20 -106!, -17 -113, -18 -120!, -13 -127, -14 -134!, -9 -141, -8 -150',
};

interface Style {
  /** Knots and loops that rise behind the cap. */
  knots?: readonly string[];
  cap?: keyof typeof CAPS;
  fall?: keyof typeof FALLS;
  adorn?: (drawing: Drawing, look: FighterLook) => void;
  hasRibbon?: boolean;
}

const STYLES: Record<Hairdo, Style> = {
  topKnot: {
    knots: ['-2 -178, -6.5 -183, -4 -190, 3 -191, 7 -186, 5 -178'],
    cap: 'swept',
    fall: 'long',
    adorn: coronet,
    hasRibbon: true,
  },
  ponytail: {
    knots: [
      '-1 -177, -3 -188, -13 -193, -24 -186, -28 -168, -33 -148!, -25 -154!, -24 -144!, -18 -162, -14 -178, -8 -175',
    ],
    cap: 'swept',
    adorn: (drawing, { sash }) => drawing.stroke('-11 -177, -6 -181, 0 -181', 4.6, sash),
    hasRibbon: true,
  },
  loose: { cap: 'falling', fall: 'long' },
  shaggy: { cap: 'spiky' },
  mane: { cap: 'spiky', fall: 'wild' },
  tucked: { cap: 'swept', hasRibbon: true },
  bald: {},
  loops: {
    knots: ['-12 -172, -19 -180, -17 -190, -8 -192, -3 -184, -5 -175', '4 -176, 6 -187, 15 -190, 20 -182, 15 -173'],
    cap: 'parted',
    fall: 'long',
    adorn: hairpin,
    hasRibbon: true,
  },
  buns: {
    knots: ['-9 -168, -18 -166, -23 -174, -18 -183, -9 -181', '10 -175, 13 -184, 22 -183, 25 -174, 18 -168'],
    cap: 'fringe',
    adorn: (drawing, { sash }) =>
      drawing
        .stroke('-15 -166, -11 -173, -7 -179', 3.4, sash)
        .stroke('11 -178, 15 -173, 19 -167', 3.4, sash)
        .stroke('-15 -167, -20 -160, -19 -149', 2.2, sash)
        .stroke('19 -168, 23 -161, 22 -151', 2.2, sash),
  },
  braid: { cap: 'fringe', fall: 'braid' },
  highBun: {
    knots: ['-7 -175, -12 -184, -7 -193, 4 -194, 11 -187, 8 -175'],
    cap: 'parted',
    fall: 'long',
    adorn: hairpin,
  },
  sideBun: {
    knots: ['-4 -174, -14 -180, -26 -174, -29 -161, -21 -152, -10 -156'],
    cap: 'falling',
    fall: 'long',
    adorn: hairpin,
  },
  rings: {
    cap: 'parted',
    fall: 'long',
    adorn: (drawing, { hair, metal }) =>
      drawing
        .stroke('0 -175, -12 -180, -16 -189, -9 -193, -2 -186, 1 -175', 4.4, hair)
        .stroke('2 -175, 5 -186, 12 -193, 19 -189, 15 -180, 3 -175', 4.4, hair)
        .dot(2, -177, 3, metal)
        .dot(2, -177, 1.6, '#fffaf0'),
    hasRibbon: true,
  },
};

const styleOf = ({ hairdo, isLady }: FighterLook) => STYLES[hairdo ?? (isLady ? 'loops' : 'topKnot')];

function coronet(drawing: Drawing, { metal, sash }: FighterLook): void {
  drawing
    .form('-5.5 -178!, -4.5 -184!, 0 -181.5!, 1.5 -186!, 3.5 -181.5!, 7 -183.5!, 7 -177.5!', metal, 0.9)
    .dot(1.2, -180, 1.1, sash)
    .stroke('-9 -181.5, 1 -180.4, 11 -182.6', 1.1, metal);
}

function hairpin(drawing: Drawing, { metal, sash }: FighterLook): void {
  drawing
    .stroke('-20 -176, -8 -175, 0 -177.5', 1.6, metal)
    .stroke('-19.6 -175, -20.6 -168, -19.4 -161', 0.7, metal)
    .dot(-20, -168, 1.2, sash)
    .dot(-19.6, -161.4, 1.5, sash);
}

export function drawHairTop(look: FighterLook): Drawing {
  const { knots = [], cap, adorn } = styleOf(look);
  const drawing = new Drawing().reserve('-24 -196, 24 -196, 24 -138, -24 -138');
  for (const knot of knots) drawing.form(knot, look.hair, 1).wash('-40 -200, 30 -200, 30 -187, -40 -180', SHEEN, 0.25);
  if (cap) {
    drawing
      .form(CAPS[cap], look.hair, 1.1)
      .stroke('-9 -162, -5 -171, 4 -175', 1.5, SHEEN, 0.55)
      .stroke('8 -175, 13.5 -170.5, 15 -165', 1.1, SHEEN, 0.5);
  }
  adorn?.(drawing, look);
  return drawing;
}

/** The strands beside the face, of those who wear their hair long. */
export function drawLock(look: FighterLook): Drawing | undefined {
  if (styleOf(look).fall !== 'long') return undefined;
  return new Drawing()
    .form('-8 -158!, -4.4 -157, -3.2 -146, -5 -134, -8.4 -122!, -9 -134, -9.4 -146', look.hair, 0.9)
    .stroke('-6.4 -152, -5.6 -142, -7.4 -130', 0.8, SHEEN, 0.6);
}

export function drawHairBack(look: FighterLook): Drawing | undefined {
  const { fall } = styleOf(look);
  if (!fall) return undefined;
  return new Drawing()
    .form(FALLS[fall], look.hair, 1.1)
    .stroke('-11 -162, -14 -142, -20 -122', 1.5, SHEEN, 0.4)
    .stroke('-14 -150, -17 -134, -22 -118', 0.9, SHEEN, 0.35);
}

/** The band that holds the hair flies behind the head. */
export function drawRibbon(look: FighterLook): Drawing | undefined {
  if (!styleOf(look).hasRibbon) return undefined;
  return new Drawing()
    .form('-3 -180!, -12 -181, -22 -175, -34 -176, -46 -169!, -44 -164!, -33 -170, -22 -169, -11 -175', look.sash, 0.9)
    .wash('-12 -177, -24 -172, -46 -166, -44 -160, -20 -166', INK, 0.22);
}
