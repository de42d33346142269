import { BattleConst } from '../../sim/data/BattleConst';
import { RoleAnimName } from '../figure/RoleAnimName';
import { ActorComponent } from './ActorComponent';
import type { BattleActorBase } from './BattleActorBase';

const DISTANCE = 150;
/** Companions don't cast further behind a running master than this, as they would be near the edge of the screen. */
const LEASH = 210;
/** The share of the distance that is left after one second. */
const LEFT_AFTER_SECOND = 0.9 ** 60;
/** A companion slower than this, in units per second, is shown standing. */
const SLOWEST_WALK = 60;
/** At this distance the companion has arrived. */
const ARRIVED = 0.5;

/** Keeps a companion or a pet behind its master. It doesn't move while it casts. */
export class PartnerFollowComp extends ActorComponent<BattleActorBase> {
  follow: BattleActorBase | null = null;
  private gait: string = RoleAnimName.WALK;
  /** The master's x in the last frame. */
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
    // Adds the speed of a running master, as the companion would otherwise fall behind and leave the screen.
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
      // Doesn't depend on the distance moved, as the master doesn't move in every frame.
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
