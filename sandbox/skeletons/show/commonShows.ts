import { type Mote, many, type Show, spray } from './Mote';
import { CHEST, flare, impact, ripple, rising } from './moments';
import * as shapes from './shapes';
import { sweep } from './words';

const { LIGHTS, DUST, bubble, crescent, drop, ring, shard, spike, splash, streak, tongue, twinkle } = shapes;
const { steel, gold, blood, ice, fire, venom, violet, jade, rain } = LIGHTS;

const STEADY = [0, 0] as const;

/** What plain blows leave on their target, by the weapon, and hidden weapons in flight. */
export function blows(): Show {
  const cut = (light: shapes.Light, turn: number, x = 0): Mote => {
    return { drawing: streak(light), life: 0.24, x, turn, wide: [0.4, 1.3], tall: [1.6, 0.6], fade: [0, 0.6] };
  };
  const dart = (light: shapes.Light) => ({
    round: 0.2,
    motes: [
      { drawing: streak(light), life: 0.2, x: -50, tall: 0.5, opacity: 0.6, fade: STEADY },
      { drawing: shard(light), life: 0.2, size: 1.6, tall: 0.6, fade: STEADY },
    ],
  });
  return {
    jian: [...impact(steel, 0.6, 0), cut(rain, -38), { ...cut(steel, 34), at: 0.06 }],
    dao: [
      ...impact(gold, 0.65, 0),
      { drawing: crescent(steel), life: 0.24, x: -40, size: [0.6, 0.8], wide: 0.7, turn: [30, -20] },
    ],
    gun: [...impact(fire, 0.65, 0), cut(steel, 4), { drawing: ring(steel), life: 0.25, size: [0.2, 0.7], wide: 0.4 }],
    quan: [...impact(gold, 0.8, 0), { drawing: ring(gold), life: 0.28, size: [0.2, 0.85] }],
    // What the weapon itself draws in the air, as far as it reaches.
    jianTrail: [
      {
        drawing: crescent(rain),
        life: 0.26,
        x: [50, 110],
        y: 112,
        size: [0.8, 1.05],
        tall: 0.75,
        turn: [24, -22],
        fade: [0, 0.7],
      },
    ],
    daoTrail: [
      { drawing: crescent(gold), life: 0.28, x: [40, 96], y: 108, size: [0.9, 1.15], turn: [30, -26], fade: [0, 0.7] },
    ],
    gunTrail: [
      { drawing: streak(fire), life: 0.26, x: [110, 180], y: 116, size: [1, 1.5], fade: [0, 0.7] },
      ...many(2, (share) => ({
        drawing: ring(steel),
        at: share * 0.08,
        life: 0.24,
        x: 110 + share * 90,
        y: 116,
        size: [0.2, 0.6 - share * 0.3],
        wide: 0.3,
      })),
    ],
    quanTrail: many(3, (share) => ({
      drawing: ring(gold),
      at: share * 0.12,
      life: 0.22,
      x: 80 + share * 130,
      y: 118,
      size: [0.2, 0.4 + share * 0.5],
      wide: 0.36,
    })),
    claw: [-16, 0, 16].map((x) => ({ ...cut(blood, -56, x), size: 0.55 })),
    leaf: dart(jade),
    nail: dart(violet),
  };
}

/** Where a martial art lands, by the name of its light. There are many at a time: their skeleton is small. */
export function sparks(): Show {
  return Object.fromEntries(Object.entries(LIGHTS).map(([name, light]) => [name, impact(light, 1, 0)]));
}

/** What the battle shows by itself: shields, healing, elements, footwork. */
export function signs(): Show {
  const shell = { drawing: bubble(gold), y: 96, size: 2.1 };
  const darkness = { drawing: shapes.VEIL, life: 2.3, size: 130, opacity: 0.72 };
  const word = (text: string, light: shapes.Light, size: number, life: number, y: number): Mote[] => [
    { drawing: splash(light), life, y, size: [size * 0.6, size * 1.25], fade: [0, 0.3] },
    { drawing: shapes.sign(text, light), life, y, size: [size * 2.2, size], fade: [0.04, 0.3] },
  ];
  return {
    shield: {
      round: 1.6,
      motes: [
        { ...shell, life: 1.6, opacity: 0.75, fade: STEADY },
        { ...shell, life: 1.6, size: [2.1, 2.3], opacity: 0.5, fade: [0.4, 0.6], pace: 'even' },
      ],
    },
    dusk: [{ ...darkness, fade: [0.12, 0.18] }],
    night: [{ ...darkness, fade: [0, 0.18] }],
    shieldHit: [{ ...shell, life: 0.25, size: [2.4, 2.1], fade: [0, 0.8] }, flare(gold, 1.6, CHEST, 80)],
    shieldBreak: [
      { ...shell, life: 0.25, size: [2.1, 2.8] },
      ...spray({ drawing: shard(gold), life: 0.55, y: 96, size: 1.5, fall: 70 }, { count: 12, reach: 200 }),
    ],
    broken: word('破', gold, 0.7, 0.7, 120),
    slain: [
      { drawing: streak(blood), life: 0.6, y: 130, turn: -32, wide: [1, 4.5], tall: [4, 1] },
      ...word('斩', blood, 1.2, 0.9, 390),
    ],
    heal: [ripple(jade, 1.1), ...rising({ drawing: twinkle(jade), life: 0.55 }, 6, 0.3)],
    fire: [flare(fire, 2), ...rising({ drawing: tongue(fire), life: 0.4, size: [0.9, 0.4] }, 6, 0.2)],
    ice: [flare(ice, 2), ...spray({ drawing: shard(ice), life: 0.45, y: CHEST, fall: 40 }, { count: 8, reach: 120 })],
    dark: [flare(violet, 2), { drawing: ring(violet), life: 0.4, y: CHEST, size: [1, 0.2], turn: [0, 200] }],
    venom: [
      flare(venom, 1.6),
      ...spray({ drawing: drop(venom), life: 0.5, y: CHEST, fall: 60 }, { count: 7, reach: 100 }),
    ],
    dodge: many(5, (share, vary) => ({
      drawing: streak(steel),
      life: 0.3,
      x: [30, -70],
      y: 30 + share * 160,
      size: vary(0.6, 1),
      tall: 0.4,
      opacity: 0.8,
    })),
    dash: many(4, (share) => ({
      drawing: DUST,
      at: share * 0.1,
      life: 0.45,
      x: [share * 60, share * 60 - 60],
      y: [6, 22],
      size: [0.6, 1.3],
    })),
  };
}

/** What a unit wears as long as a buff lasts. */
export function auras(): Show {
  const round = (motes: Mote[]) => ({ round: 1.2, motes });
  const halo = (light: shapes.Light): Mote => ({ ...ripple(light, 1.1), life: 1.2, pace: 'even', fade: [0.3, 0.5] });
  return {
    bleed: round(
      many(3, (share, vary) => ({
        drawing: drop(blood),
        at: share * 1.2,
        life: 0.6,
        x: vary(-24, 24),
        y: 110,
        size: 0.7,
        tall: 1.4,
        fall: 100,
      })),
    ),
    poison: round(rising({ drawing: drop(venom), life: 0.9, opacity: 0.85 }, 5, 1.2)),
    burn: round(rising({ drawing: tongue(fire), life: 0.6, size: [0.55, 0.2], opacity: 0.9 }, 7, 1.2)),
    frost: round(rising({ drawing: twinkle(ice), life: 0.9 }, 4, 1.2)),
    frozen: round(
      [-40, 42, 0].map((x) => ({
        drawing: spike(ice),
        life: 1.2,
        x,
        turn: -x * 0.3,
        size: x ? 1.1 : 1.8,
        wide: 1.3,
        opacity: 0.6,
        fade: STEADY,
      })),
    ),
    warcry: round([halo(blood), ...rising({ drawing: shapes.spark(blood), life: 0.6, turn: 90 }, 5, 1.2)]),
    swift: round([halo(rain), ...rising({ drawing: shapes.spark(rain), life: 0.5, turn: 90 }, 4, 1.2)]),
  };
}

/** Two swords meet behind a stroke of ink: a duel begins. */
export function clash(): Show {
  const blade = (side: number): Mote[] => {
    const held = { drawing: shapes.sword(steel), turn: 90 + side * 48, size: 1.9 };
    return [
      { ...held, life: 0.15, x: [side * 200, 0], y: [-180, 0], pace: 'plunging', fade: [0.4, 0] },
      { ...held, at: 0.15, life: 0.75, fade: [0, 0.3] },
    ];
  };
  return {
    animation: [
      ...blade(-1),
      ...blade(1),
      {
        drawing: sweep(blood.main),
        at: 0.12,
        life: 0.78,
        y: -5,
        wide: [0.1, 0.62],
        tall: 0.8,
        turn: 6,
        fade: [0, 0.3],
      },
      { drawing: sweep(LIGHTS.ink.deep), at: 0.15, life: 0.75, wide: [-0.1, -0.54], tall: 0.78, fade: [0, 0.3] },
      ...spray({ drawing: shapes.spark(gold), at: 0.16, life: 0.5 }, { count: 12, reach: 170 }),
    ],
  };
}

/** Stars circle over a stunned head. */
export function stun(): Show {
  const star = (share: number, side: number): Mote => {
    const way = { x: [-36 * side, 36 * side], y: 4 - side * 6, size: 1 + side * 0.2 } as const;
    return {
      drawing: twinkle(gold),
      at: (share + (side > 0 ? 0 : 0.5)) % 1,
      life: 0.5,
      ...way,
      pace: 'even',
      fade: [0.15, 0.15],
    };
  };
  const halo: Mote = { drawing: ring(gold), life: 1, y: 4, size: 0.48, tall: 0.25, opacity: 0.8, fade: STEADY };
  return {
    loop: { round: 1, motes: [...many(3, (share) => star(share, -1)), halo, ...many(3, (share) => star(share, 1))] },
  };
}
