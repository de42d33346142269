import { n } from './Brush';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval } from './paths';

const RADIUS = 256;
const RIM = 16;

/** The two colours of a wheel, by the number of its sectors. */
const SECTORS: Readonly<Record<number, readonly [string, string]>> = {
  6: [Ink.cinnabar, mix(Ink.cinnabar, Ink.ink, 0.35)],
  8: [Ink.paper, mix(Ink.paper, Ink.gold, 0.5)],
  10: [Ink.paper, mix(Ink.paper, Ink.jade, 0.35)],
};

/** The middle of its first sector is at the top. */
function disc(name: string): Picture {
  const count = Number(/\d+$/.exec(name)?.[0]);
  const colors = SECTORS[count] ?? [Ink.paper, Ink.deepPaper];
  const inner = RADIUS - RIM;
  const pointAt = (sector: number, radius: number): [number, number] => {
    const radians = (2 * Math.PI * (sector - 0.5)) / count;
    return [n(RADIUS + radius * Math.sin(radians)), n(RADIUS - radius * Math.cos(radians))];
  };
  const sectors = Array.from({ length: count }, (_, index) => {
    const shape = `M${RADIUS} ${RADIUS}L${pointAt(index, inner)}A${inner} ${inner} 0 0 1 ${pointAt(index + 1, inner)}Z`;
    const stud = oval(...pointAt(index, RADIUS - RIM / 2 - 1), 5);
    return fill(shape, colors[index % 2] ?? Ink.paper) + line(shape, Ink.gold, 2) + fill(stud, Ink.gold);
  });
  const body = fill(oval(RADIUS, RADIUS, RADIUS - 1), Ink.wood) + sectors.join('');
  return { width: 2 * RADIUS, height: 2 * RADIUS, body };
}

function hub(): Picture {
  const body =
    fill(oval(100, 100, 98), Ink.wood) +
    fill(oval(100, 100, 88), mix(Ink.wood, Ink.ink, 0.6)) +
    line(oval(100, 100, 90), Ink.gold, 4);
  return { width: 200, height: 200, body };
}

/** It points upwards. */
function pointer(): Picture {
  const shape = 'M22 3L40 42Q22 62 4 42Z';
  return { width: 44, height: 56, body: fill(shape, Ink.gold) + line(shape, Ink.ink, 3) };
}

/** Three windows of 136 × 288, and marks at the middle line. */
function cabinet(): Picture {
  const reels = [60, 212, 364].map((x) => {
    const shape = `M${x} 40h136v288h-136Z`;
    return fill(shape, Ink.deepPaper) + fill(`M${x} 136h136v96h-136Z`, Ink.paper) + line(shape, Ink.gold, 4);
  });
  const body =
    fill('M24 0H536L560 24V344L536 368H24L0 344V24Z', mix(Ink.cinnabar, Ink.ink, 0.5)) +
    line('M30 12H530L548 30V338L530 356H30L12 338V30Z', Ink.gold, 2) +
    reels.join('') +
    fill('M24 166L52 184L24 202ZM536 166L508 184L536 202Z', Ink.gold);
  return { width: 560, height: 368, body };
}

/** The games of chance. */
export const FAIR_PICTURES = [
  [/^wheel_disc_\d+$/, disc],
  [/^wheel_hub$/, hub],
  [/^wheel_pointer$/, pointer],
  [/^slot_cabinet$/, cabinet],
] as const;
