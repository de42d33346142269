import type { FighterMove, MoveKey } from './animateFighter';
import type { FighterPose } from './FighterPose';
import { flash } from './fightMoves';
import { holding, STANCES, type WeaponName } from './stances';

/** The game moves the figure; these moves only show how it gets there. */
export function dash(weapon: WeaponName): FighterMove {
  const low = { y: -22, torso: -44, head: -18, footAX: -52, footAY: 20, footA: -70, footBX: 22, footBY: 8 };
  return {
    stance: STANCES[weapon].run,
    slots: holding(weapon),
    speed: 700,
    keys: [
      [0, {}],
      [0.07, low, 'settle'],
      [0.3, low],
    ],
  };
}

/** Curled up and turned by as many degrees, with the hips at a height. */
function tucked(turn: number, y: number): Partial<FighterPose> {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const [footX, footY] = [sin * 44, 78 + y - cos * 44];
  const limbs = { armA: turn + 30, foreA: turn + 90, armB: turn + 40, foreB: turn + 100, weapon: turn + 170 };
  const feet = { footAX: footX, footAY: footY, footA: turn, footBX: footX + 4, footBY: footY, footB: turn };
  return { y, hip: turn, torso: turn - 24, head: turn - 30, ...limbs, ...feet };
}

function somersault(weapon: WeaponName, height: number, seconds: number): FighterMove {
  const { guard } = STANCES[weapon];
  const round = [60, 120, 180, 240, 300].map((turn): MoveKey => {
    return [seconds * (0.1 + (turn / 360) * 0.7), tucked(turn, Math.sin((turn * Math.PI) / 360) * height), 'even'];
  });
  // The same posture as at the start, a whole turn further.
  const turned = ['hip', 'torso', 'head', 'armA', 'foreA', 'armB', 'foreB', 'weapon', 'footA', 'footB'] as const;
  const landed = Object.fromEntries(turned.map((part) => [part, guard[part] + 360]));
  return {
    stance: guard,
    slots: { ...holding(weapon), ...flash('dust', seconds * 0.8, seconds * 0.2) },
    keys: [[0, {}], ...round, [seconds * 0.82, { ...landed, y: -26 }, 'even'], [seconds, landed]],
  };
}

export const flip = (weapon: WeaponName): FighterMove => somersault(weapon, 60, 0.45);
export const roll = (weapon: WeaponName): FighterMove => somersault(weapon, 16, 0.55);

function sailing(y: number) {
  const feet = { footAX: -44, footAY: y + 16, footA: -70, footBX: 6, footBY: y + 40, footB: -40 };
  return { y, torso: -22, head: -4, armA: -86, foreA: -96, weapon: 186, armB: 70, foreB: 84, ...feet };
}

/** Pushes off and sails away. */
export function soar(weapon: WeaponName): FighterMove {
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('dust', 0.1, 0.3) },
    speed: 420,
    keys: [
      [0, { y: -30, torso: -22, armA: -40, foreA: -10 }],
      [0.3, sailing(120)],
      [1.1, sailing(220)],
    ],
  };
}

/** Sails in on the air and touches down. */
export function glide(weapon: WeaponName): FighterMove {
  return {
    stance: STANCES[weapon].guard,
    slots: { ...holding(weapon), ...flash('dust', 0.95, 0.25) },
    speed: 420,
    keys: [
      [0, sailing(110)],
      [0.4, sailing(150)],
      [0.8, sailing(60)],
      [0.95, { y: -30, torso: -22, armA: -40, foreA: -10, weapon: 190, footAX: -26, footBX: 22 }, 'even'],
      [1.2, {}],
    ],
  };
}
