import { Component } from '#engine/scene/Component';
import { Timer } from '../core/Timer';

/** Steps the game's timer once a frame. */
export class TimerComp extends Component {
  readonly timer = Timer.gSysTimer;

  override update(dt: number): void {
    this.timer.step(dt * 1000);
  }
}
