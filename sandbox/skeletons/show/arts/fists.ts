/*
 * Builds the shows of the palm and fist arts, which ART_SHOWS collects by the names exported here,
 * so renaming a function renames its art. A function picks its lights, makes a drawing it needs
 * more than once, and returns lists of motes for the phases the art uses. Most of the strikes are
 * wrapped in later, which moves a whole group back in time and leaves its inner order as it is. No
 * state is kept between calls.
 */
import { AZURE, dragon, GOLDEN } from '../dragon';
import { isOdd, later, many, type Show, spray } from '../Mote';
import { blaze, CHEST, flare, gathering, inFlight, quake, ripple, rising, whirlwind } from '../moments';
import {
  bubble,
  burst,
  drop,
  glow,
  LIGHTS,
  ring,
  snowflake,
  spark,
  spike,
  spirit,
  splash,
  streak,
  tongue,
  wave,
} from '../shapes';
import { COBRA } from '../things';
import { cutIn } from '../words';

/** A tiger rises behind the fist and leaps with it. */
export function tigerFist(): Show {
  const { gold } = LIGHTS;
  const tiger = spirit('tiger-head', gold);
  // The head in strike sets off at 0, and the quake and the ring wait until 0.1, so the leap is
  // seen before the blow. Move those two together.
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
        // Starts at 0.12, 0.147 and 0.173 make the three claw marks tear open in turn, from the
        // lower left to the upper right.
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

/** A small sun is gathered overhead and thrown as a burning palm. */
export function sunPalm(): Show {
  const { fire } = LIGHTS;
  // Spread first into three motes, which then add only their drawing, size and the like. Changing
  // x or y here moves the sun but not the gathering, which has its own 0 and 250.
  const sun = { x: 0, y: 250, life: 0.72, fade: [0.2, 0.08], pace: 'even' } as const;
  const hand = spirit('palm', fire);
  // The whole strike, flames and sparks included, is held back by 0.26. In fly, the six tongues
  // start within the round of 0.2, while the glow and the hand fill it exactly.
  return {
    sing: [
      ...gathering(fire, 0.7, 0, 250),
      { ...sun, drawing: burst(fire), size: [0.3, 1.4], turn: [0, 120] },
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
      ...blaze(fire, 190, 2),
      ...spray({ drawing: spark(fire), life: 0.7, y: 60 }, { count: 10, reach: 300, towards: [30, 150] }),
    ]),
  };
}

/** A cobra rears behind the hand and spits three times. */
export function cobraPalm(): Show {
  const { venom, violet } = LIGHTS;
  // The second argument of isOdd must equal the count given to many, here 7, for the two colours
  // to take turns. The clouds start over about 0.34 after the delay of 0.26, so the last is gone
  // at about 1.3, slightly after the puddle at 1.26.
  return {
    sing: [
      ripple(violet, 1.6),
      { drawing: COBRA, life: 0.85, x: -30, size: [0.5, 1.15], opacity: 0.92, fade: [0.15, 0.3] },
    ],
    fly: inFlight({ drawing: tongue(violet), turn: 90, size: 1.1, opacity: 0.8 }, { drawing: drop(venom), size: 3 }),
    strike: later(0.26, [
      { drawing: splash(violet), life: 1, size: [0.6, 2.4], tall: 0.25, opacity: 0.8, fade: [0, 0.4] },
      ...many(7, (share, vary) => ({
        drawing: glow(isOdd(share, 7) ? violet : venom),
        at: share * 0.4,
        life: 0.7,
        x: vary(-80, 80),
        y: [vary(20, 80), vary(120, 220)],
        size: [1, 2.4],
        opacity: 0.6,
        fade: [0.2, 0.6],
      })),
      ...rising({ drawing: bubble(venom), life: 0.6, size: [0.15, 0.45] }, 7, 0.5),
    ]),
  };
}

/** A palm of frost drives a snowstorm before it. */
export function frostPalm(): Show {
  const { ice } = LIGHTS;
  // Made once and used in sing, fly and strike, so the same hand is held up, thrown and pressed
  // home.
  const hand = spirit('palm', ice);
  // The storm begins at once and the blow at 0.25, so flakes are already in the air when the hand
  // arrives. The spikes lean further the further out they stand: -30 at x 30, -53.3 at x 100.
  // Their tall needs its own const assertion, or map would infer a number array instead of a pair.
  return {
    sing: [
      ...gathering(ice, 0.7, 50),
      { drawing: hand, at: 0.2, life: 0.52, x: 60, y: 140, size: [0.2, 0.8], fade: [0.4, 0.05] },
    ],
    fly: inFlight({ drawing: glow(ice), size: 2.8 }, { drawing: hand, size: 1.2, turn: -12 }),
    strike: [
      ...many(12, (share, vary) => {
        // Stored because the path ends 30 below its start; two calls of vary could send a flake
        // upwards.
        const y = vary(20, 280);
        const way = { x: [vary(-420, -260), vary(60, 180)], y: [y, y - 30], turn: [0, 200] } as const;
        return { drawing: snowflake(ice), at: share * 0.5, life: 0.45, ...way, size: vary(0.15, 0.35), pace: 'even' };
      }),
      ...later(0.25, [
        { drawing: snowflake(ice), life: 0.9, size: [0.8, 2.6], tall: 0.28, fade: [0, 0.4] },
        flare(ice, 5),
        { drawing: hand, life: 0.5, y: CHEST + 20, size: [1.2, 1.9], opacity: 0.85, fade: [0, 0.8] },
        ...[30, 64, 100].map((x) => ({
          drawing: spike(ice),
          life: 0.7,
          x,
          turn: -20 - x / 3,
          tall: [0.2, 1.7] as const,
        })),
      ]),
    ],
  };
}

/** A blue dragon comes out of the sea, with the flood behind it. */
export function seaDragon(): Show {
  const { water, rain } = LIGHTS;
  // The three waves leave 0.12 apart and shrink from 1.3 to 1.07 and 0.83, so the largest leads.
  // The dragon flies over them in the same phase, and the strike follows at 0.2, before either has
  // finished.
  return {
    sing: [
      ...whirlwind(water, drop(rain), 0.7, 200),
      ...dragon(AZURE, { life: 0.55, x: [-240, 200], y: [60, 420], winding: [50, 1.5] }, 0.65),
    ],
    cast: [
      ...many(3, (share) => ({
        drawing: wave(water),
        at: share * 0.36,
        life: 0.6,
        x: [0, 640],
        size: 1.3 - share * 0.7,
        tall: [0.6, 1.1],
        pace: 'even',
        opacity: 0.9,
        fade: [0.1, 0.3],
      })),
      ...dragon(AZURE, { life: 0.55, x: [-60, 880], y: [170, 210], winding: [-70, 1.6] }, 1.25),
    ],
    strike: later(0.2, [
      ripple(water, 3),
      ...spray(
        { drawing: drop(rain), life: 0.8, y: 40, size: 1.5, fall: 200 },
        { count: 16, reach: 380, towards: [30, 150] },
      ),
    ]),
  };
}

/** Anger becomes a golden dragon. */
export function dragonRage(): Show {
  const { gold, fire } = LIGHTS;
  // The key cutIn and the imported function of that name do not clash, since a property key is not
  // a variable. GOLDEN is passed in all three phases to keep it the same dragon; its path is
  // widest in the cut-in, from -420 to 900.
  return {
    cutIn: [
      ...cutIn('怒龙出渊', gold),
      ...dragon(GOLDEN, { life: 0.6, x: [-420, 900], y: [230, 400], winding: [60, 1.5] }, 1.7),
    ],
    sing: [
      ...gathering(gold, 0.7),
      ...rising({ drawing: tongue(fire), life: 0.4, size: [1, 0.3] }, 8, 0.4),
      ...dragon(GOLDEN, { life: 0.55, x: [-260, 200], y: [120, 380], winding: [50, 1.5] }, 0.6),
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
      ...dragon(GOLDEN, { life: 0.55, x: [-60, 880], y: [150, 190], winding: [-70, 1.6] }, 1.25),
    ],
    strike: later(0.2, [
      ...quake(gold),
      ...spray({ drawing: spark(fire), life: 0.6, y: CHEST, size: [2, 0.6] }, { count: 8, reach: 300 }),
    ]),
  };
}
