import { Graphics } from '#engine/render/Graphics';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Look } from '../layout/look';

const DOTS = 8;
const RADIUS = 32;
const TURNS_PER_SECOND = 0.8;

/** A ring of ink drops that turns. It needs no picture: it is shown while pictures are on their way. */
@component('InkSpinner')
export class InkSpinner extends Component {
  override onLoad(): void {
    const graphics = this.node.addComponent(Graphics);
    // Gold alone is lost on a bright sky.
    graphics.circle(0, 0, RADIUS + 20, { color: Look.ink, alpha: 0.8 });
    for (let i = 0; i < DOTS; i++) {
      const angle = (i / DOTS) * Math.PI * 2;
      const share = (i + 1) / DOTS;
      const style = { color: Look.gold, alpha: share };
      graphics.circle(Math.cos(angle) * RADIUS, Math.sin(angle) * RADIUS, 3 + 4 * share, style);
    }
  }

  override update(dt: number): void {
    this.node.angle = (this.node.angle + 360 * TURNS_PER_SECOND * dt) % 360;
  }
}
