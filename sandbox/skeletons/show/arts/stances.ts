import { bird, CRANE } from '../bird';
import { later, type Mote, many, type Show } from '../Mote';
import { blownBack, CHEST, gathering, ripple, rising, slipstream, whirlwind } from '../moments';
import { burst, glow, LIGHTS, leaf, petal, ring, spirit, twinkle } from '../shapes';
import { BELL, YIN_YANG } from '../things';

/** Snow whirls up round light feet. */
export function snowStep(): Show {
  const { ice } = LIGHTS;
  return {
    sing: [
      ...many(3, (share) => ({ ...ripple(ice, 1.4 - share), at: share * 0.4, y: [share * 90, share * 90 + 60] })),
      ...rising({ drawing: twinkle(ice), life: 0.6 }, 10, 0.5),
      ...slipstream(ice),
    ],
  };
}

/** Grass is torn up behind the runner. */
export function grassStep(): Show {
  const { venom } = LIGHTS;
  return { sing: [ripple(venom, 1.4), ...slipstream(venom), ...blownBack(leaf(venom), 12)] };
}

/** Three swallows skim the water. */
export function swallowStep(): Show {
  const { rain } = LIGHTS;
  const swallow = spirit('sparrow', rain);
  const skim = (i: number): Mote[] => [
    ripple(rain, 1.2, i * 80 - 80),
    { drawing: swallow, life: 0.6, x: [-150, 150], y: [20, 150 + i * 60], size: 0.5, pace: 'even', fade: [0.2, 0.3] },
  ];
  return { sing: [0, 1, 2].flatMap((i) => later(i * 0.2, skim(i))) };
}

/** The wind itself carries its rider, and a crane goes with him. */
export function windRide(): Show {
  const { steel } = LIGHTS;
  return {
    sing: [
      ...whirlwind(steel, leaf(steel), 0.9, 220),
      ...bird(CRANE, { life: 1, x: [-150, 40], y: [140, 300], size: [0.5, 0.9], turn: 20, fade: [0.15, 0.35] }),
    ],
  };
}

/** A lotus opens on still water. */
export function stillWater(): Show {
  const { jade } = LIGHTS;
  return {
    sing: [
      ...many(3, (share) => ({ ...ripple(jade, 2), at: share * 0.6, life: 0.7 })),
      { drawing: spirit('lotus', jade), life: 1, y: [30, 70], size: [0.4, 1.3], opacity: 0.8, fade: [0.2, 0.4] },
      ...rising({ drawing: twinkle(jade), life: 0.6 }, 8, 0.5),
    ],
  };
}

/** One breath in, one breath out. */
export function breathing(): Show {
  const { steel } = LIGHTS;
  return {
    sing: [
      ...gathering(steel, 0.5),
      ...many(3, (share) => ({
        drawing: ring(steel),
        at: 0.45 + share * 0.3,
        life: 0.5,
        y: CHEST,
        size: [0.3, 1.6],
        opacity: 0.7,
      })),
    ],
  };
}

/** A bell comes down over its master, and rings. */
export function goldenBell(): Show {
  const { gold } = LIGHTS;
  return {
    sing: [
      ...many(3, (share) => ({ ...ripple(gold, 2.6), at: 0.2 + share * 0.5 })),
      { drawing: BELL, life: 0.2, y: [240, 0], pace: 'plunging', fade: [0.6, 0] },
      { drawing: BELL, at: 0.2, life: 0.9, wide: [1.12, 1], fade: [0, 0.4] },
    ],
  };
}

/** Three flowers of fire gather over the head. */
export function pureYang(): Show {
  const { fire, gold } = LIGHTS;
  const flower = spirit('lotus', gold);
  return {
    sing: [
      { drawing: burst(fire), life: 1, y: 130, size: [0.8, 2.2], turn: [0, 50], opacity: 0.7, fade: [0.2, 0.5] },
      { drawing: glow(gold), life: 1, y: 130, size: [1.5, 3.6], fade: [0.2, 0.5] },
      ...[-1, 0, 1].map((side): Mote => {
        return {
          drawing: flower,
          life: 1.1,
          x: [0, side * 80],
          y: [130, side ? 250 : 290],
          size: [0.2, 0.5],
          fade: [0.15, 0.3],
        };
      }),
    ],
  };
}

/** A lotus springs up at every step. */
export function lotusSteps(): Show {
  const { blossom, jade } = LIGHTS;
  const flower = spirit('lotus', blossom);
  return {
    sing: [
      ...[-110, 110, -55, 55].flatMap((x, i): Mote[] =>
        later(i * 0.12, [
          ripple(jade, 0.9, x),
          { drawing: flower, life: 0.75, x, y: [6, 34], size: [0.1, 0.6], fade: [0.1, 0.35] },
        ]),
      ),
      ...rising({ drawing: petal(blossom), life: 0.7, size: 1.4, turn: [0, 240] }, 8, 0.5),
    ],
  };
}

/** Dark and light turn round each other, behind their master and under his feet. */
export function taiChi(): Show {
  const { steel, ink } = LIGHTS;
  return {
    sing: [
      ...many(2, (share) => ({ ...ripple(share ? ink : steel, 2.8), at: share * 0.4, life: 0.8 })),
      { drawing: glow(steel), life: 1.2, y: 130, size: [2, 4.4], fade: [0.2, 0.3] },
      { drawing: YIN_YANG, life: 1.2, y: 130, size: [0.3, 1.2], turn: [0, -540], opacity: 0.9, fade: [0.15, 0.3] },
    ],
  };
}
