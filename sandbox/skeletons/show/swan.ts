import { Drawing } from '../Drawing';
import type { Mote } from './Mote';
import { LIGHTS } from './shapes';

const { violet, gold } = LIGHTS;

const BODY = new Drawing()
  .stroke('-30 10, -90 26, -150 20, -190 40', 9, violet.main)
  .stroke('-30 8, -80 8, -130 -6, -176 0', 7, gold.main)
  .form(
    '-78 16!, -40 -6, 0 -14, 34 -12, 58 -26, 80 -42, 96 -42, 100 -34, 84 -30, 64 -10, 42 12, 4 24, -40 24',
    violet.core,
    1.6,
  )
  .wash('-80 14, 0 10, 44 0, 70 -18, 60 30, -80 30', violet.main, 0.55)
  .form('96 -42!, 128 -40!, 99 -33!', gold.main, 1)
  .dot(88, -42, 4, '#e0402c')
  .dot(92, -37.5, 1.6);

/** Raised, and joined to the body at the origin. */
const WING = [0, 1, 2, 3, 4, 5, 6]
  .reduce((wing, i) => {
    const [fromX, fromY, tipX, tipY] = [10 - i * 3, -70 + i * 10, -20 - i * 17 + i * i * 0.9, -150 + i * 19];
    const feather: [number, number][] = [
      [fromX, fromY],
      [(fromX + tipX) / 2 + 4, (fromY + tipY) / 2 - 6],
      [tipX, tipY],
    ];
    return wing.stroke(feather, 22, violet.deep).stroke(feather, 18, violet.main).stroke(feather, 8, violet.core);
  }, new Drawing())
  .form('22 2, 28 -40, 12 -86!, -10 -64, -30 -30, -28 4', violet.core, 1.4);

/** A swan of light that flies to the right, with one beat of its wings. */
export function swan(flight: Omit<Mote, 'drawing'>): Mote[] {
  return [
    { ...flight, drawing: WING, tall: [0.4, 0.95], wide: 0.7, turn: [4, -16], opacity: 0.8 },
    { ...flight, drawing: BODY },
    { ...flight, drawing: WING, tall: [-0.5, 1.05] },
  ];
}
