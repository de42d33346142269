import type { SHBattleContext } from '../core/SHBattleContext';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import type { SHUnit } from '../unit/SHUnit';

/**
 * Some skills cost a share of the caster's maximum HP, once a cast. Returns the value of the payment against this
 * target, 0 if the caster has too little HP, and null for the later hits of the cast.
 */
export function payWithHp(payer: SHUnit, target: SHUnit, context: SHBattleContext, share: number): number | null {
  const { skillContext } = context;
  if (!skillContext || skillContext.getTempInfo(payer, SHTempInfoKey.EXE)) return null;
  skillContext.addTempInfo(payer, SHTempInfoKey.EXE, true);
  const price = payer.attrs.hpMax * share;
  if (!(price <= payer.attrs.hp)) return 0;
  context.addValue(payer, 'HP', -price);
  return price * (context.getEffectValue(target, 'QI_SHANG_QUAN_CONVERT') || 1);
}
