import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { EffectAddType } from '../../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../../actors/BattleActorBase';
import { EffectPlaceUtil } from '../EffectPlaceUtil';
import { EffectPlayer } from '../EffectPlayer';

/** An animation on the caster, on each target, or on the scene. Without a play time, a loop stays until removed. */
export class NormalEffectPlayer extends EffectPlayer {
  play(speed: number): void {
    this.addTimer(this.cfg.delayTime / (speed * (this.room.data.speed || 1)), this.start, [speed]);
  }

  private start(speed: number): void {
    const { addType, loop, playTime } = this.cfg;
    if (addType === EffectAddType.Target) for (const target of this.targets) this.show(target, speed);
    else this.show(addType === EffectAddType.Caster ? this.data.caster : null, speed);
    if (this.effects.length === 0) this.playOver();
    else if (loop && playTime) this.addTimer(playTime[1], this.playOver);
  }

  private show(actor: BattleActorBase | null, speed: number): void {
    const { data } = this;
    const node = this.getEffectActor('normal_effect');
    if (actor) EffectPlaceUtil.addEffectToActor(data, actor, node);
    else EffectPlaceUtil.addEffectToBattleScene(data, this.room, node);
    if (EffectShowConfigLO.get(data.loId)?.skillType === 'NORMAL') node.caster = data.caster;
    this.animate(node, data.cfg.loop, speed);
  }
}
