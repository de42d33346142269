import type { Point } from '#engine/scene/Node';
import { Ease, type EaseFunction } from '#framework/core/Ease';
import type { BattleActorBase } from '../../actors/BattleActorBase';
import { GroundShadowComp } from '../../actors/GroundShadowComp';
import { EffectPlayer } from '../EffectPlayer';

const RETURN_MS = 90;

/** The units in the air, thrown by any effect. */
const thrown = new WeakSet<BattleActorBase>();

/** Throws the targets along a path and brings them back, in rooms that allow it. */
export class BlowupEffectPlayer extends EffectPlayer {
  /** The original position of each target. */
  private readonly places = new Map<BattleActorBase, Point>();
  /** True if the path is vertical. Then other moves of the target go on, such as a knock-back. */
  private isUpright = false;

  play(): void {
    const { blowup } = this.cfg;
    const last = blowup?.points.at(-1);
    if (!blowup || !last || !this.room.type.hasThrows) {
      this.playOver();
      return;
    }
    this.isUpright = blowup.points.every(({ x }) => x === 0);
    for (const target of this.targets) {
      // A second throw would otherwise store a position in the air.
      if (!thrown.has(target)) this.places.set(target, { x: target.x, y: target.y });
      thrown.add(target);
      target.addActorComponent(GroundShadowComp).takeOff();
    }
    for (const { x, y, flyTime, delayTime } of blowup.points) {
      this.addTimer(delayTime, this.move, [x, -y, flyTime, Ease.cubicIn]);
    }
    this.addTimer(blowup.time + (last.x && last.y ? RETURN_MS : 0), this.playOver);
    if (last.x && last.y) this.addTimer(blowup.time, this.move, [0, 0, RETURN_MS, Ease.quadIn]);
  }

  /** Always brings the targets back to the ground, alive or dead. */
  protected override onDispose(): void {
    super.onDispose();
    for (const [target, { x, y }] of this.places) {
      thrown.delete(target);
      if (!target.parent) continue;
      this.moveOne(target, x, y, RETURN_MS, Ease.quadIn);
      target.getActorComponent(GroundShadowComp)?.landIn(RETURN_MS);
    }
    this.places.clear();
  }

  private move(dx: number, dy: number, ms: number, ease: EaseFunction): void {
    for (const [target, { x, y }] of this.places) if (!target.isDie) this.moveOne(target, x + dx, y + dy, ms, ease);
  }

  private moveOne({ mover }: BattleActorBase, x: number, y: number, ms: number, ease: EaseFunction): void {
    if (this.isUpright) mover?.moveProp('y', y, ms, null, null, ease);
    else if (ms > 0) mover?.moveTo(x, y, ms, null, null, ease);
    else mover?.setPos(x, y);
  }
}
