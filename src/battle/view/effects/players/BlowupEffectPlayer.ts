import { Ease, type EaseFunction } from '#framework/core/Ease';
import type { BattleActorBase } from '../../actors/BattleActorBase';
import { BattleSceneKind } from '../../base/BattleSceneKind';
import { EffectPlayer } from '../EffectPlayer';

const RETURN_MS = 90;

/** Throws the targets along a path, and brings them back. Only duels show it. */
export class BlowupEffectPlayer extends EffectPlayer {
  play(): void {
    const { blowup } = this.cfg;
    const last = blowup?.points.at(-1);
    if (!blowup || !last || this.room.type !== BattleSceneKind.ROUND) {
      this.playOver();
      return;
    }
    for (const target of this.targets) {
      const { x, y } = target;
      for (const point of blowup.points) {
        this.addTimer(point.delayTime, this.move, [target, x + point.x, y - point.y, point.flyTime, Ease.cubicIn]);
      }
      if (last.x || last.y) this.addTimer(blowup.time, this.move, [target, x, y, RETURN_MS, Ease.quadIn]);
    }
    this.addTimer(blowup.time + (last.x && last.y ? RETURN_MS : 0), this.playOver);
  }

  private move(target: BattleActorBase, x: number, y: number, ms: number, ease: EaseFunction): void {
    if (target.isDie) return;
    if (ms > 0) target.mover?.moveTo(x, y, ms, null, null, ease);
    else target.mover?.setPos(x, y);
  }
}
