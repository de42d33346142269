/*
 * Builds the shows of the staff and spear arts, which ART_SHOWS gathers by their exported names.
 * Sweeps and thrusts along the line of the blow go into cast, while falling weapons and what they
 * stir up go into strike. The two phases are separate lists, so a delay in one is matched to a
 * start in the other by writing the same number. Helpers that take a start time return small
 * groups for blows that are repeated.
 */
import { later, type Mote, many, type Show, spray } from '../Mote';
import { CHEST, flare, gathering, lightning, plunge, quake, ripple } from '../moments';
import { crescent, drop, glow, LIGHTS, leaf, petal, ring, spark, streak, tongue, twinkle, wave } from '../shapes';
import { PESTLE, PILLAR } from '../things';

/** Two wide sweeps, and a lance of light through the ranks. */
export function armyBreaker(): Show {
  const { blood, gold } = LIGHTS;
  // The quake in strike and the gold lance in cast share the start 0.24; change both or the target
  // shakes at the wrong moment.
  return {
    sing: gathering(blood, 0.42, -40, 80),
    cast: [
      {
        drawing: crescent(blood),
        life: 0.36,
        x: [20, 70],
        y: 70,
        size: [1.8, 2.7],
        tall: 0.3,
        turn: [8, -4],
        fade: [0, 0.6],
      },
      {
        drawing: crescent(blood),
        life: 0.3,
        x: 0,
        y: 74,
        size: [1.2, 1.7],
        wide: -1,
        tall: 0.3,
        fade: [0, 0.7],
        opacity: 0.7,
      },
      {
        drawing: crescent(blood),
        at: 0.22,
        life: 0.4,
        x: [60, 110],
        y: 130,
        size: [1.4, 2],
        tall: -0.7,
        turn: [-30, 26],
        fade: [0, 0.6],
      },
      { drawing: streak(gold), at: 0.24, life: 0.36, x: [80, 300], y: CHEST, wide: [1, 3.6], tall: [3, 1] },
      ...many(6, (share, vary) => {
        // These come from 0.2 to 0.3, around the start of the lance, and spread over heights 20 to
        // 190 so that it seems to pass through a crowd.
        return {
          drawing: streak(blood),
          at: 0.2 + share * 0.12,
          life: 0.3,
          x: [60, vary(260, 420)],
          y: vary(20, 190),
          size: 0.8,
          wide: 1.6,
          tall: 0.6,
        };
      }),
    ],
    strike: later(0.24, quake(blood)),
  };
}

/** The staff whirls, and beats the grass to the left and to the right. */
export function grassStaff(): Show {
  const { jade, steel } = LIGHTS;
  // Side is 1 or -1. It turns the crescent over and reverses its swing, from -20 to 16 or from 20
  // to -16. It also goes into the number of leaves, 9 or 7, so it has to stay a whole number.
  const beat = (at: number, side: number): Mote[] =>
    later(at, [
      {
        drawing: crescent(jade),
        life: 0.3,
        x: [-110, -50],
        y: 70,
        size: [1.2, 1.7],
        tall: 0.4 * side,
        turn: [-20 * side, 16 * side],
      },
      ripple(jade, 1.8),
      ...spray(
        { drawing: leaf(jade), life: 0.7, y: 20, size: 1.2, fall: 80 },
        { count: 8 + side, reach: 250, towards: [20, 160] },
      ),
    ]);
  // Both rings make two full turns the same way, but the second starts half a turn ahead and is
  // smaller, 1 against 1.3. The second beat starts at 0.24, before the first crescent is gone at
  // 0.3.
  return {
    sing: [steel, jade].map((light, i) => ({
      drawing: ring(light),
      life: 0.44,
      y: 120,
      size: 1.3 - i * 0.3,
      turn: [i * 180, i * 180 - 720],
      pace: 'even',
      fade: [0.3, 0.2],
    })),
    strike: [...beat(0, 1), ...beat(0.24, -1)],
  };
}

/** A temple's pestle falls out of a halo. */
export function demonPestle(): Show {
  const { gold } = LIGHTS;
  // Common to the glow, the ring and the petals, so the halo appears and fades as one. The const
  // assertion keeps fade a pair and pace a literal.
  const halo = { life: 0.72, y: 170, fade: [0.4, 0.1], pace: 'even' } as const;
  // The petals' own y must come after the spread, or halo's 170 would replace it and flatten the
  // circle. At share 0.25 a petal sits at x 0 and y 298 with a turn of 90. In strike the quake,
  // the sparkles and the plunge are all given 0.1, so they have to be retimed together.
  return {
    sing: [
      { ...halo, drawing: glow(gold), size: [1, 3.6] },
      { ...halo, drawing: ring(gold), size: [0.8, 1.3], turn: [0, 200] },
      ...many(8, (share) => ({
        ...halo,
        drawing: petal(gold),
        x: Math.cos(share * 2 * Math.PI) * 128,
        y: 170 + Math.sin(share * 2 * Math.PI) * 128,
        turn: share * 360,
        size: [0.5, 2.4],
      })),
    ],
    strike: [
      ...later(0.1, [...quake(gold), { ...ripple(gold, 3.4), at: 0.12 }, flare(gold, 5, 60)]),
      ...plunge(PESTLE, 0.1, 0.55),
      ...spray(
        { drawing: twinkle(gold), at: 0.1, life: 0.7, y: 40, size: [2, 0.6] },
        { count: 9, reach: 260, towards: [10, 170] },
      ),
    ],
  };
}

/** A spark flies from the spear's point, and the ground burns behind it. */
export function wildfireSpear(): Show {
  const { fire, gold } = LIGHTS;
  // One stab: a long streak and a narrow ring at the same height and time, so the ring seems
  // pierced by the point.
  const thrust = (at: number, y: number): Mote[] => [
    { drawing: streak(fire), at, life: 0.3, x: [110, 260], y, wide: [1, 2.8], tall: [2.6, 1] },
    { drawing: ring(gold), at, life: 0.26, x: [150, 220], y, size: [0.3, 0.9], wide: 0.3 },
  ];
  // The flames run outwards from x 60 to 402 and grow on the way, from 0.6 to about 1.8 at full
  // size. The second thrust and the strike both come at 0.24.
  return {
    sing: [
      ...gathering(fire, 0.42, 60),
      { drawing: twinkle(fire), at: 0.15, life: 0.3, x: 60, y: CHEST, size: [1, 4], turn: [0, 90] },
    ],
    cast: [
      ...many(10, (share, vary) => ({
        drawing: tongue(fire),
        at: share * 0.3,
        life: 0.65,
        x: 60 + share * 380,
        y: vary(-24, 6),
        turn: vary(-24, -6),
        size: [0.3, 0.6 + share * 1.3],
      })),
      ...thrust(0, 130),
      ...thrust(0.24, 95),
    ],
    strike: later(0.24, [
      ripple(fire, 2.4),
      ...spray({ drawing: spark(gold), life: 0.8, y: 40 }, { count: 12, reach: 320, towards: [30, 120] }),
    ]),
  };
}

/** The staff grows to a pillar, and the sea parts where it comes down. */
export function seaPillar(): Show {
  const { gold, water, thunder } = LIGHTS;
  // The delays add up: the inner later puts the second lightning at 0.3, while the first comes at
  // 0.2 with the quake, the waves and the drops. The plunge is given the same 0.2.
  return {
    sing: [
      ...gathering(gold, 0.7),
      { drawing: PILLAR, life: 0.72, x: -50, y: [40, 160], size: [0.15, 0.7], pace: 'plunging', fade: [0.2, 0.1] },
    ],
    strike: [
      ...later(0.2, [
        ...quake(gold),
        ...[-1, 1].map((side): Mote => {
          // The two waves start from the same middle and part by 190 to either side, with the left
          // one mirrored through wide.
          return {
            drawing: wave(water),
            life: 0.85,
            x: [0, side * 190],
            size: [0.5, 1.15],
            wide: side,
            fade: [0, 0.4],
          };
        }),
        ...lightning(thunder, 22),
        ...later(0.1, lightning(thunder, -22)),
      ]),
      ...plunge(PILLAR, 0.2, 0.6),
      ...spray(
        { drawing: drop(water), at: 0.2, life: 0.8, y: 30, size: 1.4, fall: 180 },
        { count: 14, reach: 380, towards: [20, 160] },
      ),
    ],
  };
}
