import { component } from '../scene/ClassRegistry';
import { Renderer } from './Renderer';

export interface ShapeStyle {
  /** "#rrggbb" */
  fill?: string;
  fillAlpha?: number;
  line?: string;
  lineWidth?: number;
}

/** One drawn outline in the node's space, y up. */
export interface Shape extends ShapeStyle {
  /** x and y of each corner in turn. */
  points: number[];
  closed: boolean;
}

/** Draws a few plain shapes: masks behind windows, bars, lines of debug views. */
@component('Graphics')
export class Graphics extends Renderer {
  readonly shapes: Shape[] = [];

  clear(): this {
    this.shapes.length = 0;
    this.markContent();
    return this;
  }

  /** `x` and `y` name the bottom-left corner. */
  rect(x: number, y: number, width: number, height: number, style: ShapeStyle): this {
    return this.polygon([x, y, x + width, y, x + width, y + height, x, y + height], style);
  }

  circle(x: number, y: number, radius: number, style: ShapeStyle): this {
    const points: number[] = [];
    const corners = Math.max(12, Math.min(64, Math.ceil(radius)));
    for (let i = 0; i < corners; i++) {
      const angle = (i / corners) * Math.PI * 2;
      points.push(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius);
    }
    return this.polygon(points, style);
  }

  polygon(points: number[], style: ShapeStyle): this {
    return this.add({ ...style, points, closed: true });
  }

  line(points: number[], style: ShapeStyle): this {
    return this.add({ ...style, points, closed: false });
  }

  private add(shape: Shape): this {
    this.shapes.push(shape);
    this.markContent();
    return this;
  }
}
