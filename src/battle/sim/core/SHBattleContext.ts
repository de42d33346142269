import type { SHSkillEffect } from '../effect/SHSkillEffect';
import type { SHPassiveState } from '../passive/SHPassiveState';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { SHUnit } from '../unit/SHUnit';
import { SHAttrContext } from './SHAttrContext';
import type { SHSkillContext } from './SHSkillContext';
import type { SHTempInfoKey } from './SHTempInfoKey';
import { type FactOf, TempInfo } from './TempInfo';

/**
 * One calculation: an effect on one target, a passive that answers an event, a buff's tick. It collects
 * changes that are applied together at the end, bonuses that only its own formulas see, and facts that
 * later steps ask for.
 */
export class SHBattleContext {
  /** The martial art to which damage and healing are credited. */
  maId: string | number | null = null;
  /** Staged changes by unit, in the order in which the units were first touched. */
  unit2AttrContext = new Map<SHUnit, SHAttrContext>();
  skillContext: SHSkillContext | null = null;
  skillEffect: SHEffectChain | null = null;
  /** The passive whose effect runs now. */
  passiveState: SHPassiveState | null = null;
  /** What is adding a buff by chance now: a passive, an effect or a start effect. */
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

  /** Stages a change. */
  addValue(unit: SHUnit, name: string, value: number): void {
    accumulatorOf(this.unit2AttrContext, unit).merge(name, value);
  }

  getValue(unit: SHUnit, name: string): number {
    return this.unit2AttrContext.get(unit)?.getVal(name) ?? 0;
  }

  /** Forgets the staged changes; bonuses and facts stay. */
  clearValue(): void {
    this.unit2AttrContext.clear();
  }

  /** A bonus that formulas read on top of the unit's attribute, in this calculation only. */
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
