import { Brush, closedCurve, n } from './Brush';
import { roughEdge } from './filters';
import { birds, disc, fullMoon, stars } from './heavens';
import { lanternTown } from './lanternTown';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';

type Point = readonly [number, number];

export interface Air {
  sky: string;
  mist: string;
  ink: string;
  disc: string;
  /** Elsewhere than in an upper corner. */
  discAt?: Disc;
}

export type Disc = readonly [x: number, y: number, radius: number];

const DAY: Air = { sky: '#ece0c8', mist: Ink.paper, ink: '#3c4a4c', disc: '#c8553f' };
const DUSK: Air = { sky: '#e3c6a0', mist: '#f2e2c6', ink: '#5a4138', disc: '#d9814a' };
const NIGHT: Air = { sky: '#141a28', mist: '#3d4a63', ink: '#0e1320', disc: '#ece5cf' };

/** Ink hills behind each other, with mist between them; each name has mountains of its own. */
export function landscape(name: string, width: number, height: number, isNight = false): Picture {
  const brush = new Brush(name);
  return hills(brush, isNight ? NIGHT : brush.random() < 0.7 ? DAY : DUSK, width, height);
}

/** Behind whoever stands in the middle of the first screens: a great sun over the hills. */
export function sunrise(): Picture {
  return hills(new Brush('title75'), { ...DAY, discAt: [360, 664, 184] }, 720, 1640);
}

/** Hills by night, without a moon that would outshine what stands before it. */
export function starryNight(name: string, width: number, height: number): Picture {
  const brush = new Brush(name);
  return hills(brush, { ...NIGHT, disc: 'none' }, width, height, stars(brush, width, height));
}

/** Hills alone, to lie faintly behind text. */
export function distantHills(name: string): Picture {
  return hills(new Brush(name), { ...DAY, sky: Ink.deepPaper, disc: 'none' }, 640, 240);
}

/** Hills that come out of the paper and go back into it on all sides, to lie faintly where a sheet is empty. */
export function lostHills(name: string): Picture {
  const { body, ...size } = hills(new Brush(name), { ...DAY, sky: 'none', disc: 'none' }, 640, 400);
  const fading = `<radialGradient id="v" cy=".55" r=".5"><stop offset=".55" stop-color="#fff"/><stop offset="1"/></radialGradient>`;
  const mask = `<mask id="f"><rect width="${size.width}" height="${size.height}" fill="url(#v)"/></mask>`;
  return { ...size, body: `<defs>${fading}${mask}</defs><g mask="url(#f)">${body}</g>` };
}

const STAGE_MISTS: Readonly<Record<string, string>> = {
  wish: '#6a5698',
  camp: '#93503f',
  move: '#2f6e72',
  inn: '#6e4a58',
  darts: '#6b4632',
  trial: '#6e2f35',
};

/** A night in the colour of the draw that ends the name. It has no moon: buttons stand in all its corners. */
export function stageSky(name: string): Picture {
  const mist = STAGE_MISTS[name.slice(name.lastIndexOf('_') + 1)] ?? '#41568a';
  const air = { sky: mix(mist, '#0c0e18', 0.85), mist, ink: mix(mist, '#080a12', 0.9), disc: 'none' };
  return hills(new Brush(name), air, 720, 1640);
}

/** A night under stars, or under a great moon, in the colour that ends the name. */
export function heavenlyNight(name: string): Picture {
  const color = BANNER_COLORS[name.slice(name.lastIndexOf('_') + 1)] ?? Ink.night;
  const air = { sky: mix(color, '#070912', 0.82), mist: mix(color, '#aab4e0', 0.3), ink: mix(color, '#05060d', 0.88) };
  return landOf(name)(new Brush(name), { ...air, disc: 'none' }, 720, 1640);
}

/** A desert or a town in the colour that ends the name, with its horizon at 40% of its height. */
export function eventLand(name: string): Picture {
  const color = BANNER_COLORS[name.slice(name.lastIndexOf('_') + 1)] ?? '#bd5f1c';
  const air = {
    sky: mix(color, '#170f1c', 0.72),
    mist: mix(color, '#f6c98a', 0.35),
    ink: mix(color, '#140b10', 0.72),
    disc: '#ffdf9c',
  };
  return landOf(name)(new Brush(name), air, 720, 1640);
}

const BANNER_COLORS: Readonly<Record<string, string>> = {
  red: '#a5281f',
  orange: '#bd5f1c',
  gold: '#a57a1c',
  green: '#33703f',
  teal: '#1f7470',
  blue: '#2a5690',
  purple: '#63398c',
};

/** Hills in the colour that ends the name, dark enough for light text, in a frame of ink and gold. */
export function banner(name: string): Picture {
  const size = { width: 640, height: 240 };
  const brush = new Brush(name);
  const color = BANNER_COLORS[name.slice(name.lastIndexOf('_') + 1)] ?? Ink.night;
  const mist = mix(color, '#f6d9a0', 0.3);
  const air = { sky: mix(color, Ink.ink, 0.45), mist, ink: mix(color, '#0c0a10', 0.85), disc: 'none' };
  return framed(brush, size, () => landOf(name)(brush, air, size.width, size.height).body);
}

/** What lies in the frame that all banners have. */
export function framed(brush: Brush, size: Pick<Picture, 'width' | 'height'>, paint: () => string): Picture {
  const edge = brush.box(5, 5, size.width - 10, size.height - 10, 12);
  const rim = brush.box(13, 13, size.width - 26, size.height - 26, 7);
  return {
    ...size,
    body:
      `<defs>${roughEdge('r', size, brush, 3)}<clipPath id="c"><path d="${edge}"/></clipPath></defs>` +
      `<g clip-path="url(#c)">${paint()}</g>` +
      `<g filter="url(#r)">${line(edge, Ink.ink, 6)}${line(rim, Ink.gold, 1.8, 0.85)}</g>`,
  };
}

type Land = (brush: Brush, air: Air, width: number, height: number) => Picture;

const LANDS: Readonly<Record<string, Land>> = {
  dunes,
  banquet: lanternTown,
  stars: (brush, air, width, height) => hills(brush, air, width, height, stars(brush, width, height)),
  moon: (brush, air, width, height) => hills(brush, air, width, height, fullMoon(brush, width, height)),
};

/** The landscape that the name tells by the word before the colour. */
function landOf(name: string): Land {
  return LANDS[name.split('_').at(-2) ?? ''] ?? hills;
}

/** Waves of sand before the towers of a lost city. */
function dunes(brush: Brush, air: Air, width: number, height: number): Picture {
  const isWide = width > height;
  const horizon = height * (isWide ? 0.62 : 0.4);
  const unit = isWide ? height / 240 : width / 400;
  const city = mix(air.ink, air.mist, 0.45);
  const tower = (x: number, w: number, h: number) => {
    const top = horizon - h * unit;
    const half = (w * unit) / 2;
    return `M${n(x - half)} ${n(horizon + 20 * unit)}L${n(x - half * 0.8)} ${n(top)}H${n(x - half)}V${n(top - 6 * unit)}H${n(x + half)}V${n(top)}H${n(x + half * 0.8)}L${n(x + half)} ${n(horizon + 20 * unit)}Z`;
  };
  const left = width * 0.42;
  const ruins = [
    tower(left, 22, 52),
    tower(left + 34 * unit, 30, 34),
    tower(left + 74 * unit, 18, 64),
    tower(left + 108 * unit, 38, 26),
    tower(left - 40 * unit, 34, 22),
  ].join('');
  const waves = Array.from({ length: 6 }, (_, index) => {
    const near = index / 5;
    const y = horizon + (height - horizon) * near * 0.8;
    const rise = (14 + 26 * near) * unit;
    const crest = brush.between(0.2, 0.8) * width;
    const lit = mix(air.ink, air.mist, 0.9 - near * 0.6);
    const shape = `M0 ${n(y + rise)}Q${n(crest * 0.6)} ${n(y + rise)} ${n(crest)} ${n(y - rise)}`;
    return (
      fill(
        `${shape}Q${n(crest + (width - crest) * 0.5)} ${n(y + rise * 0.4)} ${width} ${n(y + rise * 0.2)}V${height}H0Z`,
        lit,
      ) +
      // The side that lies in the shade of the crest.
      fill(
        `M${n(crest)} ${n(y - rise)}Q${n(crest + (width - crest) * 0.5)} ${n(y + rise * 0.4)} ${width} ${n(y + rise * 0.2)}V${n(y + rise * 3)}Q${n(crest + width * 0.16)} ${n(y + rise * 2.4)} ${n(crest)} ${n(y - rise)}Z`,
        mix(lit, air.ink, 0.45),
        0.7,
      )
    );
  });
  const body =
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${air.sky}"/><stop offset="${isWide ? 0.7 : 0.45}" stop-color="${air.mist}"/></linearGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#sky)"/>` +
    (air.disc === 'none'
      ? ''
      : `<circle cx="${n(width * 0.7)}" cy="${n(horizon - 70 * unit)}" r="${n(30 * unit)}" fill="${air.disc}" opacity=".85"/>`) +
    fill(ruins, city) +
    waves.join('');
  return { width, height, body };
}

/** `heaven` is what stands in the sky. */
function hills(brush: Brush, air: Air, width: number, height: number, heaven = ''): Picture {
  const horizon = height * (width > height ? 0.72 : 0.6);
  const layers = 5;
  const parts: string[] = [];
  const defs: string[] = [
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${air.sky}"/><stop offset=".75" stop-color="${air.mist}"/></linearGradient>`,
  ];
  if (air.sky !== 'none') parts.push(`<rect width="${width}" height="${height}" fill="url(#sky)"/>`);
  parts.push(disc(brush, width, height, air), heaven);
  for (let i = 0; i < layers; i++) {
    const near = i / (layers - 1);
    const color = mix(air.ink, air.mist, 0.82 - near * 0.72);
    const base = horizon + (height - horizon) * near * 0.85;
    const rise = height * (width > height ? 0.5 : 0.3) * (1 - near * 0.45);
    const ridge = ridgeOf(brush, width, base, rise);
    const foot = Math.min(height, base + height * 0.08);
    const top = Math.min(...ridge.map(([, y]) => y));
    defs.push(
      `<linearGradient id="m${i}" gradientUnits="userSpaceOnUse" x1="0" y1="${n(top)}" x2="0" y2="${n(foot)}"><stop stop-color="${color}"/>` +
        `<stop offset=".45" stop-color="${color}" stop-opacity=".75"/><stop offset="1" stop-color="${air.mist}" stop-opacity="0"/></linearGradient>`,
    );
    const shape = `M0 ${n(foot)}${ridge.map(([x, y]) => `L${n(x)} ${n(y)}`).join('')}L${width} ${n(foot)}Z`;
    parts.push(`<path d="${shape}" fill="url(#m${i})"/>`, wrinkles(brush, ridge, rise, color));
    if (i === 1) parts.push(birds(brush, width, height, air));
    if (i === 2) parts.push(pagoda(brush, ridge, height / 1280, mix(air.ink, air.mist, 0.3)));
    if (i === 3) parts.push(pines(brush, ridge, height / 1280, mix(air.ink, air.mist, 0.12)));
  }
  parts.push(water(brush, width, height, air));
  return { width, height, body: `<defs>${defs.join('')}</defs>${parts.join('')}` };
}

/** Steep peaks of unequal height with a trembling outline. */
export function ridgeOf(brush: Brush, width: number, base: number, rise: number): Point[] {
  const peaks = Array.from({ length: brush.pick([3, 4, 5]) }, () => ({
    x: brush.between(-0.1, 1.1) * width,
    height: brush.between(0.35, 1) * rise,
    spread: brush.between(0.1, 0.26) * Math.max(width, rise * 1.6),
  }));
  const points: Point[] = [];
  const step = width / 110;
  let tremble = 0;
  for (let x = 0; x <= width + 0.1; x += step) {
    let y = rise * 0.06;
    for (const peak of peaks) {
      const away = Math.abs(x - peak.x) / peak.spread;
      y = Math.max(y, peak.height * Math.exp(-(away ** 1.35) * 1.7));
    }
    tremble = tremble * 0.7 + brush.between(-1, 1) * rise * 0.014;
    points.push([x, base - y - tremble]);
  }
  return points;
}

/** Strokes of a nearly dry brush down the slopes, inside the mountain. */
export function wrinkles(brush: Brush, ridge: readonly Point[], rise: number, color: string): string {
  const low = Math.max(...ridge.map(([, y]) => y)) - rise * 0.2;
  let path = '';
  for (let i = 4; i < ridge.length - 4; i += brush.pick([2, 3, 4, 5])) {
    const [x, y] = ridge[i];
    if (y > low) continue;
    const [before, after] = [ridge[i - 3], ridge[i + 3]];
    const steepness = (after[1] - before[1]) / (after[0] - before[0]);
    const length = Math.min(rise * brush.between(0.1, 0.28), low - y);
    const lean =
      Math.abs(steepness) < 0.3 ? 0 : Math.sign(steepness) * Math.min(0.5, 0.55 / Math.abs(steepness)) * length;
    const top = y + rise * 0.025;
    path += brush.stroke(
      [
        [x, top],
        [x + lean * 0.4, top + length * 0.4],
        [x + lean, top + length],
      ],
      rise * 0.016,
      [0.3, 1, 0.1],
    );
  }
  return fill(path, mix(color, Ink.ink, 0.35), 0.35);
}

function highest(ridge: readonly Point[], from: number, to: number): Point {
  return ridge
    .slice(Math.floor(ridge.length * from), Math.floor(ridge.length * to))
    .reduce((best, point) => (point[1] < best[1] ? point : best));
}

/** Three roofs with lifted eaves. */
function pagoda(brush: Brush, ridge: readonly Point[], scale: number, color: string): string {
  const [x, ground] = highest(ridge, 0.15, 0.85);
  const size = 58 * scale * brush.between(0.85, 1.15);
  let y = ground + size * 0.25;
  let path = '';
  for (let tier = 0; tier < 3; tier++) {
    const wide = size * (0.62 - tier * 0.13);
    const wall = size * (0.36 - tier * 0.08);
    path += `M${n(x - wall)} ${n(y)}L${n(x - wall)} ${n(y - size * 0.34)}L${n(x + wall)} ${n(y - size * 0.34)}L${n(x + wall)} ${n(y)}Z`;
    y -= size * 0.3;
    path += `M${n(x - wide)} ${n(y - size * 0.06)}Q${n(x - wide * 0.5)} ${n(y)} ${n(x - wall * 0.7)} ${n(y - size * 0.2)}L${n(x + wall * 0.7)} ${n(y - size * 0.2)}Q${n(x + wide * 0.5)} ${n(y)} ${n(x + wide)} ${n(y - size * 0.06)}Q${n(x)} ${n(y + size * 0.1)} ${n(x - wide)} ${n(y - size * 0.06)}Z`;
    y -= size * 0.14;
  }
  path += `M${n(x - size * 0.03)} ${n(y)}L${n(x)} ${n(y - size * 0.42)}L${n(x + size * 0.03)} ${n(y)}Z`;
  return fill(path, color);
}

export function pines(brush: Brush, ridge: readonly Point[], scale: number, color: string): string {
  const top = ridge.indexOf(brush.random() < 0.5 ? highest(ridge, 0.05, 0.4) : highest(ridge, 0.6, 0.95));
  let path = '';
  for (let i = 0; i < 4; i++) {
    const at = Math.round(top + (i - 1.5) * ridge.length * brush.between(0.035, 0.055));
    const [x, ground] = ridge[Math.max(0, Math.min(at, ridge.length - 1))];
    const tall = brush.between(70, 130) * scale;
    const lean = brush.between(-0.2, 0.2) * tall;
    path += brush.stroke(
      [
        [x, ground + 6 * scale],
        [x + lean * 0.3, ground - tall * 0.5],
        [x + lean, ground - tall],
      ],
      7 * scale,
      [1, 0.7, 0.3],
    );
    for (let layer = 0; layer < 5; layer++) {
      const share = 0.4 + layer * 0.15;
      const wide = tall * (0.36 - layer * 0.05);
      const [cx, cy] = [x + lean * share + brush.between(-0.4, 0.4) * wide, ground - tall * share];
      path += closedCurve([
        [cx - wide, cy + wide * 0.1],
        [cx - wide * 0.4, cy - wide * 0.26],
        [cx + wide * 0.5, cy - wide * 0.22],
        [cx + wide, cy + wide * 0.08],
        [cx, cy + wide * 0.14],
      ]);
    }
  }
  return fill(path, color, 0.92);
}

/** Still water in the foreground, a few long strokes, and sometimes a boat. */
function water(brush: Brush, width: number, height: number, air: Air): string {
  let path = '';
  for (let i = 0; i < 9; i++) {
    const y = height * brush.between(0.9, 0.99);
    const x = width * brush.between(-0.05, 0.8);
    path += brush.stroke(
      [
        [x, y],
        [x + width * 0.12, y + 1],
        [x + width * brush.between(0.2, 0.4), y],
      ],
      height / 420,
      [0.2, 1, 0.1],
    );
  }
  return fill(path, mix(air.ink, air.mist, 0.45), 0.5);
}
