import type { SHUnit } from '../unit/SHUnit';
import { SHSkill } from './SHSkill';
import type { SectionArgs } from './SHSkillHits';

/**
 * A skill that a passive casts while its owner does something else. It costs nothing, has no cooldown, moves no unit,
 * and doesn't interrupt the owner's own cast.
 */
export class SHFakeSkill extends SHSkill {
  /** False if it finds no target. */
  override play(): boolean {
    this._curSelectUnits = this.selector.exec();
    if (this._curSelectUnits.length === 0) return false;
    this.sing();
    return true;
  }

  override sing(): boolean {
    const { owner } = this;
    if (!owner.active) return false;
    this._curSelectUnits = this.selector.exec();
    this.reportSing();
    owner.timerOnce(this.skillCfg.singTime, this, this.release, [0], false);
    return true;
  }

  override release(cost: number): boolean {
    if (!this.owner.active || this._curSelectUnits.length === 0) return false;
    this.addReport(this.getReleaseReport(this._curSelectUnits));
    return this.effect(cost);
  }

  /** Unlike other casts, it reports its targets with their state after the first hit. */
  override execEffect(cost: number): void {
    this.scheduleEnd();
    this.strike(cost);
    this.reportEffect(this.selector.exec());
  }

  /** Doesn't end the owner's own cast. */
  override skillEnd(owner: SHUnit): void {
    this.tellDeaths(owner);
  }

  /** Always true, as the owner doesn't have to face the target. */
  override checkFace(): boolean {
    return true;
  }

  /** A single hit has the index after the last section, so it isn't marked as the last one. */
  protected override get onlySection(): number {
    return 1;
  }

  /** Schedules the hits without regard to haste. */
  protected override scheduleSection(playTime: number, args: SectionArgs): void {
    this.timer.soon(playTime, this, this.exceSingleEffect, args, this.owner);
  }
}
