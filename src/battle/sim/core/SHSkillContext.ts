import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';
import type { SHTempInfoKey } from './SHTempInfoKey';
import { type FactOf, TempInfo } from './TempInfo';

/** What all hits of one cast share. */
export class SHSkillContext {
  /** Units of the current damage section. */
  targets: SHUnit[] = [];
  /** Index of the current damage section. */
  section = 0;
  /** The section's share of the skill's damage. */
  per = 1;
  /** Battle time at which the cast's after time is over. */
  endTime = 0;
  /** A further share of the final damage. */
  skillDamageAddition = 0;
  /** Added to the damage of every hit. */
  extraDamage = 0;
  private tempInfo = new TempInfo();

  constructor(public skill: SHSkill) {}

  addSkillDamageAddition(share: number): void {
    this.skillDamageAddition += share;
  }

  addExtraDamage(damage: number): void {
    this.extraDamage += damage;
  }

  addTempInfo<K extends SHTempInfoKey>(unit: SHUnit, key: K, value: FactOf<K>): void {
    this.tempInfo.set(unit, key, value);
  }

  getTempInfo<K extends SHTempInfoKey>(unit: SHUnit, key: K): FactOf<K> | null {
    return this.tempInfo.get(unit, key);
  }

  /** The copy shares the facts. */
  copySkillContext(): SHSkillContext {
    const copy = new SHSkillContext(this.skill);
    copy.targets = this.targets;
    copy.section = this.section;
    copy.per = this.per;
    copy.endTime = this.endTime;
    copy.skillDamageAddition = this.skillDamageAddition;
    copy.extraDamage = this.extraDamage;
    copy.tempInfo = this.tempInfo;
    return copy;
  }
}
