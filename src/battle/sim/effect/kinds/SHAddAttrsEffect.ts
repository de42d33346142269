import { attrsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { BattleAttrName } from '../../data/BattleAttrName';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { intensityOf } from '../SHAttrEffect';
import { SHStagedEffect } from '../SHStagedEffect';

/** "ATTACK:1,MP:30": adds the target's attributes times these numbers to the caster. MP and minor ones are amounts. */
export class SHAddAttrsEffect extends SHStagedEffect {
  private attrs = new Map<string, number>();

  /** Only uses whole numbers. */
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
