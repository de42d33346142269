import { bird, SWAN } from '../bird';
import { isOdd, later, type Mote, many, type Show, spray } from '../Mote';
import { CHEST, flare, gathering, lightning, quake, ripple, whirlwind } from '../moments';
import {
  crescent,
  drop,
  glow,
  LIGHTS,
  type Light,
  leaf,
  ring,
  shard,
  snowflake,
  spike,
  streak,
  sword,
  twinkle,
} from '../shapes';

/** Slim swords fall like rain. */
export function rainSword(): Show {
  const { rain } = LIGHTS;
  const falling = many(14, (share, vary) => {
    const x = (((share * 14 * 0.618) % 1) - 0.5) * 200;
    const way = { x: [x - 130, x], y: [vary(380, 440), vary(40, 60)], turn: -70 } as const;
    return { drawing: sword(rain), at: share * 0.44, life: 0.34, ...way, size: vary(0.7, 0.95), fade: [0.1, 0.25] };
  });
  return {
    sing: gathering(rain, 0.3, 30),
    strike: [
      ...many(6, (share, vary) => ({ ...ripple(rain, vary(0.6, 1), vary(-90, 90)), at: 0.08 + share * 0.5 })),
      ...falling,
      ...many(4, (share, vary) => {
        return {
          drawing: streak(rain),
          at: share * 0.6,
          life: 0.2,
          x: [-90, 30],
          y: vary(80, 130),
          turn: vary(-14, 14),
          size: 1.4,
        };
      }),
      ...spray(
        { drawing: drop(rain), at: 0.45, life: 0.5, y: 30, fall: 70 },
        { count: 8, reach: 170, towards: [20, 160] },
      ),
    ],
  };
}

/** Ice runs over the ground and shoots up under the target. */
export function frozenRiver(): Show {
  const { ice } = LIGHTS;
  const flake = snowflake(ice);
  const crystal = (x: number, size: number, at: number): Mote => {
    return {
      drawing: spike(ice),
      at,
      life: 0.75,
      x,
      size,
      tall: [0.1, 1],
      turn: -x * 0.36,
      fade: [0, 0.25],
      opacity: 0.92,
    };
  };
  return {
    sing: [
      ...gathering(ice, 0.7, 30),
      { drawing: flake, life: 0.75, x: -10, y: 130, size: [0.4, 1.25], turn: [0, 90], fade: [0.4, 0.15], opacity: 0.9 },
    ],
    strike: [
      ...many(6, (share) => ({
        ...crystal(-270 + share * 240, 0.35 + share * 0.55, share * 0.24),
        turn: -24,
        life: 0.6,
      })),
      { ...ripple(ice, 2.4), at: 0.24 },
      ...[-62, 66, -30, 36].map((x) => crystal(x, 1.7 - Math.abs(x) / 100, 0.24)),
      { ...crystal(2, 2.1, 0.26), opacity: 0.75 },
      ...spray({ drawing: shard(ice), at: 0.8, life: 0.5, y: CHEST, size: 1.4, fall: 90 }, { count: 12, reach: 190 }),
    ],
  };
}

/** A wheel of swords opens, and a swan rises from where the last one falls. */
export function swanDance(): Show {
  const { violet, gold } = LIGHTS;
  const wheel = many(12, (share) => {
    const [cos, sin] = [Math.cos(share * 2 * Math.PI), Math.sin(share * 2 * Math.PI)];
    const way = { x: [cos * 30, cos * 135], y: [190 + sin * 30, 190 + sin * 135], turn: share * 360 } as const;
    return {
      drawing: sword(violet),
      at: 0.2 + share * 0.35,
      life: 1.3 - share * 0.35,
      ...way,
      size: 0.8,
      fade: [0.08, 0.25],
    };
  });
  const cuts = [-32, 28, -62, 8].flatMap((turn, i): Mote[] => [
    {
      drawing: streak(violet),
      at: 0.1 + i * 0.15,
      life: 0.4,
      y: CHEST,
      turn,
      wide: [0.6, 3.4],
      tall: [2.6, 1],
      fade: [0, 0.6],
    },
    {
      drawing: sword(violet),
      at: i * 0.15,
      life: 0.2,
      x: [-320, 90],
      y: [260 - i * 30, 70],
      turn: -24 + i * 4,
      size: 1.2,
      pace: 'even',
      fade: [0.1, 0.2],
    },
  ]);
  return {
    sing: [
      ripple(violet, 2.2),
      { drawing: glow(violet), at: 0.15, life: 1.4, y: 190, size: [1, 4.4], opacity: 0.7, fade: [0.2, 0.3] },
      { drawing: ring(gold), at: 0.2, life: 1.3, y: 190, size: 1, turn: [0, -300], pace: 'even', fade: [0.2, 0.25] },
      ...wheel,
    ],
    strike: [
      ...later(0.8, quake(violet)),
      ...cuts,
      {
        drawing: sword(gold),
        at: 0.6,
        life: 0.22,
        y: [700, 180],
        turn: -90,
        size: 3,
        pace: 'plunging',
        fade: [0.3, 0],
      },
      { drawing: sword(gold), at: 0.82, life: 0.5, y: 180, turn: -90, size: 3, fade: [0, 0.7] },
      { ...flare(violet, 6), at: 0.8 },
      ...bird(SWAN, {
        at: 0.82,
        life: 0.9,
        x: [-60, 50],
        y: [CHEST, 330],
        size: [0.5, 1.15],
        turn: 22,
        fade: [0.05, 0.35],
      }),
      ...spray({ drawing: twinkle(gold), at: 0.8, life: 0.7, y: CHEST, size: [1.6, 0.6] }, { count: 10, reach: 280 }),
    ],
  };
}

/** A whirlwind full of pine needles closes round the target. */
export function pineWind(): Show {
  const { jade } = LIGHTS;
  return {
    sing: [
      ...gathering(jade, 0.3, 30),
      ...spray({ drawing: leaf(jade), life: 0.5, y: CHEST }, { count: 6, reach: 130 }),
    ],
    strike: [
      ...whirlwind(jade, leaf(jade), 0.85),
      ...many(4, (share) => ({
        drawing: crescent(jade),
        at: share * 0.6,
        life: 0.26,
        y: 50 + share * 170,
        size: [0.9, 1.5],
        wide: isOdd(share, 4) ? -1 : 1,
        tall: 0.35,
        turn: isOdd(share, 4) ? -14 : 14,
        fade: [0, 0.6],
      })),
    ],
  };
}

/** A violet sword and a blue one cross through the target, and lightning joins them. */
export function twinSwords(): Show {
  const { violet, rain } = LIGHTS;
  const both = (make: (light: Light, side: number) => Mote[]) => [...make(violet, 1), ...make(rain, -1)];
  const pass = (light: Light, turn: number, at: number): Mote[] => {
    const [dx, dy] = [Math.cos((turn * Math.PI) / 180) * 250, Math.sin((turn * Math.PI) / 180) * 250];
    const way = { x: [-dx, dx], y: [CHEST - dy, CHEST + dy], pace: 'even' } as const;
    return [
      { drawing: streak(light), at: at + 0.08, life: 0.34, y: CHEST, turn, wide: [1.5, 3], tall: [2, 0.6] },
      { drawing: sword(light), at, life: 0.2, ...way, turn, size: 1.4, fade: [0.1, 0.2] },
    ];
  };
  return {
    sing: both((light, side) => [
      { drawing: glow(light), life: 0.95, x: side * 70, y: 200, size: [0.5, 2], opacity: 0.7, fade: [0.3, 0.1] },
      {
        drawing: sword(light),
        life: 0.95,
        x: [0, side * 70],
        y: [90, 200],
        turn: [90 + side * 540, 90],
        size: 1.25,
        fade: [0.15, 0.08],
      },
    ]),
    strike: [
      ...[-28, 208, 12, -62].flatMap((turn, i) => pass(i % 2 ? rain : violet, turn, i * 0.15)),
      ...later(0.8, [...quake(violet), flare(violet, 5)]),
      ...both((light, side) => later(0.8, lightning(light, side * 24))),
    ],
  };
}
