import { fieldsOf } from '../../core/content';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "chance,coefficients,tag": the chance and the tag are used by the passive that repeats the skill. */
export class SHSmallFishDamageEffect extends SHPlainDamageEffect {
  override onInit(content: string): void {
    super.onInit(fieldsOf(content).slice(1, 3).join());
  }
}
