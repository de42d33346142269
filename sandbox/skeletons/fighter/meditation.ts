import type { Rig } from '../Rig';
import { animateFighter, type FighterMove } from './animateFighter';
import { UPRIGHT } from './FighterPose';
import { createFighter } from './fighter';
import type { FighterLook } from './fighterLook';

const SEATED = {
  ...UPRIGHT,
  y: -56,
  footAX: -12,
  footA: -70,
  footBX: -16,
  footB: -70,
  footBY: 4,
  head: -6,
  armA: 14,
  foreA: 128,
  armB: 8,
  foreB: 136,
};
const EYES_SHUT = { lids: { attachment: [{ name: 'lids' }] } };

const breathing: FighterMove = {
  stance: SEATED,
  slots: EYES_SHUT,
  isLoop: true,
  keys: [
    [0, {}],
    [1.4, { y: -54, torso: 2, head: -3, foreA: 132, foreB: 140 }],
    [2.8, {}],
  ],
};

const breakingThrough: FighterMove = {
  stance: SEATED,
  slots: EYES_SHUT,
  keys: [
    [0, {}],
    [0.35, { torso: -10, head: -14 }],
    [
      0.7,
      { y: -24, footAY: 30, footBY: 34, torso: 8, head: 14, armA: -70, foreA: -60, armB: 100, foreB: 130 },
      'settle',
    ],
    [1.1, { y: -20, footAY: 34, footBY: 38, torso: 6, head: 12, armA: -76, foreA: -66, armB: 106, foreB: 136 }],
    [1.5, {}],
  ],
};

/** A fighter who sits with folded hands. "idle2" lifts them off the ground. */
export function createMeditator(look: FighterLook): Rig {
  const rig = createFighter(look, 'kongshou');
  rig.animations['idle'] = animateFighter(rig, breathing);
  rig.animations['idle2'] = animateFighter(rig, breakingThrough);
  return rig;
}
