import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { fieldsOf, groupsOf, jsonListOf } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHSkillContext } from '../../core/SHSkillContext';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { Coefficients } from '../../unit/SHFormulaComp';
import type { SHUnit } from '../../unit/SHUnit';
import { SHSectionDamageEffect } from '../SHSectionDamageEffect';

/** "[[1,0],[0.5,0]];chance,buff;[1,1.5]": each hit can add the buff, even after a miss. Its layers give the factor. */
export class SHWanJianEffect extends SHSectionDamageEffect {
  private chance = 0;
  private buffId = '';

  override onInit(content: string): void {
    const [sections, buff, factors] = groupsOf(content);
    const [chance = '', buffId = ''] = fieldsOf(buff);
    this.sections = jsonListOf<Coefficients>(sections);
    this.factors = jsonListOf<number>(factors);
    this.chance = Number.parseFloat(chance);
    this.buffId = buffId;
  }

  /** Sections count from 1. The first two hits use the same coefficient. */
  override getDamageConffiect(
    _owner: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    { skillContext }: SHBattleContext,
  ): Coefficients {
    return this.coefficientsAt((skillContext?.section ?? 0) - 1);
  }

  override damageAfter(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): void {
    SHBuffMgr.addBuffByPro(caster, target, this.buffId, context, this.chance, chain);
  }

  protected override get tag(): string | undefined {
    return SHBuffConfigLO.get(this.buffId)?.tags?.[0];
  }

  protected override extraContext(cast: SHSkillContext, section: number, target: SHUnit): SHBattleContext {
    const bare = new SHSkillContext(cast.skill);
    bare.section = section;
    bare.targets = [target];
    return new SHBattleContext(bare);
  }
}
