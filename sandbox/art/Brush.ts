type Point = readonly [number, number];

/**
 * The one hand that draws everything: a brush whose lines swell and waver a little. The same name always
 * gives the same hand, and so the same picture.
 */
export class Brush {
  private state: number;

  constructor(name: string) {
    let hash = 2166136261;
    for (let i = 0; i < name.length; i++) hash = Math.imul(hash ^ name.charCodeAt(i), 16777619);
    this.state = hash >>> 0;
  }

  /** From 0 up to 1. */
  random(): number {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  between(low: number, high: number): number {
    return low + (high - low) * this.random();
  }

  pick<T>(choices: readonly T[]): T {
    return choices[Math.floor(this.random() * choices.length)];
  }

  /** A stroke through the points; its width swells from the first share to the last, wavering on the way. */
  stroke(points: readonly Point[], width: number, swell: readonly number[] = [0.35, 1, 0.9, 0.2]): string {
    const left: Point[] = [];
    const right: Point[] = [];
    points.forEach(([x, y], i) => {
      const before = points[Math.max(0, i - 1)];
      const after = points[Math.min(points.length - 1, i + 1)];
      const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
      const at = (i / (points.length - 1)) * (swell.length - 1);
      const low = swell[Math.floor(at)];
      const share = low + (swell[Math.ceil(at)] - low) * (at % 1);
      const half = (width / 2) * share * this.between(0.88, 1.12);
      const dx = ((after[1] - before[1]) / length) * half;
      const dy = ((before[0] - after[0]) / length) * half;
      left.push([x + dx, y + dy]);
      right.unshift([x - dx, y - dy]);
    });
    return closedCurve([...left, ...right]);
  }

  /** Nearly a circle, as a brush leaves it. */
  blob(cx: number, cy: number, radius: number, waver = 0.06): string {
    const points: Point[] = [];
    for (let i = 0; i < 14; i++) {
      const angle = (i / 14) * Math.PI * 2;
      const r = radius * this.between(1 - waver, 1 + waver);
      points.push([cx + Math.cos(angle) * r, cy + Math.sin(angle) * r]);
    }
    return closedCurve(points);
  }

  /** An open ring, begun wet and ended dry. */
  ring(cx: number, cy: number, radius: number, width: number, turn = 0.96): string {
    const start = this.between(0, Math.PI * 2);
    const points: Point[] = [];
    for (let i = 0; i <= 28; i++) {
      const angle = start + (i / 28) * Math.PI * 2 * turn;
      points.push([cx + Math.cos(angle) * radius, cy + Math.sin(angle) * radius]);
    }
    return this.stroke(points, width, [0.7, 1.1, 1, 0.8, 0.3]);
  }

  /** A hand-drawn box of straight lines. Between the corners the lines are true, so that they can be stretched. */
  box(x: number, y: number, width: number, height: number, radius: number): string {
    const r = () => radius * this.between(0.75, 1.25);
    const [a, b, c, d] = [r(), r(), r(), r()];
    const right = x + width;
    const bottom = y + height;
    return (
      `M${n(x + a)} ${n(y)}L${n(right - b)} ${n(y)}Q${n(right)} ${n(y)} ${n(right)} ${n(y + b)}L${n(right)} ${n(bottom - c)}` +
      `Q${n(right)} ${n(bottom)} ${n(right - c)} ${n(bottom)}L${n(x + d)} ${n(bottom)}Q${n(x)} ${n(bottom)} ${n(x)} ${n(bottom - d)}L${n(x)} ${n(y + a)}Q${n(x)} ${n(y)} ${n(x + a)} ${n(y)}Z`
    );
  }
}

/** A smooth closed line through the points. */
export function closedCurve(points: readonly Point[]): string {
  const count = points.length;
  const at = (i: number) => points[(i + count) % count];
  // Each piece begins in the direction in which the last one ended, so only the first has to name one.
  let path = `M${n(at(0)[0])} ${n(at(0)[1])}C${n(at(0)[0] + (at(1)[0] - at(-1)[0]) / 6)} ${n(at(0)[1] + (at(1)[1] - at(-1)[1]) / 6)} `;
  for (let i = 0; i < count; i++) {
    const [p1, p2, p3] = [at(i), at(i + 1), at(i + 2)];
    path += `${i ? 'S' : ''}${n(p2[0] - (p3[0] - p1[0]) / 6)} ${n(p2[1] - (p3[1] - p1[1]) / 6)} ${n(p2[0])} ${n(p2[1])}`;
  }
  return `${path}Z`;
}

/** Short numbers keep the files small. */
export function n(value: number): number {
  return Math.round(value * 10) / 10;
}
