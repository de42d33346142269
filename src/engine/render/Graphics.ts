import { clamp } from '#framework/core/numbers';
import { component } from '../scene/ClassRegistry';
import { parseColor, swapRedAndBlue } from './color';
import type { DrawList } from './DrawList';
import type { BlendMode, MeshRun } from './MeshRun';
import { Renderer } from './Renderer';

export interface ShapeStyle {
  /** "#rrggbb" */
  color: string;
  /** 0 to 1. */
  alpha?: number;
  /** The default is "normal". */
  blend?: BlendMode;
}

/** Draws simple shapes in its node's space, such as dark backgrounds, bars, and lines for debugging. */
@component('Graphics')
export class Graphics extends Renderer {
  private readonly points: number[] = [];
  private readonly corners: number[] = [];
  private readonly runs: MeshRun[] = [];

  clear(): this {
    this.points.length = this.corners.length = this.runs.length = 0;
    this.markContent();
    return this;
  }

  /** `x` and `y` are the bottom left corner. */
  rect(x: number, y: number, width: number, height: number, style: ShapeStyle): this {
    return this.polygon([x, y, x + width, y, x + width, y + height, x, y + height], style);
  }

  circle(x: number, y: number, radius: number, style: ShapeStyle): this {
    const points: number[] = [];
    const count = clamp(Math.ceil(radius), 12, 64);
    for (let i = 0; i < count; i++) {
      const angle = (i / count) * Math.PI * 2;
      points.push(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius);
    }
    return this.polygon(points, style);
  }

  /** `points` are x and y of each corner in turn. The shape has to be convex. */
  polygon(points: readonly number[], style: ShapeStyle): this {
    const count = points.length / 2;
    const run: MeshRun = {
      texture: null,
      tint: swapRedAndBlue(parseColor(style.color)),
      alpha: style.alpha ?? 1,
      blend: style.blend ?? 'normal',
      firstVertex: this.points.length / 2,
      vertexCount: count,
      firstIndex: this.corners.length,
      indexCount: Math.max(0, count - 2) * 3,
    };
    this.points.push(...points);
    for (let i = 2; i < count; i++) this.corners.push(0, i - 1, i);
    this.runs.push(run);
    this.markContent();
    return this;
  }

  /** Draws straight lines from point to point. */
  line(points: readonly number[], width: number, style: ShapeStyle): this {
    for (let i = 0; i + 3 < points.length; i += 2) {
      const [x0, y0, x1, y1] = points.slice(i, i + 4) as [number, number, number, number];
      const length = Math.hypot(x1 - x0, y1 - y0) || 1;
      const dx = ((y1 - y0) / length) * (width / 2);
      const dy = ((x0 - x1) / length) * (width / 2);
      this.polygon([x0 + dx, y0 + dy, x1 + dx, y1 + dy, x1 - dx, y1 - dy, x0 - dx, y0 - dy], style);
    }
    return this;
  }

  override paint(list: DrawList): void {
    const mesh = { positions: this.points, uvs: this.points, indices: this.corners };
    for (const run of this.runs) list.triangles(mesh, run);
  }
}
