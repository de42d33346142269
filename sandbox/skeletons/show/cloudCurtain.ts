import { along, animateBones, type BoneMove } from '../animateBones';
import { Drawing, type Spot } from '../Drawing';
import { Rig } from '../Rig';

const ROWS = 9;
const COLORS = ['#fbf6e9', '#f1e9d4', '#e6e6d8'];
const LINE = '#b59a66';
/** x, y and radius of the puffs of a cloud, from the back to the front. */
const PUFFS = [
  [-82, 4, 38],
  [82, 10, 34],
  [-44, -16, 48],
  [38, -12, 44],
  [-4, 20, 42],
] as const;

/** A cloud as embroiderers make it: round puffs, each with a curl. */
function drawCloud(color: string): Drawing {
  const cloud = new Drawing().blot('-120 34!, -60 8, 80 12, 116 44!, 60 66, -70 62', color);
  for (const [x, y, radius] of PUFFS) {
    const curl = Array.from({ length: 14 }, (_, i): Spot => {
      const far = radius * (1 - i / 15);
      return [x + Math.cos(2.6 + i * 0.66) * far, y + Math.sin(2.6 + i * 0.66) * far];
    });
    cloud
      .dot(x, y - 2, radius + 2, '#cdbf9f', 0.35)
      .dot(x, y, radius, color)
      .stroke(curl, 2.4, LINE, 0.75);
  }
  return cloud;
}

/** Clouds that hide the screen as they are drawn, and part to both sides in "yun2". */
export function createCloudCurtain(): Rig {
  const rig = new Rig().bone('sheet', 'root', 0, 0, 100);
  rig.part('sheet', 'sheet', new Drawing().blot('-9 -9!, 9 -9!, 9 9!, -9 9!', '#e9dfc8'));
  const drawings = COLORS.map(drawCloud);
  const clouds = Array.from({ length: ROWS * 2 }, (_, i) => {
    const [row, side] = [Math.floor(i / 2), i % 2 ? 1 : -1];
    const name = `cloud${i}`;
    const [x, y] = [side * (170 + (row % 2) * 70), row * 170 - 720 + side * 36];
    rig.bone(name, 'root', x, y, 2.3).stamp(name, name, drawings[i % drawings.length]);
    return { name, side, delay: Math.abs(row - 4) * 0.05 };
  });
  const fading = (from: number, to: number) => ({
    alpha: [
      { time: from, value: 1 },
      { time: to, value: 0 },
    ],
  });
  rig.animations.yun2 = animateBones({
    duration: 1,
    slots: { sheet: fading(0, 0.3), ...Object.fromEntries(clouds.map(({ name }) => [name, fading(0.6, 1)])) },
    move: (share) => {
      const moves = clouds.map(({ name, side, delay }): [string, BoneMove] => {
        return [name, { x: side * along(share, [delay, 0], [0.8 + delay, 640], [1.01, 640]) }];
      });
      return Object.fromEntries(moves);
    },
  });
  return rig;
}
