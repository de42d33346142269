import { fill, line } from './Picture';
import { Ink, mix } from './palette';
import { oval } from './paths';
import { brushWords } from './words';

/** What things are coloured with. They are lighter and purer than the qualities, on whose dark tiles they lie. */
export const PIGMENTS = {
  gold: '#f2b632',
  amber: '#ee8a35',
  red: '#e8503c',
  rose: '#f08aa4',
  violet: '#b287ea',
  blue: '#55a2ee',
  ice: '#7fd8e6',
  jade: '#45c596',
  leaf: '#8cc74f',
  wood: '#cf9150',
  paper: '#e9cd8f',
  steel: '#b4c3d2',
} as const;

export type Pigment = keyof typeof PIGMENTS;

const WHITE = '#fffaea';
const light = (color: string, share = 0.55) => mix(color, WHITE, share);
const dark = (color: string, share = 0.3) => mix(color, Ink.ink, share);

const inked = (path: string, color: string) => fill(path, color) + line(path, Ink.ink, 4);
const leaning = (degrees: number, body: string) => `<g transform="rotate(${degrees} 64 64)">${body}</g>`;

/** A sign with its middle at the point. */
export const signAt = (sign: string, [x, y]: readonly [number, number], size: number, color: string, edge?: string) =>
  sign ? `<g transform="translate(${x} ${y + size * 0.35})">${brushWords(sign, size, color, edge)}</g>` : '';

function coin(x: number, y: number, radius: number, color: string): string {
  const hole = radius * 0.26;
  const [near, far] = [radius * 0.46, radius * 0.64];
  const marks = [-1, 1].map((to) => `M${x + near * to} ${y}H${x + far * to}M${x} ${y + near * to}V${y + far * to}`);
  return (
    inked(oval(x, y, radius), light(color, 0.5)) +
    fill(oval(x, y, radius * 0.78), color) +
    line(oval(x, y, radius * 0.78), dark(color), 2) +
    line(marks.join(''), dark(color, 0.45), 5) +
    fill(`M${x - hole} ${y - hole}h${hole * 2}v${hole * 2}h${-hole * 2}Z`, Ink.ink)
  );
}

/**
 * The things that a player sees most, drawn by hand on 128 × 128. Those that bear the name of an emblem stand in
 * for it wherever a thing is shown.
 */
export const WARES: Readonly<Record<string, (color: string, sign: string) => string>> = {
  'two-coins': (color) => coin(80, 50, 34, dark(color, 0.12)) + coin(52, 74, 39, color),
  'gold-stack': (color) =>
    inked('M8 46Q64 34 120 46L96 80H32Z', dark(color)) +
    inked(oval(64, 52, 27, 26), light(color, 0.3)) +
    line('M48 46Q52 35 63 34', WHITE, 5) +
    inked('M8 46Q64 88 120 46Q114 104 64 104Q14 104 8 46Z', color) +
    fill('M22 84Q64 108 106 84Q94 102 64 102Q34 102 22 84Z', dark(color, 0.22)) +
    line('M22 63Q40 75 62 76', light(color, 0.8), 5),
  book: (color, sign) =>
    leaning(
      -8,
      inked('M30 20H106V116H30Z', WHITE) +
        inked('M22 13H99V109H22Z', color) +
        fill('M24 15H37V107H24Z', dark(color)) +
        line('M37 15V107M24 26H37M24 42H37M24 58H37M24 74H37', WHITE, 2) +
        fill('M48 22H91V76H48Z', WHITE) +
        line('M48 22H91V76H48Z', dark(color, 0.5), 2) +
        signAt(sign, [69, 49], 42, Ink.ink),
    ),
  page: (color, sign) =>
    leaning(
      7,
      inked('M24 14H104V78L92 84L94 98L76 96L68 112L52 102L38 114L24 104Z', light(PIGMENTS.paper, 0.6)) +
        fill('M26 16H102V26H26Z', color) +
        line('M35 36V94M45 36V80', Ink.fadedInk, 3, 0.7) +
        signAt(sign, [76, 56], 46, dark(color, 0.5)),
    ),
  card: (color, sign) =>
    leaning(
      8,
      inked('M28 12H100V116H28Z', color) +
        line('M35 19H93V109H35Z', light(PIGMENTS.gold), 2) +
        fill('M42 26H86V102H42Z', WHITE) +
        signAt(sign, [64, 54], 44, Ink.ink) +
        fill('M57 82H71V96H57Z', Ink.cinnabar),
    ),
  charm: (color, sign) =>
    leaning(
      -10,
      inked('M36 20L64 8L92 20V118L64 108L36 118Z', light(color, 0.35)) +
        line('M44 27L64 18L84 27M52 84H76L54 92H74L64 100', Ink.cinnabar, 3) +
        signAt(sign, [64, 54], 46, dark(Ink.cinnabar)),
    ),
  packet: (color, sign) =>
    inked('M20 38L64 16L108 38V108H20Z', light(PIGMENTS.paper, 0.5)) +
    line('M20 38H108', Ink.ink, 2.5) +
    inked('M42 38H86V108H42Z', light(color, 0.3)) +
    signAt(sign, [64, 72], 42, Ink.ink),
  jar: (color, sign) =>
    inked('M48 12H80L76 32H52Z', PIGMENTS.red) +
    inked('M44 28H84V38Q108 48 106 76Q104 100 86 116H42Q24 100 22 76Q20 48 44 38Z', color) +
    line('M32 72Q32 55 44 48', light(color, 0.8), 5) +
    fill(oval(65, 78, 25), WHITE) +
    signAt(sign, [65, 78], 40, Ink.ink),
  pill: (color, sign) =>
    inked(oval(64, 58, 42), dark(color, 0.15)) +
    fill(oval(60, 53, 34), light(color, 0.2)) +
    line('M33 48Q37 30 54 25', WHITE, 6) +
    signAt(sign, [65, 57], 44, WHITE, dark(color, 0.6)) +
    inked('M14 88Q64 104 114 88Q104 114 64 116Q24 114 14 88Z', light(PIGMENTS.gold, 0.25)),
  pendant: (color) =>
    line('M64 8V100', Ink.ink, 9) +
    line('M64 8V100', PIGMENTS.red, 4) +
    inked('M58 96H70L78 120H50Z', PIGMENTS.red) +
    inked(oval(64, 58, 38), light(color, 0.15)) +
    line(oval(64, 58, 24), dark(color), 2.5) +
    line('M35 50Q39 34 54 29', WHITE, 5) +
    inked(oval(64, 58, 10), dark(color, 0.7)),
};
