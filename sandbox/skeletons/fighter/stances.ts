import type { SlotKeysJson } from '#engine/spine/SkeletonJson';
import { type FighterPose, UPRIGHT } from './FighterPose';

const GUARD: FighterPose = { ...UPRIGHT, y: -7, torso: -6, footAX: -15, footBX: 13 };

export type WeaponName = 'kongshou' | 'dao' | 'jian' | 'changbing';

/** How a fighter holds each weapon while nothing happens, and while running. */
export const STANCES: Record<WeaponName, { guard: FighterPose; run: FighterPose }> = {
  kongshou: {
    guard: { ...GUARD, armA: 26, foreA: 112, armB: 58, foreB: 104 },
    run: { ...GUARD, armA: -60, foreA: -30, armB: -46, foreB: -18 },
  },
  dao: {
    guard: { ...GUARD, armA: -34, foreA: -8, weapon: 196, armB: 44, foreB: 96 },
    run: { ...GUARD, armA: -58, foreA: -34, weapon: 186, armB: -40, foreB: 10 },
  },
  jian: {
    guard: { ...GUARD, armA: 22, foreA: 62, weapon: 28, armB: -24, foreB: 34 },
    run: { ...GUARD, armA: -62, foreA: -40, weapon: 178, armB: -40, foreB: 10 },
  },
  changbing: {
    guard: { ...GUARD, armA: 8, foreA: 62, weapon: 58, armB: 50, foreB: 96 },
    run: { ...GUARD, armA: -40, foreA: 0, weapon: 14, armB: 30, foreB: 66 },
  },
};

/** Keys that put the weapon into the hand. */
export function holding(weapon: WeaponName): Record<string, SlotKeysJson> {
  return weapon === 'kongshou' ? {} : { [`w_${weapon}`]: { attachment: [{ name: `w_${weapon}` }] } };
}
