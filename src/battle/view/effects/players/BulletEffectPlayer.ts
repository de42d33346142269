import type { Point } from '#engine/scene/Node';
import { EffectLayerType, EffectPosType, type SkillEditorBulletCfg } from '../../../sim/data/SkillEditorConfig';
import { BezierMoveComp } from '../../actors/BezierMoveComp';
import { BattleMath } from '../../base/BattleMath';
import { EffectPlaceUtil } from '../EffectPlaceUtil';
import { EffectPlayer } from '../EffectPlayer';

/** Targets closer than this are hit without a flight. */
const LEAST_DISTANCE = 23;

/** An effect that flies from the caster to each target, or to one position. */
export class BulletEffectPlayer extends EffectPlayer {
  play(): void {
    const { bullet, delayTime } = this.cfg;
    if (bullet && this.hasAnimation) this.addTimer(delayTime, this.start, [bullet]);
    else this.playOver();
  }

  private start(bullet: SkillEditorBulletCfg): void {
    const { caster } = this.data;
    if (this.cfg.pos === EffectPosType.Through) {
      const node = this.getEffectActor('bullet_effect');
      EffectPlaceUtil.addEffectLayer(this.data, caster, node, EffectLayerType.EffectUp);
      this.animate(node, false);
      return;
    }
    const from = { ...caster.firePos(bullet.fireBone ?? '') };
    for (const { x, y } of this.aims(bullet)) {
      if (BattleMath.calcDistance(from.x, from.y, x, y) > LEAST_DISTANCE) this.fire(from, { x, y });
    }
    this.endIfEmpty();
  }

  private aims({ hitType }: SkillEditorBulletCfg): Readonly<Point>[] {
    const { targets } = this;
    const { w, h } = this.room.heroUnitLayer;
    if (this.cfg.pos === EffectPosType.Center) return [{ x: w / 2, y: h / 2 }];
    if (this.cfg.pos !== EffectPosType.CrossOver) return targets.map((each) => (hitType === 0 ? each.hitPos() : each));
    const middle = BattleMath.getMidPoint(targets);
    return middle ? [middle] : [];
  }

  private fire(from: Point, to: Point): void {
    const node = this.getEffectActor('bullet_effect');
    this.room.heroUnitLayer.addChild(node);
    this.animate(node, true);
    node.addActorComponent(BezierMoveComp).fire(from, to, this.cfg, () => this.endNode(node));
  }
}
