import { Drawing, INK, type Spot } from '../Drawing';
import { buildingOf } from './buildings';
import type { Effect, EffectPart } from './EffectPart';
import { newsBand, pointingHand, taskScroll } from './taskEffects';

const GOLD = '#c9a24b';
const LIGHT = '#fff';

const at = (angle: number, radius: number, flat = 1): Spot => [
  Math.cos(angle) * radius,
  Math.sin(angle) * radius * flat,
];

const spread = <T>(count: number, make: (share: number, i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i / count, i));

function rays(count: number, from: number, to: number, width: number): Drawing {
  const drawing = new Drawing();
  for (let i = 0; i < count; i++) {
    const angle = (i / count) * 2 * Math.PI;
    const far = to * (i % 2 ? 0.72 : 1);
    drawing.stroke([at(angle, from), at(angle, (from + far) / 2), at(angle, far)], width, LIGHT, 0.8);
  }
  return drawing;
}

/** A circle drawn with a wet brush: it is thinner where the stroke ends. */
function brushRing(radius: number, width: number): Drawing {
  const spots = spread(13, (_, i) => at((i / 12) * 6.1 - 1.2, radius));
  return new Drawing().stroke(spots, width, LIGHT, 0.7).stroke(spots.slice(2, 11), width * 0.5, LIGHT, 0.7);
}

const sparks = (count: number, reach: number): EffectPart[] =>
  spread(count, (share, i) => {
    const [x, y] = at(share * 6.28 + 0.4, reach * (0.55 + (i % 3) * 0.2));
    const drawing = new Drawing(x, y).glow(0, 0, 7, LIGHT).dot(0, 0, 1.8, LIGHT);
    return { drawing, isLight: true, travel: [x * 0.3, -Math.abs(y) * 0.2 + 46], delay: share };
  });

const glow = (): Effect => ({
  parts: [
    { drawing: new Drawing().glow(0, 0, 80, LIGHT, 0.8), isLight: true, pulse: 0.08 },
    { drawing: rays(12, 22, 96, 7), isLight: true, spin: 1 },
    ...sparks(5, 70),
  ],
});

/** Soft light without rays, for what is there all the time. */
const halo = (): Effect => ({
  parts: [{ drawing: new Drawing().glow(0, 0, 104, LIGHT, 0.9), isLight: true, pulse: 0.06 }, ...sparks(6, 84)],
});

const burst = (): Effect => ({
  isBurst: true,
  parts: [
    { drawing: new Drawing().glow(0, 0, 90, LIGHT, 0.9), isLight: true },
    { drawing: brushRing(78, 12), isLight: true, spin: 1 },
    { drawing: rays(16, 40, 128, 6), isLight: true, delay: 0.2 },
    ...sparks(6, 96),
  ],
});

/** A silk band with swallow tails, for headlines. */
const ribbon = (): Effect => {
  const band = new Drawing()
    .form('-150 -18!, -214 -10!, -196 10, -216 34!, -140 28!', '#7d2620', 2)
    .form('150 -18!, 214 -10!, 196 10, 216 34!, 140 28!', '#7d2620', 2)
    .form('-166 -28!, -80 -36, 0 -38, 80 -36, 166 -28!, 162 18!, 80 10, 0 8, -80 10, -162 18!', '#b23a2e', 2.2)
    .wash('-170 -2, 0 -12, 170 -2, 170 24, -170 24', INK, 0.16)
    .stroke('-158 -21, -80 -29, 0 -31, 80 -29, 158 -21', 2, GOLD)
    .stroke('-156 12, -80 4, 0 2, 80 4, 156 12', 2, GOLD);
  return {
    parts: [
      { drawing: new Drawing(0, -14).glow(0, 0, 120, LIGHT, 0.5), isLight: true, pulse: 0.06 },
      { drawing: band, hover: 2 },
      ...sparks(5, 120),
    ],
  };
};

/** Light that runs around a tile or a button, within its frame. */
const frame = (): Effect => {
  const edge =
    '-46 -34, -47 -47, -34 -47, 0 -48, 34 -47, 47 -47, 47 -34, 48 0, 47 34, 47 47, 34 47, 0 48, -34 47, -47 47, -47 34, -48 0, -46 -32';
  const border = new Drawing().stroke(edge, 7, LIGHT, 0.4).stroke(edge, 2.8, LIGHT);
  return {
    parts: [
      { drawing: border, isLight: true, pulse: 0.025 },
      { drawing: new Drawing(0, -46).glow(0, 0, 8, LIGHT), isLight: true, travel: [88, 0] },
      { drawing: new Drawing(0, 46).glow(0, 0, 8, LIGHT), isLight: true, travel: [-88, 0], delay: 0.5 },
    ],
  };
};

/** A gleam that passes over a bar. */
const gleam = (): Effect => ({
  parts: spread(2, (share) => ({
    drawing: new Drawing().stroke('6 -17, -2 0, -10 17', 22, LIGHT, 0.35).stroke('6 -17, -2 0, -10 17', 9, LIGHT, 0.8),
    isLight: true,
    travel: [260, 0],
    delay: share,
  })),
});

/** The light on the end of a bar that is filling. */
const glowingEdge = (): Effect => ({
  parts: [{ drawing: new Drawing().glow(0, 0, 28, LIGHT), isLight: true, pulse: 0.2 }],
});

const petals = (color = '#eeb0ab'): Effect => ({
  parts: spread(12, (share, i) => ({
    drawing: new Drawing(((i * 97) % 560) - 280, ((i * 61) % 240) - 120)
      .form('-7 0!, -2 -5, 6 -4, 8 1, 1 5', color, 0.5)
      .stroke('-5 0, 0 -0.4, 5 0', 0.6, '#fff', 0.6),
    spin: i % 2 ? 1 : -1,
    travel: [170, -380],
    delay: share,
  })),
});

/** Mist is what fills the screen: it has no outline that would be seen so large. */
const clouds = (isMist = false): Effect => ({
  parts: spread(4, (share, i) => {
    const cloud = new Drawing(((i * 190) % 560) - 260, i * 44 - 70);
    for (const [x, y, r] of [
      [-60, 6, 40],
      [-20, -8, 52],
      [30, -2, 46],
      [70, 8, 34],
    ] as const)
      cloud.glow(x, y, r, '#fdf8ec', 0.8);
    return {
      drawing: isMist ? cloud : cloud.stroke('-86 14, -30 22, 20 18, 84 16', 2, '#6d6257', 0.25),
      travel: [130, 0],
      delay: share,
    };
  }),
});

const birds = (): Effect => ({
  parts: spread(5, (share, i) => ({
    drawing: new Drawing(i * 34 - 90, (i % 3) * 22 - 30)
      .stroke('-13 -6, -6 -3, 0 2', 3.2)
      .stroke('13 -7, 6 -3, 0 2', 3.2),
    travel: [520, 90],
    pulse: 0.22,
    delay: share * 0.25,
  })),
});

/** Blots that hide the whole screen together. */
const inkCurtain = (): Effect => ({
  parts: spread(12, (share, i) => {
    const blot = spread(14, (turn, k) => at(turn * 6.28, 62 + ((k * 11 + i * 7) % 18), 0.85));
    const drawing = new Drawing(i % 2 ? 170 : -170, Math.floor(i / 2) * 280 - 700);
    return { drawing: drawing.blot(blot, '#1b191c'), size: 5, delay: share * 0.5 };
  }),
});

/** A pavilion in the mountains, with light in its windows. */
const house = (): Effect => ({
  parts: [
    {
      drawing: new Drawing()
        .form('-70 0!, -70 -12!, 70 -12!, 70 0!', '#a89a86', 1.6)
        .form('-52 -12!, -52 -62!, 52 -62!, 52 -12!', '#efe3c8', 1.6)
        .wash('-54 -64, 54 -64, 54 -50, -54 -50', INK, 0.25)
        .form('-14 -12!, -14 -46!, 14 -46!, 14 -12!', '#5b3a2e', 1.4)
        .form('-88 -54!, -60 -66, -40 -92!, 40 -92!, 60 -66, 88 -54!, 40 -62, 0 -64, -40 -62', '#3f4f56', 1.9)
        .form('-34 -92!, -34 -108!, 34 -108!, 34 -92!', '#efe3c8', 1.4)
        .form('-58 -102!, -36 -112, -14 -140!, 14 -140!, 36 -112, 58 -102!, 20 -110, -20 -110', '#3f4f56', 1.8)
        .form('-4 -138, 0 -152, 4 -138', '#c9a24b', 1)
        .stroke('-30 -88, -46 -70, -64 -62', 1, '#fff', 0.3)
        .stroke('30 -88, 46 -70, 64 -62', 1, '#fff', 0.3),
    },
    { drawing: new Drawing(-34, -36).glow(0, 0, 18, LIGHT, 0.9), isLight: true, pulse: 0.12 },
    { drawing: new Drawing(34, -36).glow(0, 0, 18, LIGHT, 0.9), isLight: true, pulse: 0.12, delay: 0.5 },
  ],
});

/** A flash behind a thing that has just been won. */
const flash = (): Effect => ({
  isBurst: true,
  parts: [
    { drawing: new Drawing().glow(0, 0, 74, LIGHT, 0.9), isLight: true },
    { drawing: rays(12, 20, 92, 9), isLight: true, spin: 0.25 },
    ...sparks(4, 60),
  ],
});

/** Hearts that fly up and are gone. */
const hearts = (): Effect => ({
  isBurst: true,
  parts: spread(7, (share, i) => ({
    drawing: new Drawing(96 * Math.cos(share * 6.28), 72 * Math.sin(share * 6.28) + (i % 2) * 24).form(
      '0 -5!, 7 -12, 14 -6, 10 4, 0 13!, -10 4, -14 -6, -7 -12',
      '#e0605a',
      1,
    ),
    travel: [0, 60],
    delay: share * 0.4,
  })),
});

/** The first of these words in a skeleton's name says what it shows. Names are in pinyin, as everywhere in the data. */
const BY_WORD: [words: RegExp, make: (name: string) => Effect][] = [
  [/^\d\d\.img_/, flash],
  [/aixin/, hearts],
  [/^fx_hongyan_pinzhi_qiu$/, halo],
  [/guide_hand/, pointingHand],
  [/task_banner/, taskScroll],
  [/^fx_zhanli$/, newsBand],
  [/zhuanchang/, inkCurtain],
  [/jianzhu_\d/, (name) => ({ parts: [{ drawing: buildingOf(name), hover: 2 }] })],
  [/fangzi|liandanlu/, house],
  [/^camp_\w+_jihuo_bj$|^liupai_liuguang_/, () => ({ parts: sparks(14, 96) })],
  [/qianxiu_bj$/, () => petals('#fbe9b7')],
  [/^camp_\w+_jihuo1$/, halo],
  [/^fx_xuanzhong$|^fx_zjm_icon|^peiyang$|jingjie_halo|^chongzhi_pinzhi$/, halo],
  [/xuehua/, () => petals('#ffffff')],
  [/^(yue|yu|zun)ka$/, () => petals('#fbe9b7')],
  [/chuangjue_bg/, () => petals('#b98a5a')],
  [/huaban|taohua|yezi|shuye|_shu$|laoye/, () => petals()],
  [/yunwu|weiyi/, () => clouds(true)],
  [/yun(?!a|shi)|_wu$|^xinbangpai$/, () => clouds()],
  [/feiniao|niao/, birds],
  [/chongwu_jdt/, glowingEdge],
  [/chongwu_(tunshi|shanshuo)|lingqufankui/, burst],
  [/jdt|jindutiao|liuguang|^anniu$|heng_/, gleam],
  [/pzk|pinzhi|quality|xuanzhong|anniu|icon|kuang|zbk|zhuangbei_zhuangbei/, frame],
  [/gongxi|shengli|shibai|juanzhou|zhangjie|wancheng/, ribbon],
  [/duanwei|sheng|jihuo|hecheng|skill|kaiqi|jiacheng|shuxing|hit|bao/, burst],
];

export function effectOf(name: string): Effect {
  return (BY_WORD.find(([words]) => words.test(name))?.[1] ?? glow)(name);
}
