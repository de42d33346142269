import { Drawing } from '../Drawing';
import { later, type Mote, many, type Show, spray } from './Mote';
import { glow, LIGHTS, type Light, petal, ring, spark, spirit, twinkle } from './shapes';

// The effects of the draws. Each gathers its strength, and bursts just before its result is shown.

const { gold, violet, fire, blood, jade, rain, blossom } = LIGHTS;

/** Twelve beams round the origin; 200 across. */
function beams({ main, core }: Light): Drawing {
  const drawing = new Drawing().glow(0, 0, 100, main, 0.5);
  const at = (turn: number, radius: number) => `${Math.cos(turn) * radius} ${Math.sin(turn) * radius}!`;
  for (let i = 0; i < 12; i++) {
    const turn = (i * Math.PI) / 6;
    const beam = `${at(turn, 8)}, ${at(turn - 0.09, 62)}, ${at(turn, i % 2 ? 82 : 100)}, ${at(turn + 0.09, 62)}`;
    drawing.blot(beam, i % 2 ? main : core, 0.45);
  }
  return drawing;
}

const STEADY = { fade: [0, 0], pace: 'even' } as const;

/** Sparks are drawn in for this many seconds, and then all of it bursts. */
export function climax(light: Light, seconds: number, y = 0): Mote[] {
  const drawnIn: Parameters<typeof spray>[0] = {
    drawing: spark(light),
    life: seconds / 2,
    y,
    size: [2, 0.8],
    fade: [0.4, 0.1],
  };
  return [
    { drawing: glow(light), life: seconds, y, size: [1, 6], fade: [0.3, 0], opacity: 0.8, pace: 'plunging' },
    ...spray(drawnIn, { count: 24, reach: 440, isDrawnIn: true }),
    ...later(seconds, [
      { drawing: beams(light), life: 1.4, y, size: [2, 7], turn: [0, 30], fade: [0, 0.4] },
      { drawing: glow(light), life: 1.4, y, size: [6, 8], fade: [0, 0.9] },
      { drawing: ring(light), life: 0.8, y, size: [1, 6], fade: [0, 0.7] },
      ...spray({ drawing: twinkle(light), life: 1, y, size: [2.4, 1] }, { count: 20, reach: 480 }),
    ]),
  ];
}

/** Things that drift up through the picture without end. */
function drifting(drawing: Drawing, count: number, size: number) {
  const round = 8;
  const motes = many(count, (share, vary) => {
    const [x, y] = [vary(-310, 310), vary(-200, 200)];
    const way = { x: [x, x + vary(-60, 60)], y: [y, y + 280] } as const;
    return { drawing, at: share * round, life: 6, ...way, size: size * vary(0.6, 1.2), fade: [0.3, 0.4], pace: 'even' };
  });
  return { round, motes };
}

/** Around a card of 240 × 336: light behind it, sparks over it. */
function cardGlow(light: Light, hasBeams: boolean) {
  const behind: Mote[] = [{ drawing: glow(light), life: 4, size: 4.2, tall: 1.3, opacity: 0.9, ...STEADY }];
  if (hasBeams) behind.push({ drawing: beams(light), life: 4, size: 2.9, turn: [0, -60], ...STEADY });
  const over = many(hasBeams ? 10 : 5, (share, vary) => {
    const [x, y] = [vary(-124, 124), vary(-160, 100)];
    return {
      drawing: twinkle(light),
      at: share * 2,
      life: 1.2,
      x,
      y: [y, y + 70],
      size: vary(0.9, 1.6),
      fade: [0.3, 0.5],
      pace: 'even',
    };
  });
  return { down: { round: 4, motes: behind }, up: { round: 2, motes: over } };
}

function artGlow(light: Light, hasBeams: boolean): Show {
  const { up, down } = cardGlow(light, hasBeams);
  return { loop: up, loop_up: up, loop_down: down };
}

function companionGlows(): Show {
  const lights = { liu: jade, lan: rain, zi: violet, jin: fire, hong: blood };
  return Object.fromEntries(
    Object.entries(lights).flatMap(([color, light]) => {
      const { up, down } = cardGlow(light, color === 'jin' || color === 'hong');
      const flash: Mote[] = [{ drawing: glow(light), life: 0.4, size: [3, 6], fade: [0, 0.9] }];
      return [
        [`${color}_enter_up`, flash],
        [`${color}_loop`, { round: 4, motes: down.motes.map((mote) => ({ ...mote, opacity: 0.5 })) }],
        [`${color}_loop_up`, up],
        [`${color}_loop_down`, down],
      ];
    }),
  );
}

const whirl = (light: Light, count: number): Mote[] =>
  many(count, (share, vary) => {
    const y = vary(-520, 320);
    const timing = { at: share * 1.4, life: 1.4, fade: [0.2, 0.3], pace: 'even' } as const;
    return { drawing: petal(light), ...timing, x: [-420, 420], y: [y, y + 260], size: vary(1.6, 3), turn: [0, 540] };
  });

const figure = (emblem: string, light: Light, seconds: number, size: number): Mote => ({
  drawing: spirit(emblem, light),
  life: seconds,
  size: [size * 0.4, size],
  fade: [0.1, 0.1],
});

export const DRAW_SHOWS: Readonly<Record<string, () => Show>> = {
  zhaomu_yinghuo: () => ({ loop: drifting(twinkle(gold), 14, 0.8) }),
  gongfa_zi: () => artGlow(violet, false),
  gongfa_cheng: () => artGlow(fire, true),
  gongfa_jin: () => artGlow(gold, true),
  wuxue_bg: () => ({
    loop: { round: 6, motes: [{ drawing: beams(gold), life: 6, size: 2, turn: [0, -60], opacity: 0.6, ...STEADY }] },
    animation2: [
      { drawing: beams(gold), life: 20, size: 2.4, turn: [0, -200], fade: [0.01, 0], opacity: 0.6, pace: 'even' },
      { drawing: glow(gold), life: 0.9, size: [3, 6], fade: [0, 0.9] },
      ...spray({ drawing: twinkle(gold), life: 1.2, size: [1.1, 0.5] }, { count: 24, reach: 240 }),
    ],
  }),
  gongfa_shuye: () => ({ enter: whirl(jade, 22) }),
  gongfa_shu: () => ({
    enter: [figure('secret-book', gold, 1.5, 1.6), ...later(1.3, [figure('open-book', gold, 1.4, 2.4)])],
  }),
  zhaomu_cai: () => ({ enter: climax(gold, 1.3).map((mote) => ({ ...mote, opacity: 0.6 })) }),
  gongfa_hb: () => ({ loop2: whirl(blossom, 14) }),
  zhaoshizhaomu_cj: () => ({
    loop_down: {
      round: 2,
      motes: [{ drawing: beams(rain), life: 2, size: 4, turn: [0, -60], opacity: 0.5, ...STEADY }],
    },
  }),
  zhaoshizhaomu_ren: () => ({ animation: [...climax(rain, 1.4), figure('meditation', rain, 2.8, 1.8)] }),
  zhaoshizhaomu_long: () => ({ animation2: later(1.3, [{ ...figure('dragon-spiral', gold, 1.5, 3), y: [0, 220] }]) }),
  zhaomu_denglong: () => ({
    loop: drifting(glow(fire), 9, 0.3),
    enter_down: [
      { drawing: beams(fire), life: 2, y: 80, size: [1, 5], turn: [0, -90], fade: [0.3, 0], pace: 'plunging' },
    ],
  }),
  zhaomu_yanhuo: () => ({
    enter_up: climax(fire, 1.1, 80).map((mote) => ({ ...mote, life: Math.min(mote.life, 1.1) })),
  }),
  zhaomuxiake_pinzhi: companionGlows,
};
