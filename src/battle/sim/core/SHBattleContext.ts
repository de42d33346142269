import type { SHSkillEffect } from '../effect/SHSkillEffect';
import type { SHPassiveState } from '../passive/SHPassiveState';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { SHUnit } from '../unit/SHUnit';
import { SHAttrContext } from './SHAttrContext';
import type { SHSkillContext } from './SHSkillContext';
import type { SHTempInfoKey } from './SHTempInfoKey';
import { type FactOf, TempInfo } from './TempInfo';

/**
 * One calculation: an effect on one target, a passive that answers an event, or a buff's tick. It collects changes that
 * are applied together at the end, bonuses for its own formulas only, and facts for its later steps.
 */
export class SHBattleContext {
  /** The martial art to which damage and healing are credited. */
  maId: string | number | null = null;
  /** Collected changes by unit, in the order in which the units were first changed. */
  unit2AttrContext = new Map<SHUnit, SHAttrContext>();
  skillContext: SHSkillContext | null = null;
  skillEffect: SHEffectChain | null = null;
  /** The passive whose effect is running. */
  passiveState: SHPassiveState | null = null;
  /** What is now adding a buff by chance: a passive, a skill effect or a start effect. */
  source: unknown = null;
  /** The unit to which the skill effect is applied. */
  target: SHUnit | null = null;
  /** Damage of the last hit, after block. */
  skillDamage = 0;
  /** `DamageState` bits. */
  skillState = 0;
  shEffector: SHSkillEffect | null = null;
  private effectAttrContext: Map<SHUnit, SHAttrContext> | null = null;
  private tempInfo: TempInfo | null = null;

  constructor(skillContext: SHSkillContext | null = null) {
    this.skillContext = skillContext;
  }

  /** Collects a change, which is applied at the end. */
  addValue(unit: SHUnit, name: string, value: number): void {
    accumulatorOf(this.unit2AttrContext, unit).merge(name, value);
  }

  getValue(unit: SHUnit, name: string): number {
    return this.unit2AttrContext.get(unit)?.getVal(name) ?? 0;
  }

  /** Removes the collected changes, but keeps bonuses and facts. */
  clearValue(): void {
    this.unit2AttrContext.clear();
  }

  /** Adds a bonus to the unit's attribute for the formulas of this calculation only. */
  mergeEffectAttr(unit: SHUnit, name: string, value: number): void {
    this.effectAttrContext ??= new Map();
    accumulatorOf(this.effectAttrContext, unit).merge(name, value);
  }

  getEffectValue(unit: SHUnit, name: string): number {
    return this.effectAttrContext?.get(unit)?.getVal(name) ?? 0;
  }

  addTempInfo<K extends SHTempInfoKey>(unit: SHUnit, key: K, value: FactOf<K>): void {
    this.tempInfo ??= new TempInfo();
    this.tempInfo.set(unit, key, value);
  }

  getTempInfo<K extends SHTempInfoKey>(unit: SHUnit, key: K): FactOf<K> | null {
    return this.tempInfo?.get(unit, key) ?? null;
  }

  addSkillState(bits: number): void {
    this.skillState |= bits;
  }

  hasSkillState(bits: number): boolean {
    return (this.skillState & bits) > 0;
  }
}

function accumulatorOf(map: Map<SHUnit, SHAttrContext>, unit: SHUnit): SHAttrContext {
  let accumulator = map.get(unit);
  if (!accumulator) {
    accumulator = new SHAttrContext();
    map.set(unit, accumulator);
  }
  return accumulator;
}
