import { type Brush, n } from '../art/Brush';
import { type Point, times } from '../art/paths';

/** One touch of the brush, pointed at both ends: a leaf, a blade of grass. The angle is 0 to the right, clockwise. */
export function leaf(x: number, y: number, angle: number, length: number, width: number, bend = 0): string {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const at = (along: number, across: number) =>
    `${n(x + cos * along - sin * across)} ${n(y + sin * along + cos * across)}`;
  return `M${at(0, 0)}Q${at(length * 0.4, bend - width)} ${at(length, 0)}Q${at(length * 0.4, bend + width)} ${at(0, 0)}Z`;
}

/** Many small touches in an oval. */
export function dabs(brush: Brush, [x, y]: Point, [rx, ry]: Point, count: number, size: number): string {
  return times(count, () => {
    const [turn, far] = [brush.between(0, 6.28), Math.sqrt(brush.random())];
    const length = size * brush.between(0.7, 1.4);
    return leaf(
      x + Math.cos(turn) * rx * far,
      y + Math.sin(turn) * ry * far,
      brush.between(0, 6.28),
      length,
      length * 0.6,
    );
  });
}

/** A shape with a thin line of ink around it, as near things have. */
export function inked(path: string, color: string, ink: string, width = 1.6): string {
  return `<path d="${path}" fill="${color}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round"/>`;
}
