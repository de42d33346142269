import { Brush, n } from './Brush';
import { emblemOf } from './emblems';
import { fill, gradient, line, type Picture, resized } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { colorIn, qualityIn } from './qualities';
import { brushWords } from './words';

const CARD = { width: 240, height: 336 };
/** Where the emblem stands, and the sun or moon behind it. */
const FOCUS = { x: 120, y: 136 };
const PALE_GOLD = '#fff1c4';

/** The sky at the top and at the horizon, and what shines in it. */
type Sky = readonly [high: string, low: string, light: string];

const PLAIN_SKY: Sky = ['#4a3524', '#c79a5b', '#fbe7b8'];
const SKIES: Readonly<Record<string, Sky>> = {
  fire: ['#4a1512', '#e0702f', '#ffe2a0'],
  ice: ['#24466b', '#a9d3e6', '#f4fcff'],
  water: ['#14344f', '#4f9db0', '#dcf5f0'],
  wind: ['#23493f', '#9cc59a', '#f3f8d8'],
  earth: PLAIN_SKY,
  thunder: ['#1e1a45', '#7f68c0', '#efe6ff'],
  poison: ['#1c2b22', '#6f9a45', '#e6f7b0'],
  light: ['#7a4a1e', '#f0c869', '#fffbe6'],
  dark: ['#15121f', '#7a3550', '#f5d3d0'],
};

/** The element's colour, muted: the strong colours of a card are those of its quality, in frame and name. */
const muted = (color: string) => mix(mix(color, greyOf(color), 0.42), Ink.ink, 0.18);

function greyOf(color: string): string {
  const [r, g, b] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  const light = Math.round(0.3 * r + 0.59 * g + 0.11 * b)
    .toString(16)
    .padStart(2, '0');
  return `#${light.repeat(3)}`;
}

/** "art_card_fire_sun_great": the element, the emblem, and whether it is a great art. */
function paintingOf(name: string) {
  const [, , element = '', emblem = '', rank] = name.split('_');
  const brush = new Brush(`${element} ${emblem}`);
  const [high, low, light] = SKIES[element] ?? PLAIN_SKY;
  const sky: Sky = [muted(high), muted(low), mix(light, greyOf(light), 0.4)];
  return { brush, sky, shape: emblemOf(emblem, 0).body, isGreat: rank === 'great' };
}

/** The emblem around (x, y), inked and lit from above. */
function figure(shape: string, [high, low, light]: Sky, { x, y }: typeof FOCUS, size: number): string {
  return (
    `<defs>${gradient('e', '#ffffff', mix(low, light, 0.35))}</defs>` +
    `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${(size / 512).toFixed(4)})">` +
    `<g color="${mix(high, Ink.ink, 0.6)}" stroke="${mix(high, Ink.ink, 0.6)}" stroke-width="30" stroke-linejoin="round">${shape}</g>` +
    `${shape.replaceAll('currentColor', 'url(#e)')}</g>`
  );
}

function ridge(brush: Brush, base: number, height: number): string {
  let path = `M0 336L0 ${base}`;
  for (let x = 0; x < 240; x += 48) {
    const peak = base - height * brush.between(0.5, 2);
    path += `Q${n(x + brush.between(14, 34))} ${n(peak)} ${x + 48} ${n(base - height * brush.between(0, 0.4))}`;
  }
  return `${path}L240 336Z`;
}

function rays(color: string): string {
  const at = (turn: number) =>
    `${n(FOCUS.x + Math.cos(turn * Math.PI * 2) * 260)} ${n(FOCUS.y + Math.sin(turn * Math.PI * 2) * 260)}`;
  const wedges = Array.from({ length: 18 }, (_, i) => `M${FOCUS.x} ${FOCUS.y}L${at(i / 18)}L${at((i + 0.4) / 18)}Z`);
  return fill(wedges.join(''), color, 0.22);
}

/** A painting in two layers, so that its emblem can move. */
interface Layers {
  width: number;
  height: number;
  backdrop: string;
  emblem: string;
  /** The emblem's middle, and how far it reaches from there. */
  focus: typeof FOCUS;
  reach: number;
  /** The colour of what shines in it. */
  light: string;
}

/** A martial art as a small painting: its emblem before a sun, above hills in the colours of its element. */
function cardLayers(name: string): Layers {
  const { brush, sky, shape, isGreat } = paintingOf(name);
  const [high, low, light] = sky;
  const sparks = Array.from({ length: isGreat ? 26 : 14 }, () =>
    fill(brush.blob(brush.between(16, 224), brush.between(20, 250), brush.between(1, 3)), light, 0.7),
  );
  const backdrop =
    `<defs>${gradient('s', high, low)}<radialGradient id="h"><stop offset=".4" stop-color="${light}" stop-opacity=".8"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>` +
    `<clipPath id="c"><rect x="10" y="10" width="220" height="316" rx="10"/></clipPath></defs><g clip-path="url(#c)">` +
    `<rect width="240" height="336" fill="url(#s)"/>${isGreat ? rays(PALE_GOLD) : ''}` +
    `<circle cx="${FOCUS.x}" cy="${FOCUS.y}" r="124" fill="url(#h)"/>` +
    fill(brush.blob(FOCUS.x, FOCUS.y, 76, 0.015), mix(low, high, 0.35), 0.75) +
    fill(brush.ring(FOCUS.x, FOCUS.y, 84, 11, 0.9), isGreat ? PALE_GOLD : light, 0.9) +
    fill(ridge(brush, 246, 38), mix(low, high, 0.45), 0.8) +
    fill(ridge(brush, 272, 30), mix(low, high, 0.8)) +
    fill(ridge(brush, 300, 22), mix(high, Ink.ink, 0.6)) +
    `${sparks.join('')}</g>`;
  return { ...CARD, backdrop, emblem: figure(shape, sky, FOCUS, 156), focus: FOCUS, reach: 92, light };
}

/** The painting as a banner: the emblem on the left, and room for words on the right. */
function wideLayers(name: string): Layers {
  const { brush, sky, shape } = paintingOf(name);
  const [high, low, light] = sky;
  const edge = brush.box(4, 4, 552, 328, 16);
  const hills = [0.45, 0.8].map((shade, i) => fill(ridge(brush, 262 + i * 36, 34), mix(low, high, shade), 0.85));
  const focus = { x: 150, y: 160 };
  const backdrop =
    `<defs>${gradient('s', high, low)}<clipPath id="c"><path d="${edge}"/></clipPath></defs>${fill(edge, 'url(#s)')}` +
    `<g clip-path="url(#c)"><g transform="translate(150 160) scale(2) translate(${-FOCUS.x} ${-FOCUS.y})">${rays(PALE_GOLD)}</g>` +
    `<g transform="scale(2.34 1)">${hills.join('')}</g>${fill(brush.ring(150, 160, 122, 14, 0.9), light, 0.9)}` +
    `</g>${line(edge, Ink.ink, 6)}${line(brush.box(12, 12, 536, 312, 10), Ink.gold, 2)}`;
  return { width: 560, height: 336, backdrop, emblem: figure(shape, sky, focus, 220), focus, reach: 128, light };
}

export const layersOf = (name: string): Layers => (name.startsWith('art_wide_') ? wideLayers(name) : cardLayers(name));

function painting(name: string): Picture {
  const { width, height, backdrop, emblem } = layersOf(name);
  return { width, height, body: backdrop + emblem };
}

/** The heart of the painting, to lie on a square or a round tile. */
function icon(name: string): Picture {
  const { brush, sky, shape } = paintingOf(name);
  const body =
    `<defs>${gradient('s', sky[0], sky[1])}</defs>${fill(brush.blob(64, 64, 50, 0.015), 'url(#s)')}` +
    figure(shape, sky, { x: 64, y: 64 }, 88);
  return { width: 128, height: 128, body };
}

const colorOf = (name: string) => QUALITY_COLORS[qualityIn(name)] as string;

/** Lies over the painting: rim and strip for the name, both in the colour of the quality. */
function frame(name: string): Picture {
  const color = colorOf(name);
  const trim = qualityIn(name) >= 4 ? PALE_GOLD : mix(color, Ink.paper, 0.7);
  const rim = 'M24 11H216Q229 11 229 24V312Q229 325 216 325H24Q11 325 11 312V24Q11 11 24 11Z';
  const inner = 'M26 19H214Q221 19 221 26V310Q221 317 214 317H26Q19 317 19 310V26Q19 19 26 19Z';
  const strip = 'M12 268Q120 258 228 268V324H12Z';
  const body =
    `<defs>${gradient('r', mix(color, Ink.paper, 0.3), mix(color, Ink.ink, 0.2))}${gradient('p', mix(color, Ink.paper, 0.12), mix(color, Ink.ink, 0.25))}</defs>` +
    `${fill(strip, 'url(#p)')}${line('M12 268Q120 258 228 268', trim, 4)}` +
    `${line(rim, Ink.ink, 21)}${line(rim, 'url(#r)', 16)}${line(inner, trim, 2.4)}`;
  return { ...CARD, body };
}

function ground(name: string): Picture {
  const color = mix(colorOf(name), Ink.ink, 0.5);
  return { ...CARD, body: `<rect x="6" y="6" width="228" height="324" rx="14" fill="${color}"/>` };
}

/** Around what is chosen. */
function ring(name: string): Picture {
  return { width: 96, height: 96, body: fill(new Brush(name).ring(48, 48, 40, 10, 1), colorOf(name)) };
}

/** Over a card that is chosen. */
function chosen(): Picture {
  const rim = 'M20 6H220Q234 6 234 20V316Q234 330 220 330H20Q6 330 6 316V20Q6 6 20 6Z';
  return { ...CARD, body: line(rim, Ink.ink, 12) + line(rim, '#ffd257', 7) };
}

/** Behind every second line of a list. */
function strip(): Picture {
  return {
    width: 64,
    height: 64,
    slice: [12, 12, 12, 12],
    body: `<rect width="64" height="64" rx="8" fill="${Ink.deepPaper}" opacity=".6"/>`,
  };
}

/** A place that waits for a card or a head. */
function socket(): Picture {
  const corners = 'M14 28V14H28M68 14H82V28M82 68V82H68M28 82H14V68';
  return {
    width: 96,
    height: 96,
    slice: [32, 32, 32, 32],
    body: `<rect x="3" y="3" width="90" height="90" rx="10" fill="${Ink.deepPaper}" stroke="${mix(Ink.deepPaper, Ink.ink, 0.3)}" stroke-width="3"/>${line(corners, Ink.gold, 3)}`,
  };
}

/** What the slots of a lineup stand on: a night sky with the eight trigrams in a ring. */
function formation(name: string): Picture {
  const brush = new Brush(name);
  const trigrams = Array.from({ length: 8 }, (_, sign) => {
    const bars = [0, 1, 2].map((bar) => {
      const y = -208 - bar * 14;
      return (sign >> bar) & 1 ? `M-34 ${y}H34` : `M-34 ${y}H-8M8 ${y}H34`;
    });
    return `<g transform="rotate(${sign * 45 + 22.5})">${line(bars.join(''), Ink.gold, 7, 0.3)}</g>`;
  });
  const rings = [110, 186, 256].map((radius) => fill(brush.ring(0, 0, radius, 6, 1), Ink.gold, 0.35));
  const stars = Array.from({ length: 40 }, () =>
    fill(brush.blob(brush.between(16, 624), brush.between(16, 288), brush.between(0.8, 2)), PALE_GOLD, 0.5),
  );
  const edge = brush.box(4, 4, 632, 296, 18);
  const body =
    `<defs>${gradient('s', Ink.night, '#35485a')}<clipPath id="c"><path d="${edge}"/></clipPath></defs>${fill(edge, 'url(#s)')}` +
    `<g clip-path="url(#c)">${stars.join('')}<g transform="translate(320 152) scale(1.18 .56)">${rings.join('')}${trigrams.join('')}</g></g>` +
    line(edge, Ink.ink, 6) +
    line(brush.box(11, 11, 618, 282, 13), Ink.gold, 1.5, 0.7);
  return { width: 640, height: 304, body };
}

/** What a large thing stands on: dusk in the colour of its quality, lit from behind the thing at `x`. */
function stage(name: string, x: number, height: number): Picture {
  const brush = new Brush(name);
  const color = colorOf(name);
  const [night, dusk] = [mix(color, Ink.night, 0.86), mix(color, Ink.night, 0.6)];
  const light = mix(color, PALE_GOLD, 0.45);
  const edge = brush.box(4, 4, 632, height - 8, 18);
  const y = height / 2;
  const hills = [0.45, 0.8].map((shade, i) => fill(ridge(brush, 262 + i * 44, 40), mix(dusk, Ink.ink, shade), 0.8));
  const sparks = Array.from({ length: 28 }, () =>
    fill(
      brush.blob(brush.between(16, 2 * x - 28), brush.between(16, height - 52), brush.between(0.8, 2.4)),
      PALE_GOLD,
      0.6,
    ),
  );
  const body =
    `<defs>${gradient('s', night, dusk)}<clipPath id="c"><path d="${edge}"/></clipPath>` +
    `<radialGradient id="h"><stop offset=".4" stop-color="${light}" stop-opacity=".9"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient></defs>` +
    `${fill(edge, 'url(#s)')}<g clip-path="url(#c)"><circle cx="${x}" cy="${y}" r="230" fill="url(#h)"/>` +
    `<g opacity=".4" transform="translate(${x} ${y}) scale(2.2) translate(${-FOCUS.x} ${-FOCUS.y})">${rays(light)}</g>` +
    `<g transform="translate(0 ${height - 352}) scale(2.67 1.05)">${hills.join('')}</g>${sparks.join('')}</g>` +
    line(edge, Ink.ink, 6) +
    line(brush.box(11, 11, 618, height - 22, 13), Ink.gold, 1.5, 0.7);
  return { width: 640, height, body, slice: [28, 28, 28, 28] };
}

/** A wash of colour under a row of numbers; it fades at both ends. */
function band(name: string): Picture {
  const color = colorIn(name) ?? mix(Ink.deepPaper, Ink.gold, 0.5);
  const stops = [0, 0.08, 0.92, 1].map(
    (offset) => `<stop offset="${offset}" stop-color="${color}" stop-opacity="${offset % 1 ? 0.36 : 0}"/>`,
  );
  const body = `<defs><linearGradient id="b">${stops.join('')}</linearGradient></defs><rect y="2" width="560" height="44" fill="url(#b)"/>`;
  return { width: 560, height: 48, body, slice: [4, 48, 4, 48] };
}

/** The arrow to the next card, on a stage. */
function step(): Picture {
  const chevron = 'M10 8L28 32L10 56';
  return { width: 40, height: 64, body: line(chevron, Ink.ink, 12) + line(chevron, PALE_GOLD, 6) };
}

const BADGE_COLORS: Readonly<Record<string, string>> = {
  拳: '#a8632c',
  棍: '#77673a',
  剑: '#3d6690',
  刀: '#8f3f4a',
  奇: '#6c4c8c',
  绝: Ink.cinnabar,
  轻: '#3f7f88',
  心: Ink.jade,
  辅: Ink.jade,
  // The qualities of moves.
  良: QUALITY_COLORS[2],
  珍: QUALITY_COLORS[3],
  极: QUALITY_COLORS[4],
  神: QUALITY_COLORS[5],
  技: Ink.cinnabar,
  悟: Ink.jade,
};

/** One sign on a coin: the type of a martial art, the number of a slot. */
export function badge(sign: string): Picture {
  const body =
    `<circle cx="32" cy="32" r="29" fill="${BADGE_COLORS[sign] ?? Ink.wood}" stroke="${Ink.ink}" stroke-width="4"/>` +
    `<circle cx="32" cy="32" r="26" fill="none" stroke="${PALE_GOLD}" stroke-width="1.5"/>` +
    `<g transform="translate(32 45)">${brushWords(sign, 38, PALE_GOLD)}</g>`;
  return { width: 64, height: 64, body };
}

export const ART_CARDS: readonly (readonly [words: RegExp, draw: (name: string) => Picture])[] = [
  [/^art_(card|wide)_/, painting],
  [/^art_big_/, (name) => resized(painting(name), 2)],
  [/^art_icon_/, icon],
  [/^art_frame_/, frame],
  [/^art_ground_/, ground],
  [/^art_ring_/, ring],
  [/^art_chosen$/, chosen],
  [/^art_strip$/, strip],
  [/^art_socket$/, socket],
  [/^art_formation$/, formation],
  [/^art_stage_/, (name) => stage(name, 184, 352)],
  [/^art_spot_/, (name) => stage(name, 320, 400)],
  [/^art_band/, band],
  [/^art_step$/, step],
];
