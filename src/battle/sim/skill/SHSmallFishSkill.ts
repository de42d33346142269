import type { SHSkillContext } from '../core/SHSkillContext';
import { BattleReportType } from '../data/BattleReportType';
import { SHSkill } from './SHSkill';

/** A skill repeated by a passive, faster and stronger than the original. */
export class SHSmallFishSkill extends SHSkill {
  /** Added to the share of each damage section. */
  extraPercentDamage = 0;
  /** The owner's additional haste during this skill. */
  speed = 0;

  override init(...args: Parameters<SHSkill['init']>): void {
    this.extraPercentDamage = this.speed = 0;
    super.init(...args);
  }

  override sing(): boolean {
    if (!super.sing()) return false;
    const { speed } = this;
    this.changeHaste(speed);
    this.owner.timerOnce(this.skillCfg.afterTime, this, this.changeHaste, [-speed], false);
    return true;
  }

  override exceSingleEffect(
    context: SHSkillContext,
    cost: number,
    hitIds: Set<string>,
    runs: Parameters<SHSkill['exceSingleEffect']>[3],
    share: number,
    section: number,
  ): void {
    super.exceSingleEffect(context, cost, hitIds, runs, share + this.extraPercentDamage, section);
  }

  private changeHaste(amount: number): void {
    const { owner } = this;
    owner.attrs.changeVal('HASTE', amount);
    this.addReport({
      owner: owner.id,
      type: BattleReportType.VALUE_REPORT,
      time: this.execTime,
      valueReports: null,
      attrChange: { HASTE: amount },
    });
  }
}
