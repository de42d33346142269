/*
 * Describes the effects of martial arts as plain data: a function here takes no arguments and
 * returns a new Show, whose phases hold lists of motes. A mote is a drawing with a start (at), a
 * length (life) and values that stay fixed or run from the first to the second of a pair. Colours
 * come from LIGHTS, drawings from shapes, and ready-made groups from moments, which are spread
 * into the lists beside motes written by hand. The functions share no state and do not call each
 * other. Timing is held together only by matching numbers, so moving one start often means moving
 * its neighbours.
 */
import { dragon } from './dragon';
import { later, type Mote, many, type Show, spray } from './Mote';
import { CHEST, flare, gathering, quake, ripple, rising } from './moments';
import * as shapes from './shapes';
import { swan } from './swan';

/**
 * Taken out once when the module loads. Drawings used only once or twice, such as snowflake and
 * burst, are reached through shapes instead.
 */
const { LIGHTS, crescent, drop, glow, petal, ring, shard, spark, spike, spirit, streak, sword, tongue, twinkle } =
  shapes;

// "sing" and "cast" play at the caster's feet, "strike" at a target's, "fly" is a bullet. The blow goes to the right.

/** Slim swords fall like rain. */
export function rainSword(): Show {
  const { rain } = LIGHTS;
  const falling = many(14, (share, vary) => {
    // Scatters the swords without clumps. With share at k/14 the product is k * 0.618, and its
    // fraction runs 0, 0.618, 0.236, 0.854, so x runs -100, 23.6, -52.8, 70.8 and stays from -100
    // to below 100. The 14 must stay equal to the count given to many.
    const x = (((share * 14 * 0.618) % 1) - 0.5) * 200;
    // The tilt follows the path: a sword moves 130 to the right while it drops about 360, which is
    // a slope of about 70 degrees. Change the 130 or the heights and turn has to change too. The
    // const assertion keeps x and y as pairs; without it they would widen to number arrays and no
    // longer fit a mote.
    const way = { x: [x - 130, x], y: [vary(380, 440), vary(40, 60)], turn: -70 } as const;
    // Starts are spread over 0.44, so the first sword lands at 0.34 and the last at about 0.75.
    return { drawing: sword(rain), at: share * 0.44, life: 0.34, ...way, size: vary(0.7, 0.95), fade: [0.1, 0.25] };
  });
  // In the ripples, at stands after the spread so that it replaces any start that ripple set; put
  // before it, it could be overwritten. They begin from 0.08 to about 0.5, and the drops splash up
  // at 0.45, while swords are still landing.
  return {
    sing: gathering(rain, 0.3, 30),
    strike: [
      ...many(6, (share, vary) => ({ ...ripple(rain, vary(0.6, 1), vary(-90, 90)), at: 0.08 + share * 0.5 })),
      ...falling,
      ...many(4, (share, vary) => {
        // Starts fall at 0, 0.15, 0.3 and 0.45 with a life of 0.2, so one streak is still there
        // when the next begins.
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

/** One cut from above parts the water. */
export function waterSabre(): Show {
  const { water } = LIGHTS;
  const wave = spirit('big-wave', water);
  // Makes one half of the parting water. Side is -1 or 1: it gives the direction, from 30 to 140
  // away from the middle, and as wide it also mirrors the picture, so both halves face outwards.
  const surge = (side: number): Mote => {
    return {
      drawing: wave,
      at: 0.04,
      life: 0.7,
      x: [side * 30, side * 140],
      y: [20, 84],
      size: [0.4, 1.2],
      wide: side,
      fade: [0.05, 0.4],
    };
  };
  // The ring shrinks at height 270 and the twinkle swells at the same spot. Both end together, at
  // 0.3 + 0.34 and 0.42 + 0.22, which is 0.64, so a change to one needs the same change to the
  // other.
  return {
    sing: [
      ripple(water, 1.6),
      ...spray({ drawing: drop(water), at: 0.15, life: 0.45, fall: 30 }, { count: 8, reach: 200, towards: [60, 120] }),
      {
        drawing: ring(water),
        at: 0.3,
        life: 0.34,
        x: 0,
        y: 270,
        size: [1, 0.2],
        turn: [0, -240],
        pace: 'plunging',
        fade: [0.4, 0.1],
      },
      { drawing: twinkle(water), at: 0.42, life: 0.22, x: 0, y: 270, size: [1, 4], turn: [0, 60] },
    ],
    strike: [
      ...quake(water),
      surge(-1),
      surge(1),
      ...many(5, (share, vary) => {
        // Five shares run from 0 to 0.8, so their middle is 0.4 and not 0.5. That gives x of -52,
        // -26, 0, 26 and 52; taking away 0.5 would push the row 13 to the left.
        const x = (share - 0.4) * 130;
        // The lean grows with the distance from the middle: 20.8 at x -52, none at 0, -20.8 at 52,
        // which fans the tongues out.
        return { drawing: tongue(water), life: 0.5, x, turn: -x * 0.4, tall: [0.3, vary(1.4, 2.2)], opacity: 0.85 };
      }),
      {
        drawing: crescent(water),
        life: 0.42,
        x: [-130, -90],
        y: [210, 150],
        size: [1.5, 1.9],
        wide: 0.8,
        turn: [50, -12],
        fade: [0, 0.6],
      },
      ...spray({ drawing: drop(water), life: 0.7, y: 30, fall: 150 }, { count: 14, reach: 320, towards: [30, 150] }),
    ],
  };
}

/** A tiger rises behind the fist and leaps with it. */
export function tigerFist(): Show {
  const { gold } = LIGHTS;
  // One drawing serves both phases, so the head that rises in sing is the one that leaps in
  // strike.
  const tiger = spirit('tiger-head', gold);
  // The quake is held back by 0.1 to start with the ring, when the leaping head is already on its
  // way. The streaks follow from 0.12.
  return {
    sing: [
      ...gathering(gold, 0.7, 20),
      {
        drawing: tiger,
        at: 0.1,
        life: 0.62,
        x: [-20, -50],
        y: [150, 220],
        size: [0.5, 1.15],
        fade: [0.4, 0.05],
        opacity: 0.9,
      },
    ],
    strike: [
      ...later(0.1, quake(gold)),
      { drawing: tiger, life: 0.55, x: [-190, 10], y: [210, 125], size: [1.15, 1.7], fade: [0, 0.75] },
      ...many(3, (share) => {
        // Three parallel slashes, one after another: x is -36, 0.7 and 37.3, and y climbs by 10
        // from one to the next.
        return {
          drawing: streak(gold),
          at: 0.12 + share * 0.08,
          life: 0.42,
          x: share * 110 - 36,
          y: CHEST + share * 30,
          turn: -58,
          wide: [0.3, 1.9],
          tall: 1.6,
        };
      }),
      { drawing: ring(gold), at: 0.1, life: 0.4, x: [0, 80], y: CHEST, size: [0.5, 1.8], wide: 0.45 },
    ],
  };
}

/** Two wide sweeps, and a lance of light through the ranks. */
export function armyBreaker(): Show {
  const { blood, gold } = LIGHTS;
  // The two low sweeps start together, the second mirrored by its negative wide. The third comes
  // at 0.22, turned over by a negative tall. The strike waits 0.24, the start of the gold lance in
  // cast, so the quake and the lance must be moved together.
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
        // The streaks leave from the same x of 60 and differ in height and reach, which makes them
        // look like one burst through the ranks.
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

/** Needles come down among petals. */
export function blossomNeedles(): Show {
  const { blossom, venom } = LIGHTS;
  // In fly, the needles live 0.2, exactly as long as round, and have no fade, so they stay whole
  // through it. Their y runs about -15, 0 and 15. The petals start at 0, 0.067 and 0.133 and so
  // last beyond the end of round. A new round needs the lives changed with it.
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
        // Kept in a variable because both ends of the path need the same number. Calling vary
        // again for the second end would break the steady drift of 60 to the right.
        const x = vary(-150, 110);
        // The last of the 22 petals starts at about 0.58 and is gone at about 1.38, well after the
        // ripple of needles that begins at 0.5.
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

/** Ice runs over the ground and shoots up under the target. */
export function frozenRiver(): Show {
  const { ice } = LIGHTS;
  const flake = shapes.snowflake(ice);
  // Makes one spike that grows from a tenth of its height. It leans by its distance from the
  // middle, so x -62 gives a turn of 22.3 and x 66 gives -23.8, and the cluster opens like a fan.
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
  // Six spikes run in from x -270 to -70, growing from 0.35 to about 0.81. Their fixed turn must
  // follow the spread, since at -270 crystal alone would give 97 and lay the spike flat. The
  // cluster stands up at 0.24, after the last runner at 0.2, with smaller spikes further out: 1.08
  // at -62, 1.4 at -30. The shards fly at 0.8, just as the cluster begins to fade.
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

/** A small sun is gathered overhead and thrown as a burning palm. */
export function sunPalm(): Show {
  const { fire } = LIGHTS;
  // Place, time and fading shared by the three layers of the sun, so that they stay one body. The
  // const assertion keeps fade a pair and pace the literal 'even' instead of any string.
  const sun = { x: 0, y: 250, life: 0.72, fade: [0.2, 0.08], pace: 'even' } as const;
  const hand = spirit('palm', fire);
  // The gathering is given the sun's own 0 and 250, so both have to move together. In fly, the
  // glow and the hand last exactly one round of 0.2 without fading, while the tongues start
  // staggered and trail off behind.
  return {
    sing: [
      ...gathering(fire, 0.7, 0, 250),
      { ...sun, drawing: shapes.burst(fire), size: [0.3, 1.4], turn: [0, 120] },
      { ...sun, drawing: drop(fire), size: [1, 6] },
      { ...sun, drawing: glow(fire), size: [0.5, 2.2], opacity: 0.8 },
      ...rising({ drawing: tongue(fire), life: 0.35, size: [0.6, 0.2] }, 6, 0.4),
    ],
    fly: {
      round: 0.2,
      motes: [
        ...many(6, (share, vary) => ({
          drawing: tongue(fire),
          at: share * 0.2,
          life: 0.2,
          x: [0, -70],
          y: vary(-44, 44),
          turn: 90,
          size: [1.5, 0.8],
          pace: 'even',
        })),
        { drawing: glow(fire), life: 0.2, size: 2.6, fade: [0, 0] },
        { drawing: hand, life: 0.2, size: 1.05, turn: -16, fade: [0, 0] },
      ],
    },
    strike: later(0.26, [
      ...quake(fire),
      flare(fire, 5),
      { drawing: hand, life: 0.4, y: CHEST + 20, size: [1.1, 2], opacity: 0.85, fade: [0, 0.8] },
      ...many(9, (share, vary) => {
        // The same scatter as in rainSword, for nine tongues: x runs -95, 22.4, -50.2 and stays
        // within 95 of the middle. The 9 must match the count.
        const x = (((share * 9 * 0.618) % 1) - 0.5) * 190;
        return {
          drawing: tongue(fire),
          at: share * 0.25,
          life: 0.5,
          x,
          y: [-6, 20],
          turn: -x * 0.2,
          size: [0.6, vary(1.1, 2)],
        };
      }),
      ...spray({ drawing: spark(fire), life: 0.7, y: 60 }, { count: 10, reach: 300, towards: [30, 150] }),
    ]),
  };
}

/** A wheel of swords opens, and a swan rises from where the last one falls. */
export function swanDance(): Show {
  const { violet, gold } = LIGHTS;
  // The swords of the wheel appear one after another but vanish together, because what share adds
  // to the start it takes from the life: 0.2 + 1.3 is 1.5, and halfway round 0.375 + 1.125 is 1.5
  // too.
  const wheel = many(12, (share) => {
    const [cos, sin] = [Math.cos(share * 2 * Math.PI), Math.sin(share * 2 * Math.PI)];
    // The turn is the same angle as the one behind cos and sin, so a sword points along its own
    // spoke. At share 0.25 it goes straight up from y 220 to 325 with a turn of 90. The 190 is the
    // centre, which the glow and the ring in sing use too.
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
  // Four cuts, 0.15 apart, each a flying sword and the streak it leaves. The streak begins 0.1
  // later, halfway through the flight. Start height and tilt flatten together, from 260 and -24 to
  // 170 and -12, so the blade keeps pointing roughly along its path.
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
  // The great gold sword is two motes joined at 0.82: the first falls to 180 and ends without
  // fading, the second stands there with the same turn and size and fades away. A difference
  // between them would show as a jump. The quake, flare and twinkles start at 0.8, just before the
  // landing, and the swan at 0.82.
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
      ...swan({ at: 0.82, life: 0.9, x: [-60, 50], y: [CHEST, 330], size: [0.5, 1.15], turn: 22, fade: [0.05, 0.35] }),
      ...spray({ drawing: twinkle(gold), at: 0.8, life: 0.7, y: CHEST, size: [1.6, 0.6] }, { count: 10, reach: 280 }),
    ],
  };
}

/** Snow whirls up round light feet. */
export function snowStep(): Show {
  const { ice } = LIGHTS;
  // The rings climb and narrow: sizes 1.4, 1.07 and 0.73, starting at heights 0, 30 and 60. A
  // stance has no target, so only sing is filled.
  return {
    sing: [
      ...many(3, (share) => ({ ...ripple(ice, 1.4 - share), at: share * 0.4, y: [share * 90, share * 90 + 60] })),
      ...rising({ drawing: twinkle(ice), life: 0.6 }, 10, 0.5),
      ...many(5, (share, vary) => ({
        drawing: streak(ice),
        at: share * 0.6,
        life: 0.4,
        x: [-20, -200],
        y: vary(40, 220),
        tall: 0.4,
        opacity: 0.8,
      })),
    ],
  };
}

/** A lotus opens on still water. */
export function stillWater(): Show {
  const { jade } = LIGHTS;
  // Ripples start at 0, 0.2 and 0.4. Their life is set to 0.7 after the spread, so the last one
  // outlives the lotus by 0.1.
  return {
    sing: [
      ...many(3, (share) => ({ ...ripple(jade, 2), at: share * 0.6, life: 0.7 })),
      { drawing: spirit('lotus', jade), life: 1, y: [30, 70], size: [0.4, 1.3], opacity: 0.8, fade: [0.2, 0.4] },
      ...rising({ drawing: twinkle(jade), life: 0.6 }, 8, 0.5),
    ],
  };
}

/** Anger becomes a golden dragon. */
export function dragonRage(): Show {
  const { gold, fire } = LIGHTS;
  // The dragon climbs in sing and flies level to the right in cast. The strike waits 0.2, so the
  // target is shaken while that flight of 0.55 is still under way.
  return {
    sing: [
      ...gathering(gold, 0.7),
      ...rising({ drawing: tongue(fire), life: 0.4, size: [1, 0.3] }, 8, 0.4),
      ...dragon({ life: 0.55, x: [-260, 200], y: [120, 380], winding: [50, 1.5] }, 0.6),
    ],
    cast: [
      ...many(7, (share, vary) => ({
        drawing: streak(gold),
        at: share * 0.2,
        life: 0.4,
        x: [0, 460],
        y: vary(30, 220),
        wide: 2,
      })),
      ...dragon({ life: 0.55, x: [-60, 880], y: [150, 190], winding: [-70, 1.6] }, 1.25),
    ],
    strike: later(0.2, [
      ...quake(gold),
      ...spray({ drawing: spark(fire), life: 0.6, y: CHEST, size: [2, 0.6] }, { count: 8, reach: 300 }),
    ]),
  };
}
