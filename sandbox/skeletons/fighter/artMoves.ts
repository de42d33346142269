import type { FighterMove, MoveKey } from './animateFighter';
import { flash, LUNGE } from './fightMoves';
import { holding, STANCES, type WeaponName } from './stances';

/** Four quick thrusts, high and low. */
export function flurry(weapon: WeaponName): FighterMove {
  const drawn = { ...LUNGE, x: 8, torso: -6, armA: -10, foreA: 70, weapon: 6, armB: -40, foreB: -10 };
  const thrusts = [12, -14, 4, 0].flatMap((aim, i): MoveKey[] => [
    [0.3 + i * 0.15, { ...LUNGE, armA: 88 + aim, foreA: 90 + aim, weapon: aim, armB: -70, foreB: -60 }, 'strike'],
    [0.38 + i * 0.15, i < 3 ? drawn : { ...LUNGE, x: 28, armA: 88, foreA: 90, weapon: 0, armB: -70, foreB: -60 }],
  ]);
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('thrust', 0.72) },
    keys: [
      [0, {}],
      [0.2, { x: -12, y: -14, torso: 8, armA: -40, foreA: 62, weapon: 4, armB: 70, foreB: 92 }],
      ...thrusts,
      [1.15, {}],
    ],
  };
}

/** Low to the ground from far behind, and then up from below. */
export function sweep(weapon: WeaponName): FighterMove {
  const back = { x: -16, y: -28, torso: 14, armA: -84, foreA: -70, weapon: 176, armB: 80, foreB: 96, footAX: -34 };
  const through = { ...LUNGE, y: -32, armA: 84, foreA: 92, weapon: -8, armB: -76, foreB: -64 };
  const up = { ...LUNGE, y: -8, torso: 6, armA: 138, foreA: 150, weapon: 64, armB: -60, foreB: -30 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('dust', 0.42, 0.45) },
    keys: [
      [0, {}],
      [0.22, back, 'settle'],
      [0.32, { ...back, x: -19 }],
      [0.43, through, 'strike'],
      [0.54, { ...through, armA: 40, foreA: 44, weapon: -40 }, 'settle'],
      [0.67, up, 'strike'],
      [0.86, { ...up, weapon: 76 }, 'settle'],
      [1.15, {}],
    ],
  };
}

/** Rises lightly on one foot, points to the sky, and sends the swords. */
export function dance(weapon: WeaponName): FighterMove {
  const aloft = { y: 64, footAX: -14, footAY: 66, footA: -60, footBX: 10, footBY: 104, footB: -50 };
  const pointing = { ...aloft, torso: 6, head: 8, armA: 168, foreA: 176, weapon: 90, armB: -64, foreB: -84 };
  const sending = { ...aloft, x: 12, torso: -20, armA: 78, foreA: 80, weapon: -14, armB: -90, foreB: -100 };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('dust', 0.16, 0.4) },
    keys: [
      [0, {}],
      [0.16, { y: -26, torso: -16, armA: -20, foreA: 30, armB: -30, foreB: 10 }],
      [0.5, pointing, 'settle'],
      [0.8, { ...pointing, y: 70, torso: 10 }],
      [0.92, sending, 'strike'],
      [1.6, { ...sending, y: 58 }],
      [1.85, { y: -22, torso: -14 }, 'strike'],
      [2.1, {}],
    ],
  };
}

/** Breathes in with the hands before the chest. */
export function gather(weapon: WeaponName): FighterMove {
  const still = {
    y: -3,
    torso: 2,
    head: -6,
    armA: 16,
    foreA: 128,
    armB: 22,
    foreB: 140,
    weapon: 90,
    footAX: -6,
    footBX: 5,
  };
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('aura', 0.15, 0.5) },
    keys: [
      [0, {}],
      [0.22, still, 'settle'],
      [0.55, { ...still, y: 0, head: 4 }],
      [0.8, {}],
    ],
  };
}
