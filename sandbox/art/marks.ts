import { Brush, n } from './Brush';
import { roughEdge } from './filters';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { numeralPath } from './words';

/** A small sign of one form, drawn by the same rough brush as everything else. */
function mark(name: string, width: number, height: number, body: (brush: Brush) => string): Picture {
  const brush = new Brush(name);
  const size = { width, height };
  return {
    ...size,
    body: `<defs>${roughEdge('r', size, brush, 3, 0.06)}</defs><g filter="url(#r)">${body(brush)}</g>`,
  };
}

/** Lit in gold or in the colour of its tier, or an empty place. */
export function star(isLit: boolean, light: string = Ink.gold): Picture {
  const points: string[] = [];
  for (let i = 0; i < 10; i++) {
    const angle = (i / 10) * Math.PI * 2 - Math.PI / 2;
    const radius = i % 2 ? 8.5 : 18;
    points.push(`${n(22 + Math.cos(angle) * radius)} ${n(23 + Math.sin(angle) * radius)}`);
  }
  const path = `M${points.join('L')}Z`;
  const color = isLit ? mix(light, '#fffbe6', 0.2) : mix(Ink.deepPaper, Ink.fadedInk, 0.45);
  return mark('star', 44, 44, () => line(path, Ink.ink, 5) + fill(path, color));
}

export const redDot = (): Picture =>
  mark(
    'dot',
    28,
    28,
    (brush) => fill(brush.blob(14, 14, 12, 0.04), Ink.paper) + fill(brush.blob(14, 14, 9.5, 0.05), Ink.cinnabar),
  );

export const pageDot = (isLit: boolean): Picture =>
  mark('page', 24, 24, (brush) =>
    fill(brush.blob(12, 12, 8, 0.08), isLit ? Ink.cinnabar : Ink.fadedInk, isLit ? 1 : 0.5),
  );

/** With its shackle lifted when it is open. */
export const lock = (isOpen: boolean): Picture =>
  mark(
    'lock',
    56,
    64,
    (brush) =>
      line(isOpen ? 'M17 30L17 18Q17 5 28 5Q39 5 39 15' : 'M17 30L17 20Q17 8 28 8Q39 8 39 20L39 30', Ink.ink, 7) +
      fill(brush.box(8, 27, 40, 32, 6), Ink.ink) +
      fill(brush.box(12, 31, 32, 24, 4), isOpen ? mix(Ink.deepPaper, Ink.fadedInk, 0.35) : Ink.gold) +
      fill('M28 37A4 4 0 0 1 30 44L31 50L25 50L26 44A4 4 0 0 1 28 37', Ink.ink),
  );

/** The place in a ranking: gold, silver and bronze, then plain ink. */
export const medal = (place: number): Picture =>
  mark('medal', 64, 64, (brush) => {
    const color = ['#b98e2f', '#7f8a8f', '#a3663c'][place - 1] ?? Ink.fadedInk;
    return (
      fill(brush.blob(32, 32, 29, 0.03), Ink.ink) +
      fill(brush.blob(32, 32, 25, 0.03), color) +
      line(brush.blob(32, 32, 21, 0.02), Ink.paper, 1.4, 0.7) +
      numeralPath(place)
    );
  });

/** What a figure casts on the ground. */
export const shadow = (): Picture => ({
  width: 128,
  height: 40,
  body:
    `<defs><radialGradient id="g"><stop offset=".3" stop-color="${Ink.ink}" stop-opacity=".4"/><stop offset="1" stop-color="${Ink.ink}" stop-opacity="0"/></radialGradient></defs>` +
    '<ellipse cx="64" cy="20" rx="58" ry="11" fill="url(#g)"/>',
});

/** Soft light behind something. */
export const glow = (): Picture => ({
  width: 160,
  height: 160,
  body:
    `<defs><radialGradient id="g"><stop stop-color="${Ink.gold}" stop-opacity=".85"/><stop offset=".45" stop-color="${Ink.gold}" stop-opacity=".4"/>` +
    `<stop offset="1" stop-color="${Ink.gold}" stop-opacity="0"/></radialGradient></defs><rect width="160" height="160" fill="url(#g)"/>`,
});

export const tick = (): Picture =>
  mark('tick', 56, 56, (brush) =>
    fill(
      brush.stroke(
        [
          [10, 28],
          [16, 35],
          [22, 43],
          [32, 28],
          [48, 10],
        ],
        10,
        [0.5, 1, 1, 0.6, 0.2],
      ),
      Ink.jade,
    ),
  );

export const cross = (): Picture =>
  mark(
    'cross',
    56,
    56,
    (brush) =>
      fill(
        brush.stroke(
          [
            [12, 12],
            [28, 28],
            [44, 45],
          ],
          9,
        ),
        Ink.cinnabar,
      ) +
      fill(
        brush.stroke(
          [
            [45, 11],
            [28, 28],
            [12, 44],
          ],
          9,
        ),
        Ink.cinnabar,
      ),
  );

export const plus = (isPlus: boolean): Picture =>
  mark(
    'plus',
    48,
    48,
    (brush) =>
      fill(brush.blob(24, 24, 21, 0.03), Ink.ink) +
      line(isPlus ? 'M13 24L35 24M24 13L24 35' : 'M13 24L35 24', Ink.paper, 6),
  );

/** Points to the right. */
export const arrow = (): Picture =>
  mark('arrow', 48, 56, (brush) =>
    fill(
      brush.stroke(
        [
          [12, 6],
          [22, 16],
          [36, 28],
          [22, 40],
          [12, 50],
        ],
        11,
        [0.2, 0.8, 1, 0.8, 0.2],
      ),
      Ink.ink,
    ),
  );

/** Whether a value is better or worse than another: an arrow up or down. */
export const trend = (isBetter: boolean): Picture =>
  mark('trend', 48, 48, (brush) => {
    const at = (y: number) => (isBetter ? y : 48 - y);
    const tip = brush.stroke(
      [
        [8, at(28)],
        [24, at(10)],
        [40, at(28)],
      ],
      10,
      [0.3, 1, 0.3],
    );
    const shaft = brush.stroke(
      [
        [24, at(14)],
        [24, at(42)],
      ],
      9,
      [0.9, 0.4],
    );
    const color = isBetter ? Ink.jade : Ink.cinnabar;
    return fill(tip, color) + fill(shaft, color);
  });

/** A ribbon across the upper left corner of a cell. */
export const corner = (color: string): Picture =>
  mark('corner', 64, 64, () => fill('M3 3L61 3L3 61Z', Ink.ink) + fill('M7 7L50 7L7 50Z', color));

/** A line that separates; its middle stretches. */
export const divider = (): Picture => ({
  ...mark('divider', 320, 16, (brush) =>
    fill(
      brush.stroke(
        [
          [4, 8],
          [80, 8],
          [160, 8],
          [240, 8],
          [316, 8],
        ],
        4,
        [0.1, 1, 1, 1, 0.1],
      ),
      Ink.fadedInk,
      0.7,
    ),
  ),
  slice: [0, 100, 0, 100],
});

/** Where the signs of a seal stand, by their number: down the right column first, as on paper. */
const SIGN_PLACES: readonly (readonly [number, number])[][] = [
  [[32, 45]],
  [
    [32, 44],
    [32, 82],
  ],
  [
    [68, 44],
    [68, 82],
    [28, 44],
    [28, 82],
  ],
];

/** The states of a server stand side by side, and must be told apart at a glance. */
const SEAL_COLORS: Readonly<Record<string, string>> = { 维护: Ink.fadedInk, 推荐: Ink.jade };

/** The seal on what is deployed, in the middle of a square: it stands in the corners of cells of every kind. */
export function wornSeal(): Picture {
  const { width, height, body } = seal('上阵');
  return { width: height, height, body: `<g transform="translate(${(height - width) / 2} 0)">${body}</g>` };
}

/** A cinnabar seal with up to four signs. */
export function seal(text: string): Picture {
  const signs = [...text.replace(/[<>&]/g, '')].slice(0, 4);
  const places = SIGN_PLACES[Math.min(signs.length, 3) - 1] ?? [];
  const width = signs.length > 2 ? 96 : 64;
  const height = signs.length > 1 ? 96 : 64;
  const letters = signs.map((sign, i) => {
    const [x, y] = places[i];
    return `<text x="${x}" y="${y}">${sign}</text>`;
  });
  return mark(
    `seal ${text}`,
    width,
    height,
    (brush) =>
      fill(brush.box(3, 3, width - 6, height - 6, 7), SEAL_COLORS[text] ?? Ink.cinnabar) +
      line(brush.box(8, 8, width - 16, height - 16, 4), Ink.paper, 2) +
      `<g font-size="36" font-weight="700" text-anchor="middle" fill="${Ink.paper}" font-family="Noto Serif CJK SC, Source Han Serif SC, Songti SC, serif">${letters.join('')}</g>`,
  );
}

/** Hangs from the lower edge of a card and makes a speech bubble of it. */
export const bubbleTail = (): Picture => ({
  width: 40,
  height: 32,
  body:
    fill('M4 0L36 0L16 30Z', mix(Ink.paper, Ink.deepPaper, 0.6)) +
    line('M6 6L16 30L32 6', mix(Ink.deepPaper, Ink.fadedInk, 0.55), 2),
});

/** The cloud that bears somebody who meditates. */
export function cloudSeat(): Picture {
  const puffs = [
    [52, 92, 30],
    [348, 92, 30],
    [104, 72, 46],
    [296, 72, 46],
    [162, 62, 48],
    [238, 62, 48],
    [140, 98, 32],
    [260, 98, 32],
    [200, 90, 42],
  ] as const;
  const body = puffs.map(([x, y, r]) => {
    const curl = `M${x - r * 0.55} ${y + r * 0.1}a${r * 0.5} ${r * 0.5} 0 0 1 ${r} 0a${r * 0.28} ${r * 0.28} 0 0 1 ${-r * 0.56} 0`;
    return `<circle cx="${x}" cy="${y}" r="${r}" fill="${Ink.paper}" stroke="${Ink.gold}" stroke-width="3"/>${line(curl, Ink.gold, 3, 0.7)}`;
  });
  return { width: 400, height: 136, body: body.join('') };
}
