import { many, type Show, spray } from './Mote';
import { glow, LIGHTS, ring, twinkle } from './shapes';

const { gold } = LIGHTS;

/** Below and above a filled slot of the lineup: a card lands with a shock wave, and then glimmers. */
export function slotGlow(): Show {
  const halo = { drawing: glow(gold), size: 2.2, opacity: 0.55 };
  const sparks = many(4, (share, vary) => {
    const x = vary(-48, 48);
    return { drawing: twinkle(gold), at: share * 3, life: 1.6, x, y: [-24, 56], size: 0.4, fade: [0.3, 0.5] };
  });
  return {
    enter_down: [
      { ...halo, life: 0.6, size: [4.5, halo.size], fade: [0.1, 0] },
      { drawing: ring(gold), life: 0.6, size: [0.5, 1.2], fade: [0, 0.7] },
    ],
    enter1_up: [
      { drawing: glow(gold), life: 0.35, size: [2.4, 1.4], fade: [0, 0.9] },
      ...spray({ drawing: twinkle(gold), life: 0.7, size: [0.9, 0.4] }, { count: 12, reach: 130 }),
    ],
    loop_down: { round: 3, motes: [{ ...halo, life: 3, fade: [0, 0] }] },
    loop_up: { round: 3, motes: sparks },
  };
}
