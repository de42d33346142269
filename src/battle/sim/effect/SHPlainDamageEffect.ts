import { numbersOf } from '../core/content';
import type { Coefficients } from '../unit/SHFormulaComp';
import { SHDamageEffect } from './SHDamageEffect';

/** Damage as it is: the content lists the coefficients. */
export class SHPlainDamageEffect extends SHDamageEffect {
  private coefficients: Coefficients = [];

  override onInit(content: string): void {
    this.coefficients = numbersOf(content);
  }

  override getDamageConffiect(): Coefficients {
    return this.coefficients;
  }
}
