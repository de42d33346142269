import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { SpineComponent } from '#ui/spine/SpineComponent';

/** Units a second. */
const PACE = 34;
const SECONDS = { walk: [2, 4], rest: [2, 6] } as const;

/** Has the figure beside it walk up and down before a house, and stand for a while in between. */
@component('Stroll')
export class Stroll extends Component {
  /** To either side of where the figure was placed. */
  reach = 72;
  figure!: SpineComponent;
  private home: number | undefined;
  private side: -1 | 0 | 1 = 0;
  private secondsLeft = 0;

  override update(dt: number): void {
    const { node } = this;
    this.home ??= node.x;
    this.secondsLeft -= dt;
    const away = node.x - this.home;
    if (this.side !== 0 && this.side * away >= this.reach) this.secondsLeft = 0;
    if (this.secondsLeft <= 0) this.turn(away);
    node.x += this.side * PACE * dt;
  }

  private turn(away: number): void {
    const isLeaving = this.side === 0;
    // Away from the end that is nearer.
    this.side = isLeaving ? (away > Math.random() * 2 * this.reach - this.reach ? -1 : 1) : 0;
    const [least, most] = SECONDS[isLeaving ? 'walk' : 'rest'];
    this.secondsLeft = least + Math.random() * (most - least);
    const size = Math.abs(this.node.scaleX);
    if (isLeaving) this.node.scaleX = this.side * size;
    this.figure.playAni(isLeaving ? 'walk' : 'idle', true);
  }
}
