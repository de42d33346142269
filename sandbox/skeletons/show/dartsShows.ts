import { later, type Mote, many, type Show, spray } from './Mote';
import { glow, LIGHTS, type Light, ring, spark, spirit, streak, tongue, twinkle } from './shapes';

const { gold, fire, jade, rain, violet, blood } = LIGHTS;
const STEADY = [0, 0] as const;
/** Dark against the fire. */
const IRON: Light = { deep: '#14121a', main: '#343c4c', core: '#a9b4c2' };

/** Behind a hidden weapon, an animation for the colour of each quality. */
export function qualityHalo(): Show {
  const round = 3;
  const lasting = { life: round, fade: STEADY, pace: 'even' } as const;
  const halo = (light: Light) => ({
    round,
    motes: [
      ...many(
        6,
        (share): Mote => ({
          drawing: streak(light),
          ...lasting,
          size: 1.3,
          opacity: 0.3,
          turn: [share * 180, share * 180 + 30],
        }),
      ),
      { drawing: glow(light), ...lasting, size: 3, opacity: 0.75 },
      { drawing: ring(light), life: round, size: [1, 1.6], opacity: 0.6, fade: [0.3, 0.6], pace: 'even' },
      ...many(
        7,
        (share, vary): Mote => ({
          drawing: twinkle(light),
          at: share * round,
          life: 1.4,
          x: vary(-130, 130),
          y: [vary(-100, 20), 110],
          size: 0.7,
          pace: 'even',
        }),
      ),
    ] satisfies Mote[],
  });
  return { liu: halo(jade), lan: halo(rain), zi: halo(violet), cheng: halo(fire), hong: halo(blood), jin: halo(gold) };
}

/** A hidden weapon of the best quality, by the name of its emblem. */
export function floatingWeapon(emblem: string): Show {
  const weapon = { drawing: spirit(emblem, gold), size: 1.25, fade: STEADY, pace: 'even' } as const;
  return {
    enter: [
      { ...weapon, life: 0.6, size: [0.2, 1.25], turn: [-540, 0], pace: 'bursting' },
      ...spray({ drawing: spark(gold), life: 0.5 }, { count: 12, reach: 170 }),
    ],
    loop: {
      round: 2,
      motes: [
        { ...weapon, life: 2 },
        { ...weapon, life: 2, size: [1.25, 1.5], opacity: 0.5, fade: [0.2, 0.8] },
      ],
    },
  };
}

/** An anvil in the fire: "loop" waits, and "enter" strikes three times. */
export function forge(): Show {
  const round = 1.5;
  const anvil = (life: number): Mote[] => [
    { drawing: glow(fire), life, y: -20, size: 4, opacity: 0.55, fade: STEADY },
    { drawing: spirit('anvil', IRON), life, y: -50, size: 1.3, fade: STEADY },
    { drawing: spirit('shuriken', fire), life, y: 26, size: 0.5, tall: 0.6, fade: STEADY },
  ];
  const flames = many(12, (share, vary) => ({
    drawing: tongue(fire),
    at: share * round,
    life: 0.8,
    x: vary(-110, 110),
    y: [-130, -60],
    size: [1, 0.3],
    pace: 'even',
  }));
  const hammer = { drawing: spirit('flat-hammer', gold), size: 0.8, fade: STEADY };
  const strike = (reach: number): Mote[] => [
    { ...hammer, life: 0.2, x: [110, 56], y: [130, 60], turn: [0, 70], pace: 'plunging' },
    { ...hammer, at: 0.2, life: 0.2, x: [56, 110], y: [60, 130], turn: [70, 0] },
    { drawing: ring(gold), at: 0.2, life: 0.3, y: 26, size: [0.2, reach / 110] },
    ...spray({ drawing: spark(gold), at: 0.2, life: 0.4, y: 26 }, { count: 10, reach, towards: [10, 170] }),
  ];
  return {
    loop: { round, motes: [...flames, ...anvil(round), { ...hammer, life: round, x: 110, y: 130 }] },
    enter: [
      ...anvil(1.4),
      ...[130, 190, 280].flatMap((reach, index) => later(0.4 * index, strike(reach))),
      { drawing: glow(gold), at: 1, life: 0.4, y: 26, size: [1, 12], fade: [0.1, 0] },
    ],
  };
}
