import type { SkillEditorCircleMoveCfg } from '../../../sim/data/SkillEditorConfig';
import { ActorMoveComp } from '../../actors/ActorMoveComp';
import type { FlowActor } from '../../actors/FlowActor';
import { BattleEvent } from '../../base/BattleEvent';
import { facingOf } from '../EffectPlaceUtil';
import { animOf, EffectPlayer } from '../EffectPlayer';

/** An effect that moves away from the caster in one direction, whatever its targets, and can come back. */
export class MoveEffectPlayer extends EffectPlayer {
  play(): void {
    const { move, delayTime } = this.cfg;
    if (move && this.hasAnimation) this.addTimer(delayTime, this.start, [move]);
    else this.playOver();
  }

  private start({ angle, speed, time, circleRound, endAction }: SkillEditorCircleMoveCfg): void {
    const { caster, cfg } = this.data;
    const side = facingOf(caster);
    const node = this.getEffectActor('move_effect');
    this.room.heroUnitLayer.addChild(node);
    node.pos(caster.x + cfg.offX * side, caster.y + cfg.offY).scaleX = side;
    this.animate(node, true);
    const mover = node.addActorComponent(ActorMoveComp);
    const outMs = circleRound ? time / 2 : time;
    const radians = (angle * Math.PI) / 180;
    const arrive = () => this.arrive(node, endAction);
    const comeBack = () => mover.moveTo(caster.x + cfg.offX, caster.y + cfg.offY, time, arrive);
    const x = node.x + outMs * speed * Math.cos(radians) * side;
    mover.moveTo(x, node.y + outMs * speed * Math.sin(radians), outMs, circleRound ? comeBack : arrive);
  }

  private arrive(node: FlowActor, endAction: string): void {
    if (!endAction) {
      this.playOver();
      return;
    }
    animOf(node).playAnim(endAction);
    animOf(node).once(BattleEvent.ModelPlayOnce, this, this.playOver);
  }
}
