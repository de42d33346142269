import { Brush } from './Brush';
import { dryStroke, roughEdge } from './filters';
import { lostHills } from './landscape';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';

/** One broad stroke of the brush that text can stand on. */
export function stroke(name: string, color: string, size: { width: number; height: number }, rim?: string): Picture {
  const { width, height } = size;
  const brush = new Brush(name);
  const cap = Math.round(height * 0.7);
  const fade = Math.round((cap / width) * 100);
  // Wet from the left, dry at the right.
  const wetness =
    `<linearGradient id="w"><stop stop-opacity=".35"/><stop offset="${fade * 0.35}%" stop-opacity="1"/>` +
    `<stop offset="${100 - fade * 0.75}%" stop-opacity="1"/><stop offset="100%" stop-opacity=".2"/></linearGradient>`;
  const top = height * 0.1;
  const bottom = height * 0.9;
  const lines = rim
    ? line(
        `M${cap} ${top + 8}L${width - cap} ${top + 8}M${cap} ${bottom - 8}L${width - cap} ${bottom - 8}`,
        rim,
        1.6,
        0.75,
      )
    : '';
  return {
    width,
    height,
    slice: [0, cap, 0, cap],
    body:
      `<defs>${wetness}${dryStroke('d', size, brush, color)}${dryStroke('u', size, brush, mix(color, Ink.ink, 0.6))}</defs>` +
      `<g opacity=".3" filter="url(#u)"><rect x="10" y="${top + 5}" width="${width - 20}" height="${bottom - top}" fill="url(#w)"/></g>` +
      `<rect x="8" y="${top}" width="${width - 16}" height="${bottom - top}" fill="url(#w)" filter="url(#d)"/>${lines}`,
  };
}

/** A sheet of paper with an inked border; `corner` is what does not stretch. */
export function sheet(
  name: string,
  size: { width: number; height: number },
  look: {
    paper: string;
    border: string;
    weight: number;
    margin: number;
    corner: number;
    depth?: number;
    inner?: string;
  },
): Picture {
  const { width, height } = size;
  const { paper, border, weight, margin, corner, depth = 4, inner = '' } = look;
  const brush = new Brush(name);
  const edge = margin + weight / 2;
  return {
    width,
    height,
    slice: [corner, corner, corner, corner],
    body:
      `<defs>${roughEdge('r', size, brush, depth)}</defs>` +
      `<g filter="url(#r)"><path d="${brush.box(4, 7, width - 8, height - 10, 8)}" fill="${Ink.ink}" opacity=".22"/>` +
      fill(brush.box(3, 3, width - 6, height - 9, 8), paper) +
      line(brush.box(edge, edge, width - edge * 2, height - 3 - edge * 2, 5), border, weight) +
      `${inner}</g>`,
  };
}

/** The old key pattern, turned into one corner. */
function fret(x: number, y: number, size: number, turnX: 1 | -1, turnY: 1 | -1): string {
  const put = (a: number, b: number) => `${x + a * size * turnX} ${y + b * size * turnY}`;
  return `M${put(0, 1)}L${put(0, 0)}L${put(1, 0)}L${put(1, 0.62)}L${put(0.38, 0.62)}L${put(0.38, 0.34)}L${put(0.68, 0.34)}`;
}

export function window(): Picture {
  const size = { width: 320, height: 360 };
  // The patterns in the corners end where a window's content begins.
  const [left, top, right, bottom] = [25, 25, size.width - 25, size.height - 28];
  const frets =
    fret(left, top, 15, 1, 1) +
    fret(right, top, 15, -1, 1) +
    fret(left, bottom, 15, 1, -1) +
    fret(right, bottom, 15, -1, -1);
  return sheet('window', size, {
    paper: Ink.paper,
    border: Ink.ink,
    weight: 6,
    margin: 16,
    corner: 88,
    depth: 7,
    inner: line(frets, Ink.fadedInk, 2, 0.7),
  });
}

/** A scroll unrolled sideways between its two rods, with a border of silk. */
export function handScroll(): Picture {
  const rod = (x: number) =>
    `<rect x="${x + 6}" y="1" width="12" height="118" rx="5" fill="${Ink.gold}" stroke="${Ink.ink}" stroke-width="2"/>` +
    `<rect x="${x}" y="9" width="24" height="102" rx="4" fill="${Ink.lacquer}" stroke="${Ink.ink}" stroke-width="2"/>` +
    line(`M${x + 7} 16V104`, Ink.cinnabar, 3);
  return {
    width: 160,
    height: 120,
    slice: [32, 48, 32, 48],
    body:
      fill('M24 10H136V110H24Z', Ink.gold) +
      fill('M24 14H136V106H24Z', Ink.paper) +
      fill('M32 14H40V106H32ZM120 14H128V106H120Z', Ink.deepPaper) +
      rod(8) +
      rod(128),
  };
}

export const CARD_PAPER = mix(Ink.paper, Ink.deepPaper, 0.6);
export const TIPS_PAPER = mix(Ink.ink, Ink.night, 0.35);

/** The colour of a ground, which covers more and more towards the lower edge. */
export function fadingEdge(color: string): Picture {
  const stops = `<stop stop-color="${color}" stop-opacity="0"/><stop offset=".9" stop-color="${color}"/>`;
  const gradient = `<linearGradient id="e" x2="0" y2="1">${stops}</linearGradient>`;
  return { width: 16, height: 32, body: `<defs>${gradient}</defs><rect width="16" height="32" fill="url(#e)"/>` };
}

/** A tab that hangs from the lower edge of a sheet: the selected one is one piece with it, others come from behind. */
export function bookmark(isOn: boolean): Picture {
  const size = { width: 128, height: 96 };
  const brush = new Brush(isOn ? 'bookmark' : 'bookmark off');
  const paper = isOn ? Ink.paper : mix(Ink.deepPaper, Ink.fadedInk, 0.22);
  return {
    ...size,
    slice: [24, 40, 40, 40],
    body:
      `<defs>${roughEdge('r', size, brush, 4)}<clipPath id="c"><path d="M0 ${isOn ? 0 : 7}h128v96h-128z"/></clipPath></defs>` +
      `<g clip-path="url(#c)"><g filter="url(#r)">${fill(brush.box(5, -30, 119, 123, 12), Ink.ink, 0.25)}` +
      fill(brush.box(4, -30, 120, 118, 12), paper) +
      (isOn ? fill(brush.box(20, 79, 88, 5, 2), Ink.cinnabar) : fill('M4 0H124V16H4Z', Ink.ink, 0.3)) +
      '</g></g>',
  };
}

export const card = (border = mix(Ink.deepPaper, Ink.fadedInk, 0.55), age = 0): Picture =>
  sheet(
    'card',
    { width: 120, height: 100 },
    {
      paper: mix(CARD_PAPER, Ink.fadedInk, age),
      border,
      weight: border === Ink.gold ? 4 : 2,
      margin: 8,
      corner: 28,
    },
  );

/** Paper soaked with ink, for light text. */
export const tips = (): Picture =>
  sheet(
    'tips',
    { width: 160, height: 160 },
    {
      paper: TIPS_PAPER,
      border: mix(Ink.gold, Ink.ink, 0.35),
      weight: 2,
      margin: 10,
      corner: 36,
      depth: 2.5,
    },
  );

export const button = (paper: string = Ink.deepPaper, border: string = Ink.ink): Picture =>
  sheet('button', { width: 208, height: 80 }, { paper, border, weight: 3.5, margin: 7, corner: 32 });

export const field = (): Picture =>
  sheet(
    'field',
    { width: 160, height: 72 },
    {
      paper: mix(Ink.paper, '#ffffff', 0.45),
      border: Ink.fadedInk,
      weight: 2,
      margin: 4,
      corner: 24,
    },
  );

export function closeButton(): Picture {
  const brush = new Brush('close');
  const size = { width: 80, height: 80 };
  return {
    ...size,
    body:
      `<defs>${roughEdge('r', size, brush, 4)}</defs><g filter="url(#r)">` +
      fill(brush.blob(41, 44, 31), Ink.ink, 0.25) +
      fill(brush.blob(40, 40, 31), Ink.ink) +
      fill(brush.ring(40, 40, 25, 2.5), Ink.gold, 0.9) +
      line('M30 30L51 51M51 29L29 51', Ink.paper, 5.5) +
      '</g>',
  };
}

/** The groove of a progress bar, or what fills it. */
export function bar(color: string, isFilling: boolean): Picture {
  const brush = new Brush('bar');
  const inset = isFilling ? 4 : 1;
  const height = 24 - inset * 2;
  const rim = isFilling ? line('M14 7L82 7', mix(color, Ink.paper, 0.5), 2, 0.45) : '';
  const groove = isFilling ? '' : fill(brush.box(3.5, 3.5, 89, 17, 8), mix(Ink.ink, Ink.fadedInk, 0.5));
  return {
    width: 96,
    height: 24,
    slice: [0, 14, 0, 14],
    body: fill(brush.box(inset, inset, 96 - inset * 2, height, height / 2), color) + groove + rim,
  };
}

export function handle(): Picture {
  const brush = new Brush('handle');
  return {
    width: 56,
    height: 56,
    body:
      fill(brush.blob(28, 31, 22, 0.03), Ink.ink, 0.3) +
      fill(brush.blob(28, 28, 22, 0.03), Ink.ink) +
      fill(brush.blob(28, 28, 17, 0.03), Ink.gold) +
      fill(brush.blob(28, 28, 7, 0.08), Ink.ink),
  };
}

/** A tab that stands on the window below it; the selected one is paper, the others lie back. */
export function tab(isOn: boolean): Picture {
  const look = { weight: 3.5, margin: 7, corner: 32 };
  return isOn
    ? sheet('tab on', { width: 160, height: 72 }, { ...look, paper: Ink.paper, border: Ink.cinnabar })
    : sheet(
        'tab off',
        { width: 160, height: 72 },
        {
          ...look,
          weight: 2,
          paper: mix(Ink.deepPaper, Ink.fadedInk, 0.08),
          border: mix(Ink.deepPaper, Ink.fadedInk, 0.5),
        },
      );
}

/** A frame of wet gold around what is chosen; its middle stays open. */
export function selection(): Picture {
  const brush = new Brush('selection');
  const size = { width: 124, height: 124 };
  const border = brush.box(7, 7, 110, 110, 16);
  return {
    ...size,
    slice: [36, 36, 36, 36],
    body:
      `<defs>${roughEdge('r', size, brush, 4)}</defs><g filter="url(#r)">` +
      `${line(border, Ink.ink, 10)}${line(border, Ink.gold, 6)}${line(border, Ink.paper, 1.6, 0.8)}</g>`,
  };
}

/** A dark plate under numbers, with a thin gold rim. */
export function plate(): Picture {
  const brush = new Brush('plate');
  const size = { width: 96, height: 40 };
  return {
    ...size,
    slice: [16, 28, 16, 28],
    body:
      `<defs>${roughEdge('r', size, brush, 2)}</defs><g filter="url(#r)">` +
      `${fill(brush.box(2, 2, 92, 36, 15), Ink.ink, 0.95)}${line(brush.box(4, 4, 88, 32, 13), Ink.gold, 1.4, 0.7)}</g>`,
  };
}

/** A slip of paper under a price. */
export const priceTag = (): Picture => ({
  width: 96,
  height: 40,
  slice: [18, 22, 18, 22],
  body: `<rect x="1" y="2" width="94" height="36" rx="17" fill="${Ink.paper}"/>`,
});

/** Carries a threshold on a bar: jade once it is reached. */
export function milestone(isReached: boolean): Picture {
  const brush = new Brush('milestone');
  const size = { width: 88, height: 40 };
  const shape = brush.box(4, 4, 80, 32, 15);
  const rim = isReached ? line(shape, Ink.gold, 2) : '';
  return {
    ...size,
    slice: [16, 24, 16, 24],
    body:
      `<defs>${roughEdge('r', size, brush, 2)}</defs><g filter="url(#r)">` +
      `${line(shape, Ink.ink, 5)}${fill(shape, isReached ? Ink.jade : Ink.paper)}${rim}</g>`,
  };
}

/** A place in a grid where nothing lies. */
export function slot(): Picture {
  const brush = new Brush('slot');
  const size = { width: 128, height: 128 };
  const shape = brush.box(7, 7, 114, 114, 14);
  return {
    ...size,
    body:
      `<defs>${roughEdge('r', size, brush, 3)}</defs><g filter="url(#r)">` +
      `${fill(shape, Ink.deepPaper, 0.55)}${line(shape, Ink.fadedInk, 2, 0.25)}</g>`,
  };
}

/** For a list with nothing in it: an angler alone on the river, in thin ink. */
export function lonelyBoat(): Picture {
  return {
    width: 480,
    height: 240,
    body:
      fill(new Brush('sun').blob(326, 62, 27, 0.02), Ink.cinnabar, 0.5) +
      `<g transform="translate(16 -64) scale(.7)" opacity=".6">${lostHills('ui_vista_8').body}</g>` +
      `<g transform="translate(28 44) scale(1.3)">${fill('M116 122Q166 136 222 118Q206 142 166 142Q132 142 116 122Z', Ink.fadedInk)}` +
      `${fill('M160 130Q160 112 171 106Q183 112 183 130ZM155 108L171 96L188 108Z', Ink.fadedInk)}${line('M178 118L244 92V136', Ink.fadedInk, 1.5)}</g>` +
      line('M96 218H176M222 236H314M330 222H398', Ink.fadedInk, 2, 0.4),
  };
}

/** An upright rod of ink with a thread of gold, for any height. */
export const sideEdge = (): Picture => ({
  width: 12,
  height: 12,
  body: `<rect width="12" height="12" fill="${Ink.ink}"/><rect x="5" width="2" height="12" fill="${Ink.gold}"/>`,
});

/** Thin ink over what can't be used now or is done. */
export const shade = (): Picture => ({
  width: 96,
  height: 96,
  slice: [24, 24, 24, 24],
  body: fill(new Brush('shade').box(2, 2, 92, 92, 12), Ink.ink, 0.55),
});
