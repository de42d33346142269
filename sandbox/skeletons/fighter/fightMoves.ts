import type { SlotKeysJson } from '#engine/spine/SkeletonJson';
import type { FighterMove } from './animateFighter';
import { holding, STANCES, type WeaponName } from './stances';

/** A light that shows up at a time and fades within the given seconds. */
export function flash(name: string, time: number, seconds = 0.22): Record<string, SlotKeysJson> {
  return {
    [name]: {
      attachment: [
        { time, name },
        { time: time + seconds, name: null },
      ],
      alpha: [
        { time, value: 1 },
        { time: time + seconds * 0.35, value: 0.9 },
        { time: time + seconds, value: 0 },
      ],
    },
  };
}

export const LUNGE = { x: 24, y: -20, torso: -22, head: -4, footBX: 42, footAX: -22, footA: -20 };

/** From above the head down to the knee. */
export function slash(weapon: WeaponName): FighterMove {
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('slash', 0.24) },
    keys: [
      [0, {}],
      [0.17, { x: -8, y: -12, torso: 10, armA: 150, foreA: 172, weapon: 150, armB: 40, foreB: 70 }],
      [0.28, { ...LUNGE, armA: 62, foreA: 70, weapon: -38, armB: -50, foreB: -10 }, 'strike'],
      [0.44, { ...LUNGE, x: 26, armA: 46, foreA: 50, weapon: -60, armB: -56, foreB: -14 }, 'settle'],
      [0.72, {}],
    ],
  };
}

/** Straight forward with the whole body behind it; bare hands strike with the palm. */
export function thrust(weapon: WeaponName): FighterMove {
  const isBare = weapon === 'kongshou';
  const stretched = { ...LUNGE, armA: 88, foreA: 90, weapon: 0, armB: -70, foreB: -60 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash(isBare ? 'palm' : 'thrust', 0.26, isBare ? 0.34 : 0.2) },
    keys: [
      [0, {}],
      [0.2, { x: -12, y: -14, torso: 8, armA: -40, foreA: 62, weapon: 4, armB: 70, foreB: 92 }],
      [0.29, stretched, 'strike'],
      [0.48, { ...stretched, x: 27 }, 'settle'],
      [0.78, {}],
    ],
  };
}

/** Up into the air and down on the enemy. */
export function leap(weapon: WeaponName): FighterMove {
  const inAir = { footAY: 70, footBY: 62, footAX: -26, footBX: 20, footA: -50, footB: -20 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('slash', 0.62, 0.3), ...flash('dust', 0.66, 0.45) },
    keys: [
      [0, {}],
      [0.18, { y: -30, torso: -22, armA: -50, foreA: -10, weapon: 190, armB: -40, foreB: 0 }],
      [
        0.42,
        { ...inAir, x: 14, y: 62, torso: 14, head: 4, armA: 160, foreA: 178, weapon: 130, armB: 60, foreB: 80 },
        'settle',
      ],
      [0.54, { ...inAir, x: 18, y: 60, torso: 16, head: 4, armA: 166, foreA: 186, weapon: 140, armB: 64, foreB: 84 }],
      [0.66, { ...LUNGE, y: -30, x: 30, armA: 54, foreA: 60, weapon: -46, armB: -50, foreB: -20 }, 'strike'],
      [0.86, { ...LUNGE, y: -32, x: 30, armA: 46, foreA: 50, weapon: -56, armB: -54, foreB: -24 }, 'settle'],
      [1.2, {}],
    ],
  };
}

/** Gathers strength between the hands and lets it go. */
export function release(weapon: WeaponName): FighterMove {
  const gather = { y: -16, torso: 4, head: -2, armA: -8, foreA: 74, armB: 10, foreB: 84, weapon: 70 };
  const letGo = { x: 14, y: -16, torso: -14, armA: 82, foreA: 92, armB: 80, foreB: 92, weapon: 8, footBX: 26 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('aura', 0.12, 0.62), ...flash('palm', 0.7, 0.45) },
    keys: [
      [0, {}],
      [0.3, gather],
      [0.58, { ...gather, y: -20, torso: 8 }],
      [0.7, letGo, 'strike'],
      [1, { ...letGo, x: 16 }, 'settle'],
      [1.35, {}],
    ],
  };
}

export function hit(weapon: WeaponName): FighterMove {
  return {
    stance: STANCES[weapon].guard,
    slots: holding(weapon),
    keys: [
      [0, {}],
      [0.09, { x: -14, y: -12, torso: 20, head: 26, armA: 40, foreA: 70, armB: 60, foreB: 84 }, 'settle'],
      [0.2, { x: -15, y: -13, torso: 16, head: 12 }],
      [0.4, {}],
    ],
  };
}

export function dodge(weapon: WeaponName): FighterMove {
  return {
    stance: STANCES[weapon].guard,
    slots: holding(weapon),
    keys: [
      [0, {}],
      [
        0.14,
        { x: -34, y: -22, torso: 26, head: 14, armA: -30, foreA: 10, armB: 50, foreB: 70, footAX: -46, footBX: -4 },
        'settle',
      ],
      [
        0.32,
        { x: -36, y: -24, torso: 28, head: 14, armA: -34, foreA: 6, armB: 50, foreB: 70, footAX: -46, footBX: -4 },
      ],
      [0.55, {}],
    ],
  };
}

/** Is thrown through the air, lands on the back and stays there. Quick: the idle battle plays it at half the speed. */
export function death(weapon: WeaponName): FighterMove {
  const limp = { armA: 110, foreA: 130, weapon: 160, armB: 96, foreB: 120, footA: 30, footB: 40 };
  const flying = {
    ...limp,
    x: -64,
    y: 26,
    hip: 52,
    torso: 72,
    head: 88,
    footAX: -16,
    footAY: 56,
    footBX: 2,
    footBY: 76,
  };
  const lying = { ...limp, x: -104, y: -75, hip: 86, torso: 90, head: 88, armA: 92, foreA: 92, armB: 22, foreB: 36 };
  const stretched = { ...lying, weapon: 178, footAX: -38, footBX: -22, footA: 60, footB: 70 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('splash', 0, 0.4) },
    keys: [
      [0, { x: -10, y: -8, torso: 22, head: 30 }],
      [0.12, flying, 'settle'],
      [0.27, { ...stretched, x: -92, footAX: -30, footAY: 24, footBX: -16, footBY: 34 }, 'strike'],
      [0.35, { ...stretched, x: -100, y: -64, torso: 80, head: 70 }, 'settle'],
      [0.44, stretched],
      [0.8, stretched],
    ],
  };
}

/** Comes down from beyond the top of the screen. */
export function enter(weapon: WeaponName): FighterMove {
  const high = { footAY: 196, footBY: 206, footAX: -30, footBX: 6, footA: -50, footB: -30 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('dust', 0.32, 0.4) },
    keys: [
      [0, { ...high, x: -30, y: 380, torso: 10, armA: 120, foreA: 130, weapon: 120, armB: -60, foreB: -40 }],
      [
        0.32,
        {
          x: 0,
          y: -34,
          torso: -26,
          head: -10,
          armA: -30,
          foreA: 10,
          weapon: 200,
          armB: -46,
          foreB: -10,
          footAX: -24,
          footBX: 20,
        },
        'strike',
      ],
      [
        0.46,
        {
          x: 0,
          y: -30,
          torso: -22,
          head: -6,
          armA: -26,
          foreA: 14,
          weapon: 196,
          armB: -40,
          foreB: -4,
          footAX: -24,
          footBX: 20,
        },
      ],
      [0.75, {}],
    ],
  };
}

export function exit(weapon: WeaponName): FighterMove {
  const high = { footAY: 240, footBY: 230, footAX: -40, footBX: -12, footA: -60, footB: -50 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('dust', 0.18, 0.4) },
    keys: [
      [0, {}],
      [0.2, { y: -32, torso: -20, armA: -40, foreA: 0, armB: -40, foreB: 0 }],
      [
        0.6,
        { ...high, x: -24, y: 380, torso: 8, head: 6, armA: -20, foreA: 10, weapon: 200, armB: -30, foreB: 0 },
        'settle',
      ],
    ],
  };
}
