import { mix, QUALITY_COLORS } from '../../art/palette';
import { along, animateBones, wave } from '../animateBones';
import { Drawing, INK } from '../Drawing';
import { Rig } from '../Rig';

const STRAW = '#c9a05a';
const DARK_STRAW = '#7a5630';
const CRACK = '-52 -84!, -34 -94!, -18 -80!, 0 -96!, 18 -80!, 34 -94!, 52 -84!';

/** The hollow and the rim of a nest, on the ground at 0; an egg lies between them. */
export function drawNest(): [hollow: Drawing, rim: Drawing] {
  const hollow = new Drawing()
    .form('-88 -46, -50 -68, 0 -72, 50 -68, 88 -46, 0 -24', STRAW, 1.8)
    .wash('-70 -46, -36 -60, 36 -60, 70 -46, 0 -26', DARK_STRAW, 0.9);
  const rim = new Drawing().form('-90 -48!, -48 -36, 0 -32, 48 -36, 90 -48!, 78 -16, 40 -2, -40 -2, -78 -16', STRAW, 2);
  for (let i = 0; i < 9; i++) {
    const [x, y] = [-76 + i * 14, -28 + (i % 3) * 8];
    rim.stroke(
      `${x} ${y - (i % 2) * 6}, ${x + 20} ${y + 4}, ${x + 42} ${y - 2}`,
      2.4,
      i % 2 ? DARK_STRAW : '#f0d9a0',
      0.8,
    );
  }
  rim.stroke('-74 -40, -86 -54, -96 -58', 2.6, DARK_STRAW).stroke('72 -38, 86 -50, 97 -50', 2.6, DARK_STRAW);
  return [hollow, rim];
}

/** An egg in its nest: it breathes, rocks when it is ready, and bursts. */
export function createEgg(quality: number): Rig {
  const color = QUALITY_COLORS[quality] ?? STRAW;
  const shell = mix(color, '#fff8ea', 0.62);
  const [hollow, rim] = drawNest();
  const lower = new Drawing()
    .form(`${CRACK}, 54 -54, 36 -26, 0 -18, -36 -26, -54 -54`, shell, 2)
    .stroke('-44 -62, -24 -54, -6 -66, 14 -56, 42 -68', 6, color, 0.8);
  const upper = new Drawing()
    .form(`${CRACK}, 42 -124, 22 -152, 0 -160, -22 -152, -42 -124`, shell, 2)
    .dot(18, -122, 9, color, 0.7)
    .dot(-6, -138, 6, color, 0.7)
    .dot(-22, -110, 7, color, 0.7)
    .stroke('-18 -146, -28 -134, -34 -118', 4, '#fff', 0.7);
  const rig = new Rig().bone('egg', 'root', 0, -24).bone('cap', 'egg', 0, -90).bone('light', 'root', 0, -92);
  rig.part('hollow', 'root', hollow).part('light', 'light', new Drawing().glow(0, -92, 60, '#ffc64a'));
  rig.part('lower', 'egg', lower).part('upper', 'cap', upper).part('rim', 'root', rim);
  const still = { turn: 0, y: 0, size: 1 };
  rig.animations.daiji = animateBones({
    duration: 2.4,
    move: (share) => ({ egg: { ...still, size: 1 + wave(share) * 0.02 }, cap: still, light: { size: 0.5 } }),
  });
  rig.animations.fuhua = animateBones({
    duration: 1.2,
    move: (share) => ({
      egg: { ...still, turn: wave(share, 0, 3) * along(share, [0, 10], [0.7, 0], [1, 10]) },
      cap: { ...still, y: 4 + wave(share, 0, 2) * 4 },
      light: { size: 1.8 + wave(share) * 0.2 },
    }),
  });
  rig.animations.fuhuawancheng = animateBones({
    duration: 0.7,
    move: (share) => ({
      egg: { ...still, size: along(share, [0, 0.9], [0.3, 1.1], [1, 1]) },
      cap: {
        turn: share * 70,
        y: along(share, [0, 0], [0.6, 80], [1, 70]),
        size: along(share, [0, 1], [0.6, 1], [1, 0]),
      },
      light: { size: 1.6 + share * 2.4 },
    }),
  });
  return rig;
}

/** Knocks twice on the top of an egg that stands on its origin. */
export function createHammer(): Rig {
  const hammer = new Drawing()
    .form('8 -190!, 124 -188!, 124 -176!, 8 -174!', '#8a5a34', 1.8)
    .form('-24 -214!, 24 -214!, 26 -152!, -26 -152!', '#d4a845', 2)
    .stroke('-24 -202, 0 -201, 24 -202', 2.4, INK, 0.6)
    .stroke('-24 -164, 0 -163, 24 -164', 2.4, INK, 0.6);
  const rig = new Rig().bone('grip', 'root', 120, -182).part('hammer', 'grip', hammer);
  rig.animations.enter = animateBones({
    duration: 0.8,
    move: (share) => ({ grip: { turn: along(share, [0, -20], [0.25, -45], [0.4, 0], [0.75, -60], [0.9, 4], [1, 0]) } }),
  });
  return rig;
}
