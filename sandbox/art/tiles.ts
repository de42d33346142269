import { Brush } from './Brush';
import { emblemOf } from './emblems';
import { roughEdge } from './filters';
import { line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';

/** Washes behind emblems and the tints of things: the pigments that a painter has beside ink. */
const PIGMENTS = ['#b8863c', '#a8503f', '#4f7f6b', '#4d6f93', '#77588c', '#8a7a4a', '#3f7480'];

/** A thing from a bag or a skill: an emblem cut in wood and coloured by hand, on nothing. */
export function thing(name: string, size: number): Picture {
  const shown = name.replace(/^(tiny|normal|big)_/, '');
  const brush = new Brush(shown);
  const { body, pigment } = emblemOf(shown, brush.random());
  const tint = pigment ?? brush.pick(PIGMENTS);
  return {
    width: size,
    height: size,
    body: cutEmblem(body, size, 0.8, mix(tint, Ink.paper, 0.45), mix(tint, Ink.ink, 0.15)),
  };
}

/** The emblem with an inked outline, lit from above. */
function cutEmblem(body: string, size: number, share: number, light: string, dark: string): string {
  const scale = (size * share) / 512;
  const margin = (size * (1 - share)) / 2;
  const outline = 30;
  return (
    `<defs><linearGradient id="t" x1="0" y1="0" x2="0.25" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>` +
    `<g transform="translate(${margin} ${margin}) scale(${scale.toFixed(4)})">` +
    `<g color="${Ink.ink}" stroke="${Ink.ink}" stroke-width="${outline}" stroke-linejoin="round">${body}</g>` +
    `<g>${body.replaceAll('currentColor', 'url(#t)')}</g></g>`
  );
}

/** The tile behind a cell's content, in the colour of its quality. */
export function qualityTile(quality: number, isRound: boolean): Picture {
  const brush = new Brush(`tile ${quality}`);
  const size = { width: 128, height: 128 };
  const color = QUALITY_COLORS[quality] as string;
  const shape = isRound ? brush.blob(64, 64, 58, 0.015) : brush.box(5, 5, 118, 118, 14);
  const inner = isRound ? brush.blob(64, 64, 50, 0.015) : brush.box(12, 12, 104, 104, 9);
  return {
    ...size,
    slice: [36, 36, 36, 36],
    body:
      `<defs>${roughEdge('r', size, brush, 4)}<radialGradient id="g" cx=".5" cy=".38" r=".72"><stop stop-color="${mix(color, Ink.paper, 0.62)}"/>` +
      `<stop offset="1" stop-color="${mix(color, Ink.deepPaper, 0.22)}"/></radialGradient></defs><g filter="url(#r)">` +
      `<path d="${shape}" fill="url(#g)"/>${line(shape, Ink.ink, 5)}${line(inner, mix(color, Ink.paper, 0.2), 3)}</g>`,
  };
}

/** A frame for an avatar: a ring of ink with a gold rim and nothing inside. */
export function avatarFrame(name: string): Picture {
  const brush = new Brush(name);
  const size = { width: 128, height: 128 };
  return {
    ...size,
    body:
      `<defs>${roughEdge('r', size, brush, 4)}</defs><g filter="url(#r)">` +
      `${line(brush.blob(64, 64, 56, 0.012), Ink.ink, 9)}${line(brush.blob(64, 64, 56, 0.012), brush.pick([Ink.gold, Ink.jade, Ink.cinnabar]), 3)}</g>`,
  };
}
