import { attrsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { BattleAttrName } from '../../data/BattleAttrName';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { intensityOf } from '../SHAttrEffect';
import { SHStagedEffect } from '../SHStagedEffect';

/** "ATTACK:1,MP:30": the caster gains what the target has so many times, of MP and lesser attributes the amount. */
export class SHAddAttrsEffect extends SHStagedEffect {
  private attrs = new Map<string, number>();

  /** Only whole numbers count. */
  override onInit(content: string): void {
    this.attrs = new Map([...attrsOf(content)].map(([name, value]) => [name, Math.trunc(value)]));
  }

  protected override exeBeforePassive(
    caster: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
  ): boolean {
    for (const [name, value] of this.attrs) {
      const amount = value * intensityOf(context);
      context.addValue(caster, name, BattleAttrName.isShare(name) ? target.getAttr(name) * amount : amount);
    }
    return true;
  }
}
