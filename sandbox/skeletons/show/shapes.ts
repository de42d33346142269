import { emblemOf } from '../../art/emblems';
import { brushWords } from '../../art/words';
import { Drawing, INK, type Spot } from '../Drawing';

/** The three colours of one kind of force: its rim, which sets it off against any ground, its body and its heart. */
export interface Light {
  deep: string;
  main: string;
  core: string;
}

const light = (deep: string, main: string, core: string): Light => ({ deep, main, core });

export const LIGHTS = {
  steel: light('#3a4a6a', '#cfe2f8', '#ffffff'),
  ink: light('#1f1a1c', '#6d6257', '#f3ead8'),
  rain: light('#1d5c9c', '#58c4f4', '#f0fcff'),
  water: light('#0d4a5c', '#22b4b8', '#e4fff8'),
  gold: light('#8a4210', '#ffb82e', '#fff8d0'),
  blood: light('#560d14', '#ec3434', '#ffe2c8'),
  venom: light('#1f4a1a', '#7cd63a', '#f4ffc8'),
  ice: light('#2c58b0', '#96d8ff', '#ffffff'),
  fire: light('#a01c0c', '#ff7a1e', '#fff0a0'),
  violet: light('#40207c', '#b478f8', '#fff0ff'),
  jade: light('#1c6448', '#62e0a0', '#f0fff0'),
  sand: light('#6e4a1c', '#dcb060', '#fff2c8'),
  thunder: light('#38309c', '#ffe84a', '#ffffff'),
  nether: light('#140a24', '#6a3cb4', '#9cf0e0'),
  blossom: light('#a83a64', '#f898b8', '#fff0f4'),
} as const;

export const polar = (degrees: number, radius: number, isCorner?: 1): Spot => {
  const radians = (degrees * Math.PI) / 180;
  return [Math.cos(radians) * radius, Math.sin(radians) * radius, isCorner];
};
export const steps = (count: number) => Array.from({ length: count }, (_, i) => i);
const square = (half: number) => `${-half} ${-half}!, ${half} ${-half}!, ${half} ${half}!, ${-half} ${half}!`;

/** Draws the same shape in the rim's, the body's and the heart's colour, each time thinner. */
function threefold(
  draw: (drawing: Drawing, color: string, share: number) => void,
  { deep, main, core }: Light,
): Drawing {
  const drawing = new Drawing();
  draw(drawing, deep, 1);
  draw(drawing, main, 0.8);
  draw(drawing, core, 0.4);
  return drawing;
}

/** A skeleton holds each picture once, however many motes show it. */
function shape(draw: (light: Light) => Drawing): (light: Light) => Drawing {
  const drawn = new Map<Light, Drawing>();
  return (light) => {
    if (!drawn.has(light)) drawn.set(light, draw(light));
    return drawn.get(light) as Drawing;
  };
}

export const glow = shape(({ main, core }) => new Drawing().glow(0, 0, 50, main, 0.9).glow(0, 0, 26, core));

/** The trace of a cut, bulging to the right; 200 high. */
export const crescent = shape((light) => {
  const arc = (radius: number, from: number, to: number) =>
    steps(9).map((i) => polar(from + ((to - from) * i) / 8, radius));
  const drawing = threefold((each, color, share) => {
    const outer = arc(96 + share * 5, -88, 84);
    const inner = outer.map(([x, y]): Spot => [x * (1 - share * 0.38), y * (1 - share * 0.04)]);
    each.blot(
      [polar(-98, 97, 1), ...outer, polar(94, 97, 1), ...inner.reverse()],
      color,
      color === light.deep ? 0.8 : 1,
    );
  }, light);
  return drawing.stroke(arc(58, -70, 30), 4, light.main, 0.8).stroke(arc(46, -30, 56), 2.6, light.core, 0.8);
});

/** A straight stroke of light, 160 long. */
export const streak = shape((light) =>
  threefold((each, color, share) => each.blot(`-80 0!, 30 ${-8 * share}!, 80 0!, 30 ${8 * share}!`, color), light),
);

export const spark = shape((light) =>
  threefold((each, color, share) => each.blot(`-18 0!, 8 ${-4.4 * share}!, 16 0!, 8 ${4.4 * share}!`, color), light),
);

/** The jagged star of an impact. */
export const burst = shape((light) =>
  threefold((each, color, share) => {
    const points = steps(18).map((i) =>
      polar(i * 20 + (i % 3) * 4, (i % 2 ? 17 : 40 + ((i * 37) % 32)) * (0.3 + share * 0.7), 1),
    );
    each.blot(points, color);
  }, light),
);

export const twinkle = shape(({ main, core }) =>
  new Drawing().glow(0, 0, 14, main).blot(
    steps(8).map((i) => polar(i * 45, i % 2 ? 3 : 15, 1)),
    core,
  ),
);

/** Drawn with one wet stroke; 160 across. */
export const ring = shape((light) =>
  threefold(
    (each, color, share) =>
      each.stroke(
        steps(15).map((i) => polar(i * 27 - 70, 80 - i * 0.3)),
        11 * share,
        color,
      ),
    light,
  ),
);

/** One turn of a whirlwind, seen from the side; 200 across. */
export const gust = shape((light) =>
  threefold((each, color, share) => {
    const turn = steps(11).map((i): Spot => [Math.cos(i * 0.45 - 0.6) * 100, Math.sin(i * 0.45 - 0.6) * 26]);
    each.stroke(turn, 24 * share, color, color === light.deep ? 0.7 : 0.9);
  }, light),
);

/** A tongue of fire or water that stands on the origin; 100 high. */
export const tongue = shape((light) =>
  threefold((each, color, share) => {
    const [wide, tall] = [24 * share, 30 + 70 * share];
    const outline = `0 2, ${-wide} ${-tall * 0.2}, ${-wide * 0.8} ${-tall * 0.62}!, ${-wide * 0.3} ${-tall * 0.5}!, ${wide * 0.3} ${-tall}!, ${wide * 0.45} ${-tall * 0.6}, ${wide} ${-tall * 0.26}`;
    each.blot(outline, color);
  }, light),
);

/** A crystal that stands on the origin; 120 high. */
export const spike = shape(({ deep, main, core }) =>
  new Drawing()
    .blot('-21 3!, -17 -70!, 2 -124!, 19 -60!, 20 3!', deep)
    .blot('-18 1!, -14 -69!, 2 -117!, 16 -60!, 17 1!', main)
    .blot('-13 0!, -11 -68!, 2 -114!, 1 -56!, -3 0!', core, 0.9)
    .blot('8 1!, 6 -54!, 16 -60!, 17 1!', deep, 0.35),
);

/** Six arms, each with two pairs of twigs; 170 across. */
export const snowflake = shape((light) =>
  threefold((each, color, share) => {
    for (const turn of steps(6).map((i) => i * 60)) {
      each.stroke([polar(turn, 0), polar(turn, 42), polar(turn, 86)], 9 * share, color);
      for (const side of [-1, 1]) {
        each.stroke([polar(turn, 30), polar(turn + side * 22, 54)], 7 * share, color);
        each.stroke([polar(turn, 56), polar(turn + side * 11, 74)], 6 * share, color);
      }
    }
  }, light),
);

export const shard = shape(({ deep, main, core }) =>
  new Drawing()
    .blot('-12 -2!, -2 -9!, 14 0!, -4 8!', deep)
    .blot('-9 -2!, -2 -7!, 11 0!, -4 6!', main)
    .blot('-9 -2!, -2 -7!, 11 0!', core),
);

export const petal = shape(({ main, core }) =>
  new Drawing().blot('-9 0!, -2 -6, 8 -4, 6 0!, 9 3, 0 6', main).blot('-7 0!, -1 -3, 5 -1, 0 2', core, 0.8),
);

/** Long and pointed: a leaf, a needle or a feather. */
export const leaf = shape(({ deep, main, core }) =>
  new Drawing()
    .blot('-22 2!, -4 -7, 22 -3!, 2 6', deep)
    .blot('-18 1!, -4 -5, 18 -2.6!, 2 4', main)
    .stroke('-16 1, 0 -1, 14 -2', 1.8, core),
);

/** Lightning that strikes the origin from 520 above. */
export const bolt = shape((light) =>
  threefold((each, color, share) => {
    const line = (points: string, width: number) =>
      `<polyline points="${points}" fill="none" stroke="${color}" stroke-width="${width * share}" stroke-linecap="round"/>`;
    const branches = line('-26 -330 -70 -290 -56 -250 -88 -200', 8) + line('24 -210 62 -170 50 -130 78 -96', 8);
    const trunk = line('10 -520 -18 -440 22 -410 -26 -330 14 -290 -12 -240 24 -210 -20 -120 12 -90 0 -4', 20);
    each.paste(branches + trunk, '-96 -532!, 86 -532!, 86 8!, -96 8!');
  }, light),
);

/** A breaker that stands on the origin and rolls to the right; 210 high. */
export const wave = shape(({ deep, main, core }) => {
  const drawing = new Drawing()
    .blot('-190 4!, -110 -50, -60 -150, 20 -208, 96 -184, 122 -124!, 70 -146, 30 -112, 44 -46, 130 4!', deep)
    .blot('-170 0!, -104 -48, -54 -146, 20 -201, 92 -180, 112 -136!, 68 -154, 22 -114, 34 -44, 104 0!', main)
    .stroke('-110 -14, -56 -80, -14 -156, 50 -176', 9, core, 0.85)
    .stroke('-54 -8, -22 -60, -4 -120, 36 -156', 7, deep, 0.45)
    .stroke('30 -8, 6 -44, 2 -90', 6, core, 0.7);
  for (const i of steps(8)) {
    const [x, y] = polar(-128 + i * 18, 76);
    drawing.dot(x + 40, y - 126, 14 - Math.abs(i - 4), core);
  }
  return drawing;
});

export const drop = shape(({ deep, main, core }) =>
  new Drawing().dot(0, 0, 7, deep).dot(0, 0, 5.6, main).dot(-1.6, -1.8, 2.2, core),
);

/** Points to the right; 130 long. */
export const sword = shape((light) => {
  const blade = (each: Drawing, color: string, share: number) =>
    each.blot(
      `-36 ${-7 * share}!, 48 ${-6 * share}!, ${58 + share * 10} 0!, 48 ${6 * share}!, -36 ${7 * share}!`,
      color,
    );
  return threefold(blade, light)
    .stroke('-38 -16, -35 0, -38 16', 8, light.deep)
    .stroke('-38 -13, -35 0, -38 13', 4, '#ffd766')
    .stroke('-66 0, -52 0, -36 0', 7, light.deep)
    .dot(-63, 0, 4, '#ffd766');
});

/** A ball of thin glass; 100 across. */
export const bubble = shape(({ main, core }) =>
  new Drawing()
    .dot(0, 0, 50, main, 0.16)
    .stroke(
      steps(15).map((i) => polar(i * 27 + 100, 49)),
      3,
      main,
      0.9,
    )
    .stroke(
      steps(5).map((i) => polar(205 + i * 14, 42)),
      4,
      core,
      0.9,
    ),
);

/** Ink thrown on paper. */
export const splash = shape(({ deep }) => {
  const drawing = new Drawing().blot(
    steps(22).map((i) => polar(i * 16.4, i % 2 ? 38 + ((i * 5) % 7) : 43 + ((i * 29) % 16))),
    deep,
  );
  for (const i of steps(9))
    drawing.dot(...(polar(i * 41, 62 + ((i * 13) % 16)).slice(0, 2) as [number, number]), 2 + (i % 3) * 1.6, deep);
  return drawing;
});

export const DUST = new Drawing()
  .glow(-12, 2, 22, '#e8dcc4', 0.9)
  .glow(4, -6, 26, '#f3ead8', 0.9)
  .glow(18, 3, 18, '#d8c8a8', 0.9);

/** Enlarged, it darkens the whole screen. */
export const VEIL = new Drawing().blot(square(10), '#120c22');

export const CRACKS = steps(9).reduce(
  (drawing, i) =>
    drawing.stroke(
      [polar(i * 40, 4), polar(i * 40 + 9, 34, 1), polar(i * 40 - 5, 56, 1), polar(i * 40 + 4, 70 + (i % 3) * 12)],
      7,
      INK,
      0.8,
    ),
  new Drawing(),
);

/** An animal or a hand made of light, 160 across, by the name of its emblem. */
export function spirit(emblem: string, { deep, main, core }: Light): Drawing {
  const { body } = emblemOf(emblem, 0);
  const paint = `<linearGradient id="${emblem}" x2="0" y2="1"><stop offset=".1" stop-color="${core}"/><stop offset=".8" stop-color="${main}"/></linearGradient>`;
  const rim = `<g color="${deep}" stroke="${deep}" stroke-width="22" stroke-linejoin="round">${body}</g>`;
  const figure = body.replaceAll('currentColor', `url(#${emblem})`);
  return new Drawing().paste(`${paint}<g transform="scale(0.31) translate(-256 -256)">${rim}${figure}</g>`, square(84));
}

/** One sign written with the brush; 100 high. */
export function sign(text: string, { deep, core }: Light): Drawing {
  return new Drawing().paste(`<g transform="translate(0 34)">${brushWords(text, 100, core, deep)}</g>`, square(62));
}
