import { Drawing } from '../Drawing';
import { type Mote, many } from './Mote';
import { LIGHTS, type Light } from './shapes';

const LINKS = 24;
/** Units from one link of the body to the next. */
const LINK_LENGTH = 19;

const drawHead = (scales: Light, mane: Light) =>
  new Drawing()
    .glow(10, 0, 80, scales.main, 0.6)
    .form(
      '-6 -22, -40 -44!, -32 -26!, -66 -30!, -46 -10!, -74 -2!, -46 8!, -62 28!, -32 22!, -36 42!, -4 22',
      mane.main,
      2,
    )
    .form('0 -22!, -14 -44, -22 -66!, -22 -46!, -52 -64!, -28 -38, -14 -18!', scales.core, 2)
    .form('-6 14, 24 14, 58 26!, 62 34!, 40 36, 30 48!, 22 34, -10 28', scales.main, 2)
    .form('52 24!, 52 13!, 45 22!, 38 20!, 37 11!, 31 17!', '#ffffff', 1)
    .form('-24 -4, -12 -24, 12 -28, 28 -18, 50 -18, 62 -28, 74 -18, 72 -2!, 44 0, 18 10, -10 22', scales.main, 2.4)
    .wash('-26 -30, 76 -34, 76 -16, 24 -12, -26 -8', scales.core, 0.6)
    .form('66 -2!, 62 12!, 57 -1!, 48 0!, 44 9!, 40 1!', '#ffffff', 1)
    .form('4 -17!, 16 -18, 26 -9!, 12 -7', '#ffffff', 1.4)
    .dot(16, -12, 3.4, mane.deep)
    .stroke('-6 -27, 14 -22, 31 -11', 6, mane.deep)
    .dot(65, -17, 2.4, scales.deep)
    .stroke('58 -10, 40 -34, 50 -54, 30 -70', 3.4, scales.core)
    .stroke('58 -6, 70 22, 58 52, 28 62', 3.4, scales.core);

function drawLink(scales: Light, mane: Light, hasClaw: boolean): Drawing {
  const link = new Drawing()
    .form('10 -20!, -14 -42!, -12 -18!', mane.main, 1.6)
    .form('-22 0, -14 -21, 4 -24, 20 -14, 22 10, 6 24, -14 21', scales.main, 1.6)
    .wash('-24 11!, 24 11!, 24 26!, -24 26!', scales.core, 0.9)
    .stroke('-4 -18, -12 -11, -4 -4', 2, scales.deep, 0.7)
    .stroke('-6 -5, -14 2, -6 9', 2, scales.deep, 0.7);
  if (!hasClaw) return link;
  return link.form(
    '-8 10, -20 36, 0 50!, -4 66!, 8 55!, 20 64!, 17 50!, 32 48!, 12 40!, -4 34, 8 16',
    scales.main,
    1.8,
  );
}

const breed = (scales: Light, mane: Light) => ({
  head: drawHead(scales, mane),
  link: drawLink(scales, mane, false),
  clawedLink: drawLink(scales, mane, true),
});

export const GOLDEN = breed(LIGHTS.gold, LIGHTS.fire);
export const AZURE = breed(LIGHTS.water, LIGHTS.steel);

/** A dragon that winds to the right: every link of its body goes the way of its head a little later. */
export function dragon(
  parts: typeof GOLDEN,
  way: Omit<Mote, 'drawing' | 'size'> & { x: readonly [number, number] },
  size: number,
): Mote[] {
  const lag = (LINK_LENGTH * size * way.life) / (way.x[1] - way.x[0]);
  const flight = { ...way, pace: 'even', fade: [0.08, 0.2] } as const;
  const body = many(LINKS, (share) => {
    const link = Math.round((1 - share) * LINKS);
    const drawing = link === 5 || link === 15 ? parts.clawedLink : parts.link;
    return { ...flight, drawing, at: (way.at ?? 0) + link * lag, size: size * Math.min(1, 0.45 + share * 1.3) };
  });
  return [...body, { ...flight, drawing: parts.head, size: size * 1.15 }];
}
