import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';
import type { SHTempInfoKey } from './SHTempInfoKey';
import { type FactOf, TempInfo } from './TempInfo';

/** Data shared by all hits of one cast. */
export class SHSkillContext {
  /** The units of the current damage section. */
  targets: SHUnit[] = [];
  /** Index of the current damage section. */
  section = 0;
  /** This section's share of the skill's damage. */
  per = 1;
  /** Battle time at which the cast's recovery time is over. */
  endTime = 0;
  /** A bonus on the final damage, as a share. */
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

  /** The copy shares the facts with the original. */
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
