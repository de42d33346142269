import { Graphics } from '#engine/render/Graphics';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Look } from '../layout/look';

const DOTS = 8;
const RADIUS = 32;
const TURNS_PER_SECOND = 0.8;

/** Its edge runs out in steps: a shape's own edge is jagged. */
function drop(graphics: Graphics, x: number, y: number, radius: number, color: string, alpha: number): void {
  const layer = { color, alpha: 1 - Math.cbrt(1 - alpha) };
  for (const rim of [0.8, 0, -0.8]) graphics.circle(x, y, radius + rim, layer);
}

/** A ring of ink drops that turns. It needs no picture: it is shown while pictures are on their way. */
@component('InkSpinner')
export class InkSpinner extends Component {
  override onLoad(): void {
    const graphics = this.node.addComponent(Graphics);
    // Gold alone is lost on a bright sky.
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
