import { ActorMoveComp } from '../../actors/ActorMoveComp';
import { BattleEvent } from '../../base/BattleEvent';
import { EffectPlaceUtil } from '../EffectPlaceUtil';
import { animOf, EffectPlayer } from '../EffectPlayer';

/** An effect that fades in on each target and stays until it is removed. */
export class StateEffectPlayer extends EffectPlayer {
  play(): void {
    for (const target of this.targets) {
      const node = this.getEffectActor('state_effect');
      EffectPlaceUtil.addEffectToActor(this.data, target, node);
      node.alpha = 0;
      animOf(node).once(BattleEvent.ModelLoaded, this, () => node.addActorComponent(ActorMoveComp).show());
      this.animate(node, true);
    }
    this.endIfEmpty();
  }

  /** Plays the closing animation first, if the skeleton has one. */
  override exit(): void {
    const closing = `${this.cfg.action}_jiesu`;
    for (const node of [...this.effects]) {
      const anim = animOf(node);
      if (anim.hasAnim(closing)) {
        anim.playAnim(closing);
        anim.once(BattleEvent.ModelPlayOnce, this, () => this.endNode(node));
      } else this.endNode(node);
    }
  }
}
