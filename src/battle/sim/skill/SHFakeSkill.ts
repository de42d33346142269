import type { SHUnit } from '../unit/SHUnit';
import { SHSkill } from './SHSkill';
import type { SectionArgs } from './SHSkillHits';

/**
 * A skill that a passive casts beside what its owner is doing: it costs nothing, has no cooldown, moves nobody and
 * leaves the owner's own cast alone.
 */
export class SHFakeSkill extends SHSkill {
  /** False when it finds nobody. */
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

  /** Unlike other casts it tells its targets as they are after the first hit. */
  override execEffect(cost: number): void {
    this.scheduleEnd();
    this.strike(cost);
    this.reportEffect(this.selector.exec());
  }

  /** The owner's own cast ends by itself. */
  override skillEnd(owner: SHUnit): void {
    this.tellDeaths(owner);
  }

  /** It has no direction: the owner need not look at whom it strikes. */
  override checkFace(): boolean {
    return true;
  }

  /** A single hit counts as the section after the last: it is not marked as the last one. */
  protected override get onlySection(): number {
    return 1;
  }

  /** Haste does not bring its hits forward. */
  protected override scheduleSection(playTime: number, args: SectionArgs): void {
    this.timer.soon(playTime, this, this.exceSingleEffect, args, this.owner);
  }
}
