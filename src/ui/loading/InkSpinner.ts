import { Graphics } from '#engine/render/Graphics';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Look } from '../layout/look';

const DOTS = 8;
const RADIUS = 32;
const TURNS_PER_SECOND = 0.8;

/** Draws a drop with three edges that fade out, as the edge of a single shape would look jagged. */
function drop(graphics: Graphics, x: number, y: number, radius: number, color: string, alpha: number): void {
  const layer = { color, alpha: 1 - Math.cbrt(1 - alpha) };
  for (const rim of [0.8, 0, -0.8]) graphics.circle(x, y, radius + rim, layer);
}

/** A turning ring of ink drops. It needs no picture, as it is shown while pictures are loading. */
@component('InkSpinner')
export class InkSpinner extends Component {
  override onLoad(): void {
    const graphics = this.node.addComponent(Graphics);
    // The gold needs a dark edge to be visible on a bright sky.
    drop(graphics, 0, 0, RADIUS + 20, Look.ink, 0.85);
    for (let i = 0; i < DOTS; i++) {
      const angle = (i / DOTS) * Math.PI * 2;
      const share = (i + 1) / DOTS;
      drop(graphics, Math.cos(angle) * RADIUS, Math.sin(angle) * RADIUS, 3 + 4 * share, Look.gold, share);
    }
  }

  override update(dt: number): void {
    this.node.angle = (this.node.angle + 360 * TURNS_PER_SECOND * dt) % 360;
  }
}
