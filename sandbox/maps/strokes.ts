import { type Brush, n } from '../art/Brush';
import { type Point, times } from '../art/paths';

/** Angles are rounded to thirds of a unit. */
const TURNS = 3;
/** Only even lengths: so twice as many leaves are written alike, and pack well. */
const even = (length: number) => 2 * Math.round(length / 2);

/** One touch of the brush, pointed at both ends: a leaf, a blade of grass. The angle is 0 to the right, clockwise. */
export function leaf(x: number, y: number, angle: number, length: number, width: number, bend = 0): string {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  // Drawn from where the brush is: a wood has thousands of leaves, and small numbers make small files.
  const by = (along: number, across: number) => `${n(cos * along - sin * across)} ${n(sin * along + cos * across)}`;
  const [there, back] = [length * 0.4, length * -0.6];
  return `M${n(x)} ${n(y)}q${by(there, bend - width)} ${by(length, 0)}q${by(back, bend + width)} ${by(-length, 0)}Z`;
}

/** One leaf of a crowd. Leaves of one direction and length are written alike, so packing leaves little of them. */
export function commonLeaf(x: number, y: number, angle: number, length: number, width: number): string {
  return leaf(Math.round(x), Math.round(y), Math.round(angle * TURNS) / TURNS, even(length), width);
}

const LEAVES = /(?<= d=")(?:M\S+ \S+q[^MZ]+Z){2,}(?=")/g;
const LEAF = /M(\S+) (\S+)(q[^M]+)/g;

/** The same drawing in a smaller file: crowds of leaves go from left to right, and each tells its way from the last. */
export function packLeaves(svg: string): string {
  return svg.replace(LEAVES, (path) => {
    let [lastX, lastY] = [0, 0];
    const leaves = [...path.matchAll(LEAF)].map(([, x, y, shape]) => ({ x: Number(x), y: Number(y), shape }));
    const steps = leaves
      .sort((a, b) => a.x - b.x)
      .map(({ x, y, shape }) => {
        const step = `m${n(x - lastX)} ${n(y - lastY)}${shape}`;
        [lastX, lastY] = [x, y];
        return step;
      });
    return steps.join('');
  });
}

/** Many small touches in an oval. */
export function dabs(brush: Brush, [x, y]: Point, [rx, ry]: Point, count: number, size: number): string {
  return times(count, () => {
    const [turn, far] = [brush.between(0, 6.28), Math.sqrt(brush.random())];
    const length = even(size * brush.between(0.7, 1.4));
    const [left, top] = [x + Math.cos(turn) * rx * far, y + Math.sin(turn) * ry * far];
    return commonLeaf(left, top, brush.between(0, 6.28), length, length * 0.6);
  });
}

/** A shape with a thin line of ink around it, as near things have. */
export function inked(path: string, color: string, ink: string, width = 1.6): string {
  return `<path d="${path}" fill="${color}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round"/>`;
}
