import { fieldsOf } from '../core/content';
import { SHBattleContext } from '../core/SHBattleContext';
import { BuffKind } from './BuffKind';
import type { BuffStep } from './BuffStep';
import { SHBuffMgr } from './SHBuffMgr';

interface Frost {
  /** How many layers cause the burst. */
  layers: number;
  coefficient: number;
  chance: number;
  /** The buff that the burst can leave. */
  buffId: string;
}

/** "layers,coefficient,chance,buffId": does nothing until a unit has enough layers, which then burst together. */
export class FrostbiteBuff extends BuffKind<Frost> {
  constructor() {
    super({
      content: (text) => {
        const [layers = '', coefficient = '', chance = '', buffId = ''] = fieldsOf(text);
        return {
          layers: Number.parseInt(layers, 10),
          coefficient: Number.parseFloat(coefficient),
          chance: Number.parseFloat(chance),
          buffId,
        };
      },
      add: (step) => (step.target.getBuffLayer(groupOf(step)) < step.content.layers ? undefined : this.burst(step)),
    });
  }

  private burst(step: BuffStep<Frost>): false {
    const { caster, target, content, context } = step;
    step.hurt(caster.getAttr('ATTACK') * content.coefficient);
    const { casterId: _, ...record } = step.record;
    target.battleScene.addReport(record);
    SHBuffMgr.addBuffByPro(caster, target, content.buffId, context, content.chance, this);
    for (const state of target.getBuffStateByTag(groupOf(step))) {
      SHBuffMgr.removeBuff(target, state, new SHBattleContext(), caster);
    }
    return false;
  }
}

/** The buff's group, which its buffs have as a tag. */
function groupOf({ state }: BuffStep<Frost>): string {
  return state.configLO.group;
}
