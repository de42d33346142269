import type { FighterMove, MoveKey } from './animateFighter';
import { UPRIGHT } from './FighterPose';
import { holding, STANCES, type WeaponName } from './stances';

const BLINK = {
  lids: {
    attachment: [
      { time: 1.1, name: 'lids' },
      { time: 1.22, name: null },
    ],
  },
};

/** Breathing in the guard. */
export function idle(weapon: WeaponName): FighterMove {
  const { guard } = STANCES[weapon];
  const { torso, armA, foreA, armB, foreB } = guard;
  const breath = {
    y: -9.5,
    torso: torso + 2,
    head: 2,
    armA: armA - 3,
    foreA: foreA - 6,
    armB: armB + 3,
    foreB: foreB + 5,
  };
  return {
    stance: guard,
    slots: { ...holding(weapon), ...BLINK },
    isLoop: true,
    keys: [
      [0, {}],
      [0.9, breath],
      [1.8, {}],
    ],
  };
}

/** How a fighter presents the weapon to somebody who chooses a hero. */
export function present(weapon: WeaponName): FighterMove {
  const stance = { ...UPRIGHT, footAX: -8, footBX: 6, armA: 8, foreA: 20, armB: -14, foreB: 10, weapon: 20, torso: 2 };
  const sway: MoveKey[] = [
    [0, {}],
    [1, { y: -2, torso: 4, head: 3, armA: 12, foreA: 30, weapon: 34 }],
    [1.5, { y: -3, torso: 3, head: 4, armA: 14, foreA: 34, weapon: 38 }],
    [2.6, {}],
  ];
  return { stance, slots: { ...holding(weapon), ...BLINK }, isLoop: true, keys: sway };
}

export function run(weapon: WeaponName): FighterMove {
  const stride = (a: number[], b: number[], y: number) => {
    const [footAX = 0, footAY = 0, footA = 0] = a;
    const [footBX = 0, footBY = 0, footB = 0] = b;
    return { footAX, footAY, footA, footBX, footBY, footB, y };
  };
  const [reach, push, pass, swing] = [
    [28, 9, 20],
    [-34, 14, -50],
    [6, 0, 0],
    [-24, 36, -75],
  ] as const;
  return {
    stance: { ...STANCES[weapon].run, torso: -24, head: -8 },
    slots: holding(weapon),
    speed: 320,
    isLoop: true,
    keys: [
      [0, stride([...reach], [...push], -6)],
      [0.13, stride([...pass], [...swing], -12), 'even'],
      [0.26, stride([...push], [...reach], -6), 'even'],
      [0.39, stride([...swing], [...pass], -12), 'even'],
      [0.52, stride([...reach], [...push], -6), 'even'],
    ],
  };
}

export function walk(weapon: WeaponName): FighterMove {
  return {
    stance: { ...STANCES[weapon].guard, torso: -3, y: -3 },
    slots: holding(weapon),
    speed: 90,
    isLoop: true,
    keys: [
      [0, { footAX: 17, footA: 12, footBX: -20, footBY: 2, footB: -22 }],
      [0.25, { footAX: 0, footBX: -4, footBY: 12, footB: -20, y: -1 }, 'even'],
      [0.5, { footAX: -20, footAY: 2, footA: -22, footBX: 17, footB: 12 }, 'even'],
      [0.75, { footAX: -4, footAY: 12, footA: -20, footBX: 0, y: -1 }, 'even'],
      [1, { footAX: 17, footA: 12, footBX: -20, footBY: 2, footB: -22 }, 'even'],
    ],
  };
}

/** Arms up for the crowd, then the fist in the hand. */
export function win(weapon: WeaponName): FighterMove {
  const salute = { y: -2, torso: -4, armA: 52, foreA: 112, armB: 58, foreB: 118, head: -4, weapon: 84 };
  return {
    stance: { ...STANCES[weapon].guard, footAX: -8, footBX: 7 },
    slots: holding(weapon),
    keys: [
      [0, {}],
      [0.3, { y: 4, torso: 8, head: 8, armA: 150, foreA: 165, weapon: 96, armB: -20, foreB: 10 }, 'settle'],
      [0.8, { y: 0, torso: 6, head: 7, armA: 146, foreA: 160, weapon: 92, armB: -18, foreB: 12 }],
      [1.15, salute],
      [1.9, { ...salute, torso: -10, head: -10 }],
    ],
  };
}
