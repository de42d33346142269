import type { Brush } from '../art/Brush';
import { fill, line } from '../art/Picture';
import { mix } from '../art/palette';
import { oval, type Point, times } from '../art/paths';
import { commonLeaf, dabs, leaf } from './strokes';

/** From the darkest to the lightest. */
export type Tones = readonly [string, string, string];

const UP = -Math.PI / 2;

export function bamboo(brush: Brush, tall: number, [dark, middle, light]: Tones): string {
  const lean = brush.between(-0.14, 0.14) * tall;
  const at = (share: number): Point => [lean * share * share, -tall * share];
  const joints = Math.round(tall / 58);
  const stalk = times(joints, (i) => {
    const width = (tall / 50) * (1 - (i / joints) * 0.7);
    const [from, to] = [at(i / joints + 0.004), at((i + 1) / joints - 0.004)];
    return brush.stroke([from, at((i + 0.5) / joints), to], width, [1.15, 0.85, 1.15]);
  });
  const spray = () => {
    const [x, y] = at(brush.between(0.42, 1));
    const side = brush.pick([-1, 1]);
    const [tipX, tipY] = [x + side * brush.between(8, 54), y - brush.between(4, 26)];
    const twig = leaf(x, y, Math.atan2(tipY - y, tipX - x), Math.hypot(tipX - x, tipY - y), 1.2);
    const down = Math.PI / 2 - side * 0.8;
    return (
      twig +
      times(4, (i) => commonLeaf(tipX, tipY, down + (i - 1.5) * brush.between(0.4, 0.62), brush.between(34, 58), 6.5))
    );
  };
  return (
    fill(times(4, spray), light, 0.9) +
    fill(stalk, middle) +
    fill(times(4, spray), middle) +
    fill(times(4, spray), dark)
  );
}

/** A trunk that forks again and again; tells where its twigs end. */
function branches(brush: Brush, tall: number, depth: number): { wood: string; tips: Point[] } {
  const tips: Point[] = [];
  const grow = ([x, y]: Point, angle: number, length: number, width: number, left: number): string => {
    const end: Point = [x + Math.cos(angle) * length, y + Math.sin(angle) * length];
    const knee: Point = [(x + end[0]) / 2 + brush.between(-0.14, 0.14) * length, (y + end[1]) / 2];
    const limb = brush.stroke([[x, y], knee, end], width, [1.1, 0.8, 0.66]);
    if (left <= 1) tips.push(end);
    if (left === 0) return limb;
    const fork = (side: number) => {
      const turn = angle + side * brush.between(0.3, 0.8);
      return grow(end, turn, length * brush.between(0.6, 0.84), width * 0.6, left - 1);
    };
    return limb + fork(-1) + fork(1);
  };
  return { wood: grow([0, 6], UP + brush.between(-0.16, 0.16), tall * 0.38, tall * 0.075, depth), tips };
}

export function bareTree(brush: Brush, tall: number, bark: string): string {
  return fill(branches(brush, tall, 5).wood, bark);
}

/** A tree in leaf or blossom; a `density` of 1 is a full crown. From afar larger `touches` do, and are drawn faster. */
export function tree(brush: Brush, tall: number, bark: string, tones: Tones, density = 1, touches = 1.3): string {
  const { wood, tips } = branches(brush, tall, 4);
  const crown = (tone: number) => {
    const size: Point = [tall * (0.14 - tone * 0.015), tall * (0.075 - tone * 0.012)];
    const count = Math.ceil((22 * density) / touches ** 2);
    const leaves = tips.map(([x, y]) =>
      dabs(brush, [x - tone * 3, y - tone * 7 + 6], size, count, (6 + 7 * density) * touches),
    );
    return fill(leaves.join(''), tones[tone], 0.92);
  };
  return crown(0) + fill(wood, bark) + crown(1) + crown(2);
}

export function willow(brush: Brush, tall: number, bark: string, tones: Tones): string {
  const { wood, tips } = branches(brush, tall, 3);
  const hanging = (color: string) => {
    const twigs = tips.map(([x, y]) =>
      times(3, () => {
        const [out, drop] = [brush.between(-44, 44), -y * brush.between(0.45, 0.85)];
        return times(16, (i) => {
          const share = i / 15;
          const at: Point = [
            x + out * Math.sqrt(share) - share * share * 22,
            y - 16 * Math.sin(Math.min(1, share * 4) * Math.PI) + drop * share * share,
          ];
          return commonLeaf(...at, Math.PI / 2 + brush.between(-0.3, 0.4), brush.between(14, 24), 2.6);
        });
      }),
    );
    return fill(twigs.join(''), color, 0.85);
  };
  return hanging(tones[0]) + fill(wood, bark) + hanging(tones[1]) + hanging(tones[2]);
}

/** Flat cushions of needles on a crooked trunk; `top` is the light or the snow that lies on them. */
export function pine(brush: Brush, tall: number, bark: string, needles: string, top: string): string {
  const sway = brush.between(-0.16, 0.16) * tall;
  const at = (share: number): Point => [Math.sin(share * 4.2) * sway * 0.6 + sway * share, -tall * share];
  const trunk = brush.stroke([[0, 6], ...[0.2, 0.4, 0.6, 0.8, 1].map(at)], tall * 0.07, [1.2, 0.8, 0.6, 0.25]);
  const cushions = times(7, (i) => {
    const [x, y] = at(0.42 + i * 0.097);
    const wide = tall * (0.23 - i * 0.016);
    const out = i === 6 ? x : x + (i % 2 ? 1 : -1) * wide * brush.between(0.5, 1);
    const bough = brush.stroke(
      [
        [x, y + 14],
        [(x + out) / 2, y + 2],
        [out, y + 4],
      ],
      tall * 0.02,
      [1, 0.7, 0.4],
    );
    const tufts = (lift: number, share: number) =>
      times(9, (k) => {
        const side = (k - 4) / 4;
        const [tuftX, tuftY] = [out + side * wide * 0.8 * share, y - lift - (1 - side * side) * wide * 0.14];
        return oval(tuftX, tuftY + brush.between(-2, 2), wide * 0.26 * share, wide * 0.12 * share);
      });
    const fringe = times(26, () =>
      commonLeaf(
        out + brush.between(-1, 1) * wide * 0.92,
        y - 4,
        Math.PI / 2 + brush.between(-1.1, 1.1),
        wide * 0.24,
        1.8,
      ),
    );
    return fill(bough, bark) + fill(fringe, needles) + fill(tufts(0, 1), needles) + fill(tufts(wide * 0.1, 0.84), top);
  });
  return fill(trunk, bark) + cushions;
}

export function grass(brush: Brush, tall: number, color: string, blades = 7): string {
  const blade = (i: number) => {
    const side = (i / (blades - 1)) * 2 - 1;
    return leaf(
      side * tall * 0.16,
      0,
      UP + side * 0.6 + brush.between(-0.1, 0.3),
      tall * brush.between(0.55, 1),
      1.2 + tall * 0.03,
      -side * tall * 0.16,
    );
  };
  return fill(times(blades, blade), color);
}

export function reeds(brush: Brush, tall: number, color: string, plume: string): string {
  return (
    times(5, () => {
      const [x, y] = [brush.between(-0.15, 0.35) * tall, -tall * brush.between(0.65, 1)];
      const head = times(6, (i) => leaf(x, y + i * 3, -0.9 + i * 0.22, tall * 0.2, 2.6, -4));
      return (
        line(`M0 0Q${Math.round(x * 0.2)} ${Math.round(y * 0.7)} ${Math.round(x)} ${Math.round(y)}`, color, 2) +
        fill(head, plume, 0.9)
      );
    }) + grass(brush, tall * 0.7, color)
  );
}

export function bush(brush: Brush, wide: number, tones: Tones): string {
  const heap = (color: string, tone: number) =>
    fill(
      dabs(
        brush,
        [-tone * 3, -wide * (0.22 + tone * 0.1)],
        [wide * (1 - tone * 0.2), wide * (0.34 - tone * 0.05)],
        Math.round(wide * (1.2 - tone * 0.35)),
        18,
      ),
      color,
    );
  return tones.map(heap).join('');
}

/** The same colours as they look through this much mist. */
export function veiled(tones: Tones, mist: string, share: number): Tones {
  return [mix(tones[0], mist, share), mix(tones[1], mist, share), mix(tones[2], mist, share)];
}
