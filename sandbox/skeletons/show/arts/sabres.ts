/*
 * Builds the shows of the sabre arts, collected by ART_SHOWS under their exported names. Small
 * local helpers make motes that differ only in side, time or size, and the functions spread them
 * into the phases next to groups from moments. In the strikes the blade or its wave usually comes
 * first and the heavier effects follow by a fixed delay. Where two motes carry on one movement,
 * the end of the first has to equal the start of the second.
 */
import { bird, PHOENIX } from '../bird';
import { isOdd, later, type Mote, many, type Show, spray } from '../Mote';
import { blaze, CHEST, flare, gathering, lightning, quake, ripple, rising, whirlwind } from '../moments';
import {
  bolt,
  crescent,
  DUST,
  drop,
  glow,
  LIGHTS,
  leaf,
  ring,
  shard,
  spark,
  spirit,
  tongue,
  twinkle,
  wave,
} from '../shapes';
import { STORM_CLOUD } from '../things';

/** One cut from above parts the water. */
export function waterSabre(): Show {
  const { water } = LIGHTS;
  // Inside this function the name hides the imported wave, which is a function that takes a light.
  // Here it is a finished drawing, so it is used without a call.
  const wave = spirit('big-wave', water);
  // Called with -1 and 1 to send two mirrored waves apart, from x 30 to 140 on either side.
  // Another value would also stretch the picture, as side is used for wide.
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
        // Centred on 0.4, the middle of the shares 0 to 0.8, so the tongues stand evenly from -52
        // to 52.
        const x = (share - 0.4) * 130;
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

/** Two cuts, and after each a red wave rolls over the target. */
export function bloodRiver(): Show {
  const { blood } = LIGHTS;
  // One cut with its wave and its drops, moved as a whole by at. Size scales the wave and the end
  // of the crescent, so 0.85 opens the crescent to about 1.1 and 1.25 to about 1.63, which makes
  // the second cut the heavier.
  const surge = (at: number, size: number): Mote[] =>
    later(at, [
      { drawing: wave(blood), life: 0.55, x: [-170, 30], size, tall: [0.3, 1], fade: [0, 0.6], opacity: 0.8 },
      { drawing: crescent(blood), life: 0.3, x: [-130, -60], y: 130, size: [1, size * 1.3], turn: [50, -30] },
      ...spray({ drawing: drop(blood), life: 0.6, y: 150, fall: 170 }, { count: 8, reach: 240, towards: [0, 100] }),
    ]);
  // The second surge starts at 0.24, before the first crescent ends at 0.3, so the cuts run into
  // each other. The pool's life is set to 0.9 after the spread, to outlast the last drops, which
  // end at 0.84.
  return {
    sing: [
      { drawing: glow(blood), life: 0.7, x: -40, y: 230, size: [1.5, 3.4], fade: [0.3, 0.4] },
      { drawing: crescent(blood), life: 0.7, x: -40, y: 230, size: [0.4, 0.8], turn: [200, 150], fade: [0.3, 0.4] },
      ...gathering(blood, 0.42),
    ],
    strike: [{ ...ripple(blood, 2.4), life: 0.9 }, ...surge(0, 0.85), ...surge(0.24, 1.25)],
  };
}

/** One column of sand stands up where the target stood. */
export function sandColumn(): Show {
  const { sand } = LIGHTS;
  // Dust rushes in from 170 and -170 by turns; the 6 in isOdd has to match the count. The strike
  // opens with the upward cut, and the quake and the column of sand follow together at 0.08.
  return {
    sing: [
      ...gathering(sand, 0.7, 20),
      ...many(6, (share, vary) => ({
        drawing: DUST,
        at: share * 0.4,
        life: 0.4,
        x: [isOdd(share, 6) ? 170 : -170, 0],
        y: [6, vary(30, 90)],
        size: [2, 1],
        pace: 'plunging',
        fade: [0.3, 0.3],
      })),
    ],
    strike: [
      { drawing: crescent(sand), life: 0.3, x: -120, y: [60, 130], size: [1.1, 1.6], turn: [-50, 30] },
      ...later(0.08, [...quake(sand), ...whirlwind(sand, shard(sand), 0.8, 440)]),
    ],
  };
}

/** The raised blade draws the lightning down. */
export function thunderSabre(): Show {
  const { thunder } = LIGHTS;
  // The bolt meets the blade at 0.36 and the twinkle bursts at the same height of 270 just after.
  // In strike a second stroke with the opposite sign follows at 0.14. The clouds hang evenly from
  // -128 to 128.
  return {
    sing: [
      ripple(thunder, 1.6),
      { drawing: bolt(thunder), at: 0.36, life: 0.2, y: 270, size: 0.6, fade: [0, 0.5] },
      { drawing: twinkle(thunder), at: 0.38, life: 0.26, y: 270, size: [2, 5], turn: [0, 60] },
    ],
    strike: [
      ...quake(thunder),
      ...lightning(thunder, 0),
      ...later(0.14, lightning(thunder, -16)),
      ...many(5, (share, vary) => ({
        drawing: STORM_CLOUD,
        life: 0.7,
        x: (share - 0.4) * 320,
        y: vary(470, 510),
        size: [0.8, vary(1, 1.4)],
        fade: [0, 0.5],
      })),
      flare(thunder, 5),
      ...spray(
        { drawing: spark(thunder), life: 0.5, y: 10, size: [2, 0.6] },
        { count: 10, reach: 280, towards: [10, 170] },
      ),
    ],
  };
}

/** A phoenix rises from the burning blade, and swoops through the target. */
export function phoenixSabre(): Show {
  const { fire } = LIGHTS;
  // The bird in strike is two motes joined at 0.27. Both have x -40, y 130 and size 1.25 there,
  // and neither fades at the join, so the swoop turns into the climb without a gap. Change one
  // side and the other must follow. The fire starts at 0.26, as the bird reaches the target.
  return {
    sing: [
      ...gathering(fire, 0.7),
      { drawing: glow(fire), life: 0.75, y: 250, size: [1, 5], opacity: 0.7, fade: [0.3, 0.15] },
      ...rising({ drawing: tongue(fire), life: 0.4, size: [1.3, 0.4] }, 8, 0.4),
      ...bird(PHOENIX, { life: 0.72, x: [-40, 0], y: [120, 300], size: [0.3, 1.05], turn: 38, fade: [0.2, 0.06] }),
    ],
    strike: [
      ...later(0.26, [...quake(fire), flare(fire, 7), ...blaze(fire, 340, 2.8)]),
      ...bird(PHOENIX, {
        life: 0.27,
        x: [-420, -40],
        y: [300, 130],
        size: 1.25,
        turn: -22,
        pace: 'even',
        fade: [0, 0],
      }),
      ...bird(PHOENIX, {
        at: 0.27,
        life: 0.9,
        x: [-40, 20],
        y: [130, 360],
        size: [1.25, 1.5],
        turn: 42,
        fade: [0, 0.4],
      }),
      ...spray({ drawing: leaf(fire), at: 0.28, life: 0.9, y: CHEST, size: 1.4, fall: 60 }, { count: 14, reach: 340 }),
    ],
  };
}
