import { SHBuffDispelType } from '../buff/SHBuffEffectType';
import { SHActionState } from '../core/SHActionState';
import { type NameOf, names } from '../data/names';
import { UnitState } from '../data/UnitState';
import type { SHUnit } from '../unit/SHUnit';

/** The conditions for using a hidden weapon. The table of skill conditions uses their ids. */
export const SHSelectCondition = names(
  'NONE',
  'BE_HIT',
  'TARGET_HAS_SHIELD',
  'TARGET_HAS_USEBUFF',
  'TARGET_HP_THAN_OWNER',
  'TARGET_BE_CONTROL',
  'OWNER_HP_LESS_THAN_PERCENT',
  'TARGET_MP_GREATER_THAN_PERCENT',
  'TARGET_MP_THAN_OWNER_PER_MP',
  'ENEMY_COUNT_GREATER_THAN_ONE',
);
export type SHSelectCondition = NameOf<typeof SHSelectCondition>;

const HALF = 0.5;

const conditions: Partial<Record<SHSelectCondition, (owner: SHUnit, target: SHUnit) => boolean>> = {
  BE_HIT: (_owner, { actionState }) =>
    actionState === SHActionState.BE_HIT || actionState === SHActionState.PARTNER_HIT,
  TARGET_HAS_SHIELD: (_owner, { buffs }) => buffs.buff2Shield.size > 0,
  TARGET_HAS_USEBUFF: (_owner, { buffs }) => buffs.getBuffStateByDispelType(SHBuffDispelType.USEFUL).length > 0,
  TARGET_HP_THAN_OWNER: (owner, target) => target.attrs.hp > owner.attrs.hp,
  TARGET_BE_CONTROL: (_owner, target) => target.isControl() || target.hasUnitState(UnitState.IMMOBILIZE),
  OWNER_HP_LESS_THAN_PERCENT: (owner) => owner.attrs.hpPer < HALF,
  TARGET_MP_GREATER_THAN_PERCENT: (_owner, target) => target.attrs.mpPer > HALF,
  TARGET_MP_THAN_OWNER_PER_MP: (owner, target) => target.attrs.mpPer > owner.attrs.mpPer,
  ENEMY_COUNT_GREATER_THAN_ONE: (owner) =>
    owner.getEnemies().filter((unit) => !unit.isDie() && !unit.hasUnitState(UnitState.UN_SELECT)).length > 1,
};

/** True if the condition is met. Unknown ids are always met. */
export function isMomentFor(conditionId: string, owner: SHUnit, target: SHUnit | null): boolean {
  const holds = conditions[conditionId as SHSelectCondition];
  return !holds || (target !== null && holds(owner, target));
}
