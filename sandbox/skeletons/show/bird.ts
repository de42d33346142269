import { Drawing } from '../Drawing';
import type { Mote } from './Mote';
import { LIGHTS, type Light } from './shapes';

const drawBody = (plumage: Light, trim: Light, tail: Drawing) =>
  tail
    .stroke('-30 10, -90 26, -150 20, -190 40', 9, plumage.main)
    .stroke('-30 8, -80 8, -130 -6, -176 0', 7, trim.main)
    .form(
      '-78 16!, -40 -6, 0 -14, 34 -12, 58 -26, 80 -42, 96 -42, 100 -34, 84 -30, 64 -10, 42 12, 4 24, -40 24',
      plumage.core,
      1.6,
    )
    .wash('-80 14, 0 10, 44 0, 70 -18, 60 30, -80 30', plumage.main, 0.55)
    .form('96 -42!, 128 -40!, 99 -33!', trim.main, 1)
    .dot(88, -42, 4, '#e0402c')
    .dot(92, -37.5, 1.6);

/** Raised, and joined to the body at the origin. */
const drawWing = (plumage: Light) =>
  [0, 1, 2, 3, 4, 5, 6]
    .reduce((wing, i) => {
      const [fromX, fromY, tipX, tipY] = [10 - i * 3, -70 + i * 10, -20 - i * 17 + i * i * 0.9, -150 + i * 19];
      const feather: [number, number][] = [
        [fromX, fromY],
        [(fromX + tipX) / 2 + 4, (fromY + tipY) / 2 - 6],
        [tipX, tipY],
      ];
      return wing.stroke(feather, 22, plumage.deep).stroke(feather, 18, plumage.main).stroke(feather, 8, plumage.core);
    }, new Drawing())
    .form('22 2, 28 -40, 12 -86!, -10 -64, -30 -30, -28 4', plumage.core, 1.4);

const breed = (plumage: Light, trim: Light, tail = new Drawing()) => ({
  body: drawBody(plumage, trim, tail),
  wing: drawWing(plumage),
});

/** Three long plumes with an eye each, and a crest. */
function drawPlumes({ deep, main, core }: Light): Drawing {
  const drawing = new Drawing().stroke('86 -42, 72 -62, 50 -66', 9, main).stroke('90 -42, 86 -66, 70 -80', 8, main);
  for (const [x, y] of [
    [-230, -34],
    [-270, 22],
    [-220, 74],
  ] as const) {
    const plume = `-50 12, -120 ${y * 0.2 + 22}, ${x + 50} ${y * 0.7}, ${x} ${y}`;
    drawing.stroke(plume, 26, deep).stroke(plume, 20, main).stroke(plume, 7, core);
    drawing
      .dot(x + 10, y, 16, deep)
      .dot(x + 10, y, 13, main)
      .dot(x + 10, y, 6, core);
  }
  return drawing;
}

export const SWAN = breed(LIGHTS.violet, LIGHTS.gold);
export const CRANE = breed(LIGHTS.steel, LIGHTS.ink);
export const PHOENIX = breed(LIGHTS.fire, LIGHTS.gold, drawPlumes(LIGHTS.fire));

/** A bird of light that flies to the right, with one beat of its wings. */
export function bird({ body, wing }: typeof SWAN, flight: Omit<Mote, 'drawing'>): Mote[] {
  return [
    { ...flight, drawing: wing, tall: [0.4, 0.95], wide: 0.7, turn: [4, -16], opacity: 0.8 },
    { ...flight, drawing: body },
    { ...flight, drawing: wing, tall: [-0.5, 1.05] },
  ];
}
