import { ActorStateBase } from './ActorStateBase';

/** Shows stars above the head of a stunned unit. */
export class RoundStunState extends ActorStateBase {
  override active(): void {
    const stars = this.createStateEffect('fx_xuanyun');
    stars.pos(0, this.actor.data.headHeight);
    stars.playAni('loop', true);
  }
}
