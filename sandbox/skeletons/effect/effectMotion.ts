import type { AnimationJson, SlotKeysJson } from '#engine/spine/SkeletonJson';
import { clamp } from '#framework/core/numbers';
import { along, animateBones, type BoneMove, wave } from '../animateBones';
import { simplifyKeys } from '../simplifyKeys';
import type { EffectPart } from './EffectPart';

/** Cover: half way it hides everything, at its end it has gone. Whirl: stays, and turns fast. */
export type EffectPhase = 'appear' | 'stay' | 'whirl' | 'vanish' | 'burst' | 'cover';

const SECONDS: Record<EffectPhase, number> = { appear: 0.6, stay: 2, whirl: 0.8, vanish: 0.4, burst: 0.9, cover: 2 };
const STEPS = 12;

/** Size and opacity of a part at a share of each phase. */
const COURSE: Record<EffectPhase, (share: number) => { size: number; alpha: number }> = {
  appear: (share) => ({
    size: along(share, [0, 0.2], [0.7, 1.12], [1, 1]),
    alpha: along(share, [0, 0], [0.5, 1], [1, 1]),
  }),
  stay: () => ({ size: 1, alpha: 1 }),
  whirl: () => ({ size: 1, alpha: 1 }),
  vanish: (share) => ({ size: 1 + share * 0.15, alpha: 1 - share }),
  burst: (share) => ({
    size: along(share, [0, 0.15], [0.35, 1.05], [1, 1.3]),
    alpha: along(share, [0, 0], [0.15, 1], [0.5, 0.9], [1, 0]),
  }),
  cover: (share) => ({
    size: along(share, [0, 0.1], [0.35, 1], [0.6, 1], [1, 1.2]),
    alpha: along(share, [0, 0], [0.15, 1], [0.6, 1], [1, 0]),
  }),
};

/** One phase of an effect. Its lights take the given colour. */
export function effectMotion(parts: readonly EffectPart[], phase: EffectPhase, color?: string): AnimationJson {
  const course = COURSE[phase];
  const isRound = phase === 'stay' || phase === 'whirl';
  const slots: Record<string, SlotKeysJson> = {};
  parts.forEach((part, i) => {
    const alphas = Array.from({ length: STEPS + 1 }, (_, step) => {
      const share = step / STEPS;
      const journey = part.travel ? Math.sin(Math.PI * journeyOf(part, share)) ** 0.6 : 1;
      return course(lateShare(part, share, isRound)).alpha * journey;
    });
    const alpha = simplifyKeys(alphas, STEPS / SECONDS[phase], 0.03);
    slots[`part${i}`] = part.isLight && color ? { alpha, rgb: [{ color }] } : { alpha };
  });
  return animateBones({
    duration: SECONDS[phase],
    slots,
    move: (share) => {
      const bones: Record<string, BoneMove> = {};
      parts.forEach((part, i) => {
        bones[`part${i}`] = moveOf(part, share, course(lateShare(part, share, isRound)).size);
      });
      return bones;
    },
  });
}

function moveOf(part: EffectPart, share: number, size: number): BoneMove {
  const { spin, pulse = 0, hover, travel, delay = 0 } = part;
  const move: BoneMove = {};
  if (spin) move.turn = spin * 360 * share;
  move.size = size * (1 + pulse * wave(share, delay));
  if (hover) move.y = hover * wave(share, delay);
  if (travel) {
    const way = journeyOf(part, share) - 0.5;
    move.x = travel[0] * way;
    move.y = travel[1] * way;
  }
  return move;
}

/** Parts that travel begin a new journey somewhere within the round. */
function journeyOf({ delay = 0 }: EffectPart, share: number): number {
  const at = share + delay;
  return at > 1 ? at - 1 : at;
}

/** Later parts appear later and still are there at the end. */
function lateShare({ delay = 0 }: EffectPart, share: number, isRound: boolean): number {
  return isRound ? share : clamp((share - delay * 0.3) / (1 - delay * 0.3), 0, 1);
}
