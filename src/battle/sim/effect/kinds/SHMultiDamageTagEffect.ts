import { groupsOf, numbersOf } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import type { SHSkillContext } from '../../core/SHSkillContext';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { Coefficients } from '../../unit/SHFormulaComp';
import type { SHUnit } from '../../unit/SHUnit';
import { SHSectionDamageEffect } from '../SHSectionDamageEffect';
import { type HitResult, MISS } from '../SHSkillEffect';

/** "tag;rates;factors": each section has a rate, which replaces its share of the damage. */
export class SHMultiDamageTagEffect extends SHSectionDamageEffect {
  protected tag = '';

  override onInit(content: string): void {
    const [tag = '', rates, factors] = groupsOf(content);
    this.tag = tag;
    this.sections = numbersOf(rates).map((rate) => [rate, 0]);
    this.factors = numbersOf(factors);
  }

  override exec(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    if ((context.skillContext?.section ?? 0) > this.sections.length) return MISS;
    return super.exec(caster, target, chain, context);
  }

  override getDamageConffiect(
    _owner: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    { skillContext }: SHBattleContext,
  ): Coefficients {
    return this.coefficientsAt(skillContext?.section ?? 0);
  }

  protected override hitShare(): number {
    return 1;
  }

  protected override extraContext(
    cast: SHSkillContext,
    section: number,
    target: SHUnit,
    chain: SHEffectChain,
  ): SHBattleContext {
    const copy = cast.copySkillContext();
    copy.section = section;
    copy.targets = [target];
    const context = new SHBattleContext(copy);
    context.skillEffect = chain;
    return context;
  }
}
