import { BattleEvent } from '../base/BattleEvent';
import { RoleAnimName } from '../figure/RoleAnimName';
import { ActorStateBase } from './ActorStateBase';

/** The unit falls, fades out and sends `DIE`. A revival ends the state and what is left of this. */
export class RoundDeathState extends ActorStateBase {
  override active(): void {
    const { actor } = this;
    const { spine } = actor;
    actor.playSkillEnd();
    actor.event(BattleEvent.BEFORE_DIE, actor);
    spine?.resume();
    if (spine?.hasAnim(RoleAnimName.DEATH)) spine.playAnim(RoleAnimName.DEATH, false);
    this.addTimer(this.fallTime(), this.fade);
  }

  /** Time until the unit lies on the ground, in ms. */
  protected fallTime(): number {
    return this.actor.spine?.getAnimTime(RoleAnimName.DEATH) ?? 0;
  }

  protected fade(): void {
    const { actor } = this;
    actor.hiden(() => {
      if (!actor.isDie) return;
      actor.spine?.setSpeedRate(1);
      actor.event(BattleEvent.DIE, actor);
    });
  }
}
