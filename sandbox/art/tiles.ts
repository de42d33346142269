import { Brush } from './Brush';
import { emblemOf } from './emblems';
import { roughEdge } from './filters';
import { line, type Picture, resized } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { colorIn } from './qualities';
import { PIGMENTS, signAt, WARES } from './wares';

const WHITE = '#fffaea';
/** For things whose name says nothing of what they are made of. */
const ANY_PIGMENT = [PIGMENTS.gold, PIGMENTS.amber, PIGMENTS.jade, PIGMENTS.ice, PIGMENTS.steel];

/** A thing from a bag or a skill: an emblem cut in wood and coloured by hand, on nothing. */
export function thing(name: string, size: number): Picture {
  const shown = name.replace(/^(tiny|normal|big)_/, '').replace(/_(kp|big|min)_/, '_');
  const [, shape = shown, asked = '', sign = ''] = /^ware_([a-z\d-]+)_([a-z]+)_?(.*)/.exec(shown) ?? [];
  const brush = new Brush(shown);
  const emblem = emblemOf(shape, brush.random());
  const pigments: Record<string, string> = PIGMENTS;
  const color = pigments[asked] ?? colorIn(shown) ?? pigments[emblem.pigment ?? ''] ?? brush.pick(ANY_PIGMENT);
  const byHand = (asked ? WARES[shape] : undefined) ?? WARES[emblem.name];
  const body =
    byHand?.(color, sign) ??
    cutEmblem(emblem.body, 128, 0.86, mix(color, WHITE, 0.82), mix(color, WHITE, 0.12)) +
      signAt(sign, [26, 26], 44, WHITE, Ink.ink);
  return resized({ width: 128, height: 128, body }, size / 128);
}

/** The sign of an activity, to stand on its banner. */
export function goldEmblem(name: string): Picture {
  const { body } = emblemOf(name, new Brush(name).random());
  return { width: 256, height: 256, body: cutEmblem(body, 256, 0.8, '#fff1c4', Ink.gold) };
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

interface TileShape {
  width: number;
  height: number;
  isRound?: boolean;
}

/** The tile behind what a cell or a card shows, in the colour of its quality. */
export function qualityTile(quality: number, { isRound, ...size }: TileShape): Picture {
  const brush = new Brush(`tile ${quality}`);
  const { width, height } = size;
  const color = QUALITY_COLORS[quality] as string;
  const shape = isRound ? brush.blob(64, 64, 58, 0.015) : brush.box(5, 5, width - 10, height - 10, 14);
  const inner = isRound ? brush.blob(64, 64, 53, 0.015) : brush.box(10, 10, width - 20, height - 20, 10);
  // A card is written on in ink; a cell is dark, so that the thing on it shines.
  const [middle, edge, rim] =
    height > width
      ? [mix(color, Ink.paper, 0.62), mix(color, Ink.deepPaper, 0.22), mix(color, Ink.paper, 0.2)]
      : [mix(color, Ink.night, 0.14), mix(color, Ink.night, 0.62), mix(color, WHITE, 0.42)];
  return {
    ...size,
    slice: [36, 36, 36, 36],
    body:
      `<defs>${roughEdge('r', size, brush, 3)}<radialGradient id="g" cx=".5" cy=".42" r=".66"><stop offset=".15" stop-color="${middle}"/>` +
      `<stop offset="1" stop-color="${edge}"/></radialGradient></defs><g filter="url(#r)">` +
      `<path d="${shape}" fill="url(#g)"/>${line(inner, color, 8)}${line(inner, rim, 3)}${line(shape, Ink.ink, 4)}</g>`,
  };
}

/** The ground of a detail view: the colour of the quality behind the icon, running out into paper. */
export function qualityBanner(quality: number): Picture {
  const brush = new Brush(`banner ${quality}`);
  const size = { width: 400, height: 144 };
  const color = QUALITY_COLORS[quality] as string;
  return {
    ...size,
    slice: [24, 40, 24, 330],
    body:
      `<defs>${roughEdge('r', size, brush, 4)}<linearGradient id="g"><stop stop-color="${mix(color, Ink.paper, 0.25)}"/>` +
      `<stop offset=".45" stop-color="${mix(color, Ink.paper, 0.72)}"/><stop offset=".8" stop-color="${mix(Ink.paper, Ink.deepPaper, 0.5)}"/></linearGradient></defs>` +
      `<g filter="url(#r)"><path d="${brush.box(8, 8, 384, 128, 8)}" fill="url(#g)"/></g>`,
  };
}

/** The line around a quality's tile. */
export function qualityFrame(quality: number, size: TileShape): Picture {
  const brush = new Brush(`frame ${quality}`);
  const { width, height } = size;
  const color = QUALITY_COLORS[quality] as string;
  return {
    ...size,
    slice: [32, 32, 32, 32],
    body:
      `<defs>${roughEdge('r', size, brush, 4)}</defs><g filter="url(#r)">` +
      `${line(brush.box(6, 6, width - 12, height - 12, 10), Ink.ink, 4)}${line(brush.box(12, 12, width - 24, height - 24, 7), mix(color, Ink.ink, 0.1), width > 200 ? 8 : 2)}</g>`,
  };
}

/** What the frames of avatars are made of, by the last word of their names. */
const FRAME_COLORS: Readonly<Record<string, string>> = {
  wood: PIGMENTS.wood,
  bamboo: PIGMENTS.leaf,
  gold: Ink.gold,
  plum: PIGMENTS.rose,
  dragon: Ink.cinnabar,
};

/** A frame for an avatar: a line of ink with a coloured rim and nothing inside. */
export function avatarFrame(name: string): Picture {
  const brush = new Brush(name);
  const size = { width: 128, height: 128 };
  const edge = brush.box(9, 9, 110, 110, 16);
  const color = FRAME_COLORS[name.split('_').pop() ?? ''] ?? brush.pick([Ink.gold, Ink.jade, Ink.cinnabar]);
  return {
    ...size,
    body:
      `<defs>${roughEdge('r', size, brush, 4)}</defs><g filter="url(#r)">` +
      `${line(edge, Ink.ink, 10)}${line(edge, color, 4)}</g>`,
  };
}
