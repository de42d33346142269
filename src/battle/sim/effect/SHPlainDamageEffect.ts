import { numbersOf } from '../core/content';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import type { Coefficients } from '../unit/SHFormulaComp';
import { SHDamageEffect } from './SHDamageEffect';

/** Plain damage, with a list of coefficients as content. */
export class SHPlainDamageEffect extends SHDamageEffect {
  protected coefficients: Coefficients = [];

  override onInit(content: string, _maSkillInfo: BattleMAInfoVo | null = null): void {
    this.coefficients = numbersOf(content);
  }

  override getDamageConffiect(..._hit: Parameters<SHDamageEffect['getDamageConffiect']>): Coefficients {
    return this.coefficients;
  }
}
