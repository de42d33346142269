import { isOdd, later, type Mote, many, type Show, spray } from '../Mote';
import { blaze, CHEST, gathering, inFlight, ripple, rising } from '../moments';
import { crescent, DUST, glow, LIGHTS, petal, ring, spirit, splash, streak, tongue, twinkle } from '../shapes';
import { STONE, ZITHER } from '../things';

/** Needles come down among petals. */
export function blossomNeedles(): Show {
  const { blossom, venom } = LIGHTS;
  return {
    sing: spray({ drawing: petal(blossom), life: 0.6, y: 130, size: 1.3, fall: 30 }, { count: 12, reach: 130 }),
    fly: {
      round: 0.2,
      motes: [
        ...many(3, (share) => ({
          drawing: streak(venom),
          life: 0.2,
          x: -share * 50,
          y: (share - 0.33) * 46,
          size: 0.55,
          fade: [0, 0],
        })),
        ...many(3, (share, vary) => ({
          drawing: petal(blossom),
          at: share * 0.2,
          life: 0.2,
          x: [-30, -130],
          y: vary(-24, 24),
          turn: [0, 160],
          pace: 'even',
        })),
      ],
    },
    strike: [
      ...many(22, (share, vary) => {
        const x = vary(-150, 110);
        return {
          drawing: petal(blossom),
          at: 0.2 + share * 0.4,
          life: 0.8,
          x: [x, x + 60],
          y: [vary(200, 320), vary(0, 80)],
          size: vary(1, 1.7),
          turn: [0, vary(-400, 400)],
          pace: 'even',
          fade: [0.15, 0.3],
        };
      }),
      { ...ripple(venom, 1.6), at: 0.5 },
    ],
  };
}

/** Three stones, each with its cloud of dust. */
export function locustStones(): Show {
  const { sand } = LIGHTS;
  return {
    sing: [ripple(sand, 1.3), ...rising({ drawing: STONE, life: 0.3, size: 0.6 }, 3, 0.1)],
    fly: inFlight({ drawing: streak(sand), x: -70, opacity: 0.7 }, { drawing: STONE, size: 1.2, turn: [0, -360] }),
    strike: [0.26, 0.37, 0.48].flatMap((at, i): Mote[] => [
      { drawing: DUST, at, life: 0.5, x: i * 30 - 30, y: CHEST + i * 14, size: [1, 2.6], fade: [0, 0.8] },
      ...spray(
        { drawing: STONE, at, life: 0.5, y: CHEST, size: 0.45, fall: 130 },
        { count: 3 + i, reach: 150, towards: [20, 160] },
      ),
    ]),
  };
}

/** A zither is played, and its sound goes out in blades. */
export function zitherSong(): Show {
  const { jade, gold } = LIGHTS;
  const arcs = many(3, (share) => ({
    drawing: crescent(jade),
    x: -share * 110,
    size: 0.9 - share * 0.7,
    wide: 0.6,
    opacity: 1 - share,
    life: 0.2,
  }));
  return {
    sing: [
      ...many(5, (share) => ({
        drawing: ring(isOdd(share, 5) ? gold : jade),
        at: 0.15 + share * 1.2,
        life: 0.6,
        x: 40,
        y: 180,
        size: [0.3, 2.2],
        opacity: 0.7,
      })),
      { drawing: glow(gold), life: 1.7, x: 60, y: 172, size: 3, tall: 0.5, fade: [0.15, 0.2] },
    ],
    held: [{ drawing: ZITHER, life: 1.7, x: 60, y: [90, 172], turn: 12, fade: [0.12, 0.15] }],
    fly: inFlight(...arcs),
    strike: [
      ...many(5, (share) => ({
        drawing: streak(gold),
        at: 0.3 + share * 0.3,
        life: 0.8 - share * 0.3,
        y: 50 + share * 150,
        wide: [0.4, 2.6],
        tall: 0.35,
        turn: 10,
        fade: [0.1, 0.2],
      })),
      ...many(3, (share) => ({ drawing: ring(jade), at: 0.82 + share * 0.25, life: 0.45, y: CHEST, size: [0.3, 2.4] })),
    ],
  };
}

/** Dark rays leave the finger, and hands reach up from below. */
export function netherFinger(): Show {
  const { nether } = LIGHTS;
  const claws = spirit('grasping-claws', nether);
  return {
    sing: [
      ...gathering(nether, 0.27, 60, 120),
      ...rising({ drawing: tongue(nether), life: 0.45, size: [0.7, 0.2] }, 5, 0.3),
    ],
    fly: inFlight({ drawing: streak(nether), x: -90, wide: 1.8, tall: 1.3 }, { drawing: twinkle(nether), size: 2.4 }),
    strike: later(0.24, [
      { drawing: splash(nether), life: 1, size: [0.8, 2.6], tall: 0.26, fade: [0, 0.3] },
      ...blaze(nether, 200, 1.3),
      { drawing: claws, at: 0.1, life: 0.7, y: [20, 110], size: [0.6, 1.5], opacity: 0.85, fade: [0.1, 0.4] },
      { drawing: ring(nether), at: 0.2, life: 0.4, y: CHEST, size: [2, 0.2], turn: [0, 260], pace: 'plunging' },
    ]),
  };
}
