import { mix, QUALITY_COLORS } from '../art/palette';
import { along, animateBones } from './animateBones';
import { Drawing, INK } from './Drawing';
import { Rig } from './Rig';

interface Material {
  body: string;
  fittings: string;
}

/** Wood, bronze, silver, gold and jade: the chests by their quality, from 1 on. */
const MATERIALS: readonly Material[] = [
  { body: '#a4703f', fittings: '#5f5a55' },
  { body: '#6f8a6c', fittings: '#c98a4a' },
  { body: '#8fa3b8', fittings: '#eef3f8' },
  { body: '#b23a2e', fittings: '#f0c04a' },
  { body: '#4fa58c', fittings: '#f3dd90' },
];

export interface ChestParts {
  inside: Drawing;
  body: Drawing;
  lid: Drawing;
}

/** A chest that stands on the ground at 0, about 100 wide; its lid is closed. */
export function drawChest(quality: number): ChestParts {
  const { body, fittings } = MATERIALS[Math.max(0, Math.min(MATERIALS.length, quality) - 1)] as Material;
  const shade = mix(body, INK, 0.45);
  const inside = new Drawing()
    .form('-46 -42!, -42 -54!, 42 -54!, 46 -42!, 40 -34!, -40 -34!', mix(body, INK, 0.75), 2)
    .wash('-34 -40!, -30 -50!, 30 -50!, 34 -40!', '#ffd76a', 0.9);
  const trunk = new Drawing()
    .form('-46 -44!, 46 -44!, 43 -1!, -43 -1!', body, 2.4)
    .wash('-50 -18, 50 -18, 50 4, -50 4', shade, 0.55)
    .stroke('-30 -31, 0 -30, 30 -31', 1.6, shade, 0.7)
    .stroke('-32 -16, 0 -15, 32 -16', 1.6, shade, 0.7)
    .form('-46 -44!, -34 -44!, -32 -1!, -43 -1!', fittings, 1.6)
    .form('46 -44!, 34 -44!, 32 -1!, 43 -1!', fittings, 1.6)
    .form('-42 -8!, 42 -8!, 42 0!, -42 0!', fittings, 1.6);
  const lid = new Drawing()
    .form('-49 -42!, -47 -62, -36 -76, 0 -80, 36 -76, 47 -62, 49 -42!', body, 2.4)
    .wash('-40 -68, 0 -78, 40 -68, 0 -72', '#fff8ea', 0.5)
    .wash('-52 -52, 52 -52, 52 -40, -52 -40', shade, 0.45)
    .form('-49 -42!, -47 -62, -37 -75!, -27 -77!, -34 -60, -36 -42!', fittings, 1.6)
    .form('49 -42!, 47 -62, 37 -75!, 27 -77!, 34 -60, 36 -42!', fittings, 1.6)
    .form('-49 -48!, 49 -48!, 49 -41!, -49 -41!', fittings, 1.6)
    .form('-11 -54!, 11 -54!, 11 -36, 0 -28, -11 -36', fittings, 2)
    .dot(0, -43, 3.4, INK)
    .stroke('0 -43, 0 -38, 0 -34', 3, INK);
  return { inside, body: trunk, lid };
}

const still = { turn: 0, y: 0, size: 1 };

/** "xiangzi1_enter" to "xiangzi5_exit": a chest of each quality drops in; a blow bursts it open. */
export function createChest(): Rig {
  const rig = new Rig().bone('chest', 'root', 0, 0).bone('cap', 'chest', 0, -60).bone('light', 'chest', 0, -48);
  for (const slot of ['inside', 'trunk'] as const) rig.slot(slot, 'chest');
  rig.slot('light', 'light').slot('cap', 'cap');
  for (const [index] of MATERIALS.entries()) {
    const quality = index + 1;
    const { inside, body, lid } = drawChest(quality);
    const color = mix(QUALITY_COLORS[quality] as string, '#ffe08a', 0.45);
    rig.picture('inside', `inside${quality}`, inside).picture('trunk', `trunk${quality}`, body);
    rig.picture('cap', `cap${quality}`, lid);
    rig.picture('light', `light${quality}`, new Drawing().glow(0, -48, 60, color).glow(0, -48, 24, '#fff6d8'));
    const shown = Object.fromEntries(
      ['inside', 'trunk', 'cap'].map((slot) => [slot, { attachment: [{ time: 0, name: `${slot}${quality}` }] }]),
    );
    rig.animations[`xiangzi${quality}_enter`] = animateBones({
      duration: 0.5,
      slots: { ...shown, light: { attachment: [{ time: 0, name: null }] } },
      move: (share) => ({
        chest: {
          turn: along(share, [0, -14], [0.5, 0], [1, 0]),
          y: along(share, [0, 190], [0.5, 0], [0.7, 22], [0.88, 0], [1, 0]),
          size: along(share, [0, 0.5], [0.3, 1], [1, 1]),
        },
        cap: { ...still, y: along(share, [0, 0], [0.5, 0], [0.6, 9], [0.74, 0], [1, 0]) },
      }),
    });
    rig.animations[`xiangzi${quality}_exit`] = animateBones({
      duration: 0.8,
      slots: { ...shown, light: { attachment: [{ time: 0, name: `light${quality}` }] } },
      move: (share) => ({
        chest: {
          turn: share < 0.2 ? Math.sin(share * 90) * 7 : 0,
          y: along(share, [0, 0], [0.2, 0], [0.3, 16], [0.45, 0], [1, 0]),
          size: along(share, [0, 1], [0.18, 0.92], [0.3, 1.08], [0.5, 1], [1, 1]),
        },
        cap: {
          turn: along(share, [0, 0], [0.2, 0], [1, 260]),
          y: along(share, [0, 0], [0.2, 0], [0.6, 230], [1, 170]),
          size: along(share, [0, 1], [0.6, 1], [1, 0]),
        },
        light: { size: along(share, [0, 0], [0.2, 0.2], [0.4, 3.2], [1, 1.6]) },
      }),
    });
  }
  return rig;
}
