import { BattleConst } from '../../sim/data/BattleConst';
import { RoleAnimName } from '../figure/RoleAnimName';
import { ActorComponent } from './ActorComponent';
import type { BattleActorBase } from './BattleActorBase';

const DISTANCE = 150;
/** Further behind a running master the edge of the screen is near: a cast is not worth that. */
const LEASH = 210;
/** The share of the gap that is left after a second. */
const LEFT_AFTER_SECOND = 0.9 ** 60;
/** Units in a second. Who is slower than this is seen to stand. */
const SLOWEST_WALK = 60;
/** So near it has arrived. */
const ARRIVED = 0.5;

/** Keeps a companion or a pet behind its master. It stays where it is while it casts. */
export class PartnerFollowComp extends ActorComponent<BattleActorBase> {
  follow: BattleActorBase | null = null;
  private gait: string = RoleAnimName.WALK;
  /** Where the master was a frame ago. */
  private masterX = 0;

  setFollow(master: BattleActorBase | null, gait: string = RoleAnimName.WALK): void {
    this.follow = master;
    this.gait = gait;
    this.masterX = master?.x ?? 0;
    this.actor.visible = true;
    this.timer.frameLoop(1, this, this.followHandler);
  }

  stop(): void {
    this.timer.clear(this, this.followHandler);
  }

  followHandler(): void {
    const { actor, follow } = this;
    const { spine, facing } = actor;
    const { deltaSecond } = this.timer;
    if (!follow?.facing || deltaSecond === 0) return;
    // A running master is kept pace with: by closing the gap alone it would trail off the edge of the screen.
    const isRunning = follow.spine?.isPlaying(RoleAnimName.RUN) || follow.spine?.isPlaying(RoleAnimName.QING_GONG);
    const stride = isRunning ? follow.x - this.masterX : 0;
    this.masterX = follow.x;
    if (actor.isPlaying) {
      if (!isRunning || Math.abs(follow.x - actor.x) < LEASH) return;
      actor.playSkillEnd();
    }
    const direction = follow.facing.getType();
    const goal = follow.x - direction * DISTANCE;
    const gap = (goal - actor.x - stride) * LEFT_AFTER_SECOND ** deltaSecond;
    const x = Math.abs(gap) < ARRIVED ? goal : goal - gap;
    if (isRunning) {
      // Not by the way that it makes: the master doesn't advance in every frame.
      if (!spine?.isPlaying(RoleAnimName.RUN)) spine?.playAnim(RoleAnimName.RUN);
      facing?.setOrientation(direction);
    } else if (Math.abs(x - actor.x) > SLOWEST_WALK * deltaSecond) {
      if (!spine?.isPlaying(this.gait)) spine?.playAnim(this.gait);
      facing?.faceToByPos(x);
    } else if (!spine?.isPlayIdle()) {
      spine?.playStand();
      facing?.setOrientation(direction);
    }
    actor.pos(x, BattleConst.Y);
  }

  protected override onClear(): void {
    this.follow = null;
  }
}
