import { n } from './Brush';
import { fill, gradient, inked, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval } from './paths';

const RADIUS = 256;
const RIM = 16;
const LAMP = '#ffc861';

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

/** Degrees between the ribs of the folding fan. */
const FOLD = 38;

/** An open folding fan of seven leaves around a pivot in its middle; the first leaf is at the top. */
function fan(): Picture {
  const at = (degrees: number, radius: number): [number, number] => {
    const radians = (degrees * Math.PI) / 180;
    return [n(RADIUS + radius * Math.sin(radians)), n(RADIUS - radius * Math.cos(radians))];
  };
  const leafOf = (from: number, to: number, inner: number, outer: number) =>
    `M${at(from, inner)}L${at(from, outer)}A${outer} ${outer} 0 0 1 ${at(to, outer)}L${at(to, inner)}A${inner} ${inner} 0 0 0 ${at(from, inner)}Z`;
  const leaves = [-3, -2, -1, 0, 1, 2, 3].map((place) => {
    const middle = place * FOLD;
    const [left, right] = [middle - FOLD / 2, middle + FOLD / 2];
    const light = place === 0 ? mix(Ink.paper, Ink.gold, 0.7) : mix(Ink.paper, Ink.cinnabar, 0.12);
    return (
      fill(leafOf(left, middle, 96, RADIUS - 4), light) +
      fill(leafOf(middle, right, 96, RADIUS - 4), mix(light, Ink.wood, 0.14)) +
      line(leafOf(left, right, 96, RADIUS - 4), Ink.gold, 2)
    );
  });
  const ribs = [-3.5, -2.5, -1.5, -0.5, 0.5, 1.5, 2.5, 3.5].map((place) => {
    const [x, y] = at(place * FOLD, RADIUS - 2);
    return line(`M${RADIUS} ${RADIUS}L${x} ${y}`, Ink.wood, Math.abs(place) > 3 ? 12 : 6);
  });
  return { width: 2 * RADIUS, height: 2 * RADIUS, body: leaves.join('') + ribs.join('') };
}

/** It points upwards from the middle of its lower edge. */
function needle(): Picture {
  const shape = 'M18 2L30 40L23 40L25 150H11L13 40L6 40Z';
  return { width: 36, height: 152, body: fill(shape, Ink.cinnabar) + line(shape, Ink.ink, 3) };
}

/** It points upwards. */
function pointer(): Picture {
  const shape = 'M22 3L40 42Q22 62 4 42Z';
  return { width: 44, height: 56, body: fill(shape, Ink.gold) + line(shape, Ink.ink, 3) };
}

const REELS = [60, 212, 364].map((x) => `M${x} 40h136v288h-136Z`);

/** Lacquer with lamps all around, and three windows of 136 × 288. */
function cabinet(): Picture {
  const lacquer = mix(Ink.cinnabar, Ink.ink, 0.5);
  const lamps = [
    ...Array.from({ length: 12 }, (_, i) => [60 + i * 40, 22] as const),
    ...Array.from({ length: 12 }, (_, i) => [60 + i * 40, 346] as const),
    ...[64, 104, 264, 304].flatMap((y) => [[28, y] as const, [532, y] as const]),
  ].map(([x, y], i) => fill(oval(x, y, 12, 12), LAMP, 0.22) + fill(oval(x, y, 5, 5), i % 2 ? '#fff3cf' : LAMP));
  const body =
    `<defs>${gradient('l', mix(Ink.cinnabar, Ink.ink, 0.25), lacquer, mix(lacquer, Ink.ink, 0.4))}</defs>` +
    inked('M24 2H536L558 24V344L536 366H24L2 344V24Z', 'url(#l)') +
    line('M30 10H530L550 30V338L530 358H30L10 338V30Z', Ink.gold, 2) +
    lamps.join('') +
    fill(REELS.join(''), Ink.paper) +
    line(REELS.join(''), Ink.ink, 10);
  return { width: 560, height: 368, body };
}

/** Lies over the reels: they turn away into the dark above and below the line that wins. */
function glass(): Picture {
  const body =
    `<defs>${gradient('g', [Ink.ink, 0.8], [Ink.ink, 0.3], [Ink.ink, 0], [Ink.ink, 0], [Ink.ink, 0.3], [Ink.ink, 0.8])}</defs>` +
    fill(REELS.join(''), 'url(#g)') +
    line(REELS.join(''), Ink.gold, 4) +
    line('M50 134H510V234H50Z', LAMP, 14, 0.3) +
    line('M50 134H510V234H50Z', '#ffe9a8', 5) +
    inked('M14 156L48 184L14 212ZM546 156L512 184L546 212Z', Ink.gold);
  return { width: 560, height: 368, body };
}

/** The games of chance. */
export const FAIR_PICTURES = [
  [/^wheel_disc_\d+$/, disc],
  [/^wheel_fan$/, fan],
  [/^wheel_needle$/, needle],
  [/^wheel_hub$/, hub],
  [/^wheel_pointer$/, pointer],
  [/^slot_cabinet$/, cabinet],
  [/^slot_glass$/, glass],
] as const;
