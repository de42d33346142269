import type { BattleRoom } from '#battle/view/base/BattleRoom';
import { BattleCameraController } from '#battle/view/camera/BattleCameraController';
import { component } from '#engine/scene/ClassRegistry';
import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';

/** A longer way than this in one frame is a jump, of which the camera makes only a share. */
const JUMP = { length: 32, share: 0.15 };
/** The waves don't wait for a companion's entrance, so the camera leans towards it only this far from the hero. */
const LEASH = 240;

/** Follows the hero, and can be sent to look at something else. */
@component('DarkSingleCamera')
export class DarkSingleCamera extends BattleCameraController {
  /** A companion who leaves sets the camera following; between the fights it must stay. */
  private isHeld = false;

  override pause(): void {
    this.isHeld = true;
    super.pause();
  }

  override resume(): void {
    this.isHeld = false;
    super.resume();
  }

  /** The camera stays there until it is resumed. */
  moveToCenter({ x }: Point, durationMs = 1000): Promise<void> {
    this.pause();
    App.Tween.clearAll(this.node);
    return new Promise((resolve) => App.Tween.to(this.node, { x }, durationMs, 'sineOut', resolve));
  }

  protected override follow(room: BattleRoom): void {
    if (this.isHeld) return;
    const before = this.x;
    super.follow(room);
    const heroX = room.unitMgr.attackPlayer?.x ?? this.x;
    const way = clamp(this.x, heroX - LEASH, heroX + LEASH) - before;
    const length = Math.abs(way);
    this.x = before + Math.sign(way) * Math.min(length, Math.max(JUMP.length, length * JUMP.share));
  }

  override onNXDestroy(): void {
    App.Tween.clearAll(this.node);
  }
}
