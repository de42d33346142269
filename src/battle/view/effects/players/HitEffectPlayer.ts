import type { BattleActorBase } from '../../actors/BattleActorBase';
import { RoleAnimName } from '../../figure/RoleAnimName';
import { facingOf } from '../EffectPlaceUtil';
import { EffectPlayer } from '../EffectPlayer';

/** For a skeleton whose hit bone lies on the ground. */
const BODY_HEIGHT = 60;
/** Where a reaction with `stopLast` freezes. */
const FROZEN_SHARE = 0.63;

/** A blow lands: its sound, a spark, and the flinch of each target. */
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
    // Under the blows of a crowd a giant would never have his own colours.
    if (!type.hasGiantBoss || isAttacker || this.data.caster === unitMgr.attackPlayer) spine?.playOnHitColorAnim();
    if (this.cfg.hitAction !== 0 || this.data.adition || !spine?.hasAnim(HIT)) return;
    if (this.cfg.stopLast) spine.playHalf(HIT, spine.getAnimTime(HIT) * FROZEN_SHARE);
    else spine.playAnimOnEndRunStand(HIT);
  }
}
