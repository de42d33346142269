import { banner } from '../maps/buildings';
import { inked } from '../maps/strokes';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, rect, times } from './paths';

const CANVAS = '#dcb987';
const MASONRY = { wall: '#efe2c6', roof: '#5d6f6c', wood: '#6b4a33', ink: '#3a2a24', window: '#4c4038' };

const at = (x: number, y: number, svg: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${svg}</g>`;
const shade = (half: number) => fill(oval(0, 2, half, half * 0.12), Ink.ink, 0.25);

/** Canvas over a ridge, its flap open. */
function tent(color: string): string {
  return (
    shade(124) +
    line('M-60 -112L-138 2M64 -112L142 2', MASONRY.wood, 2.5) +
    inked('M-112 2Q-78 -54 -56 -118Q4 -108 62 -118Q82 -54 116 2Z', color, Ink.ink, 2.5) +
    fill('M62 -118Q82 -54 116 2H44Q66 -50 62 -118Z', Ink.ink, 0.16) +
    line('M-56 -118Q4 -108 62 -118', mix(color, Ink.ink, 0.45), 5) +
    inked('M-34 2Q-14 -44 -4 -96Q12 -44 32 2Z', mix(color, Ink.ink, 0.78), Ink.ink, 2) +
    inked('M-34 2Q-14 -44 -4 -96Q-22 -58 -52 2Z', mix(color, Ink.paper, 0.45), Ink.ink, 1.8) +
    line('M-92 -22Q-4 -12 96 -22', Ink.cinnabar, 4, 0.7)
  );
}

/** A pot over the flames, and the light that they throw on the ground. */
function fire(): string {
  return (
    fill(oval(0, 0, 150, 30), '#ffb14e', 0.28) +
    fill(oval(0, 0, 84, 17), '#ffd27a', 0.4) +
    fill('M-28 -2Q-40 -34 -14 -62Q-12 -40 0 -76Q14 -44 18 -54Q40 -28 26 -2Z', '#e8632c') +
    fill('M-16 -2Q-22 -26 -4 -44Q2 -30 8 -38Q22 -20 14 -2Z', '#ffd062') +
    line('M-34 2L30 -12M34 2L-30 -12', MASONRY.wood, 9) +
    line('M-52 4L2 -128L56 4M2 -128V-92', Ink.wood, 5) +
    inked('M-26 -92H30Q34 -62 18 -56H-14Q-30 -62 -26 -92Z', '#4a4440', Ink.ink, 2.5) +
    fill('M-10 -100Q-18 -116 -8 -128Q-6 -116 0 -100ZM12 -100Q6 -120 18 -134Q18 -118 22 -100Z', Ink.paper, 0.45) +
    times(7, (i) => inked(oval(-54 + i * 18, 8 + (i % 2) * 3, 10, 6), '#9a8f7f', Ink.ink, 1.6))
  );
}

const crate = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    inked(rect(0, -size, size * 1.3, size), '#a3673c', Ink.ink, 2.2) +
      line(`M2 ${-size * 0.66}H${size * 1.3 - 2}M2 ${-size * 0.33}H${size * 1.3 - 2}`, Ink.ink, 1.2, 0.4) +
      fill(rect(size * 0.52, -size, size * 0.26, size), Ink.cinnabar) +
      fill(oval(size * 0.65, -size * 0.5, size * 0.17), Ink.gold),
  );

const jar = (x: number, y: number, color: string) =>
  at(
    x,
    y,
    inked('M-12 -44H12L10 -36Q26 -22 14 2H-14Q-26 -22 -10 -36Z', color, Ink.ink, 2) +
      inked('M-13 -50H13V-42H-13Z', Ink.cinnabar, Ink.ink, 1.6) +
      line('M-12 -26Q-14 -14 -9 -4', Ink.paper, 3, 0.4),
  );

const sack = (x: number, y: number) =>
  at(
    x,
    y,
    inked('M-30 2Q-36 -28 -8 -36L-14 -46H14L8 -36Q36 -28 30 2Z', '#cfae78', Ink.ink, 2) +
      line('M-9 -36H9', Ink.cinnabar, 4),
  );

/** Where the caravan rests before it sets out. Between its tent and its load there is room for the guards. */
export function caravanCamp(): Picture {
  const load =
    shade(120) +
    crate(-92, 0, 50) +
    crate(-24, 0, 50) +
    crate(-62, -50, 44) +
    sack(66, 2) +
    jar(104, 6, '#6f8f86') +
    jar(-112, 8, '#a8663c');
  return {
    width: 720,
    height: 260,
    body:
      at(132, 190, tent(CANVAS), 1.05) +
      at(626, 178, banner('镖', '#a8402f', '#ffe9a8', MASONRY), 0.62) +
      at(578, 206, load) +
      at(356, 222, fire(), 0.9),
  };
}
