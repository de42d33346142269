import type { BattleActorBase } from '../../actors/BattleActorBase';
import { RoleAnimName } from '../../figure/RoleAnimName';
import { facingOf } from '../EffectPlaceUtil';
import { EffectPlayer } from '../EffectPlayer';

/** For skeletons whose hit bone is on the ground. */
const BODY_HEIGHT = 60;
/** The part of the animation after which a reaction with `stopLast` stops. */
const FROZEN_SHARE = 0.63;

/** Shows a hit: its sound, a spark, and the reaction of each target. */
export class HitEffectPlayer extends EffectPlayer {
  play(speed: number): void {
    this.addTimer(this.cfg.delayTime / speed, this.hit);
  }

  private hit(): void {
    const { caster } = this.data;
    const isFelt = caster.isAttacker || !this.room.type.hasSteadyHero;
    for (const target of this.targets) {
      target.sound?.play(this.cfg.sound);
      if (this.hasAnimation && !caster.isDie) this.showSpark(target);
      if (isFelt && !target.isDie) this.react(target);
    }
    this.endIfEmpty();
  }

  private showSpark(target: BattleActorBase): void {
    const { offX, offY, scaleX, scaleY } = this.cfg;
    const { x, y } = target.hitPos(false);
    const side = facingOf(target);
    const node = this.getEffectActor('hit_effect');
    target.effectLayers?.addToUp(node);
    node.pos(x + offX * side, (y || BODY_HEIGHT) + offY).scaleXY(scaleX * side, scaleY);
    this.animate(node, false);
  }

  private react({ spine, isAttacker }: BattleActorBase): void {
    const { HIT } = RoleAnimName;
    const { type, unitMgr } = this.room;
    // With many attackers, a giant would otherwise always have the hit colour.
    if (!type.hasGiantBoss || isAttacker || this.data.caster === unitMgr.attackPlayer) spine?.playOnHitColorAnim();
    if (this.cfg.hitAction !== 0 || this.data.adition || !spine?.hasAnim(HIT)) return;
    if (this.cfg.stopLast) spine.playHalf(HIT, spine.getAnimTime(HIT) * FROZEN_SHARE);
    else spine.playAnimOnEndRunStand(HIT);
  }
}
