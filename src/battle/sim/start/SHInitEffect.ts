import type { Id } from '../core/sameId';
import type { BattleRecord, InitRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { InitEffectRow } from '../data/rows';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';

/**
 * Handler of one kind of start effect. All units share one object, so data about a unit belong in the decoded content
 * or in the arguments of scheduled calls.
 */
export abstract class SHInitEffect<Content = unknown> {
  /** `maId`: the martial art to which the effect belongs, if any. */
  exce(unit: SHUnit, row: InitEffectRow, maId: Id | null = null): void {
    const record = this.exec0(unit, unit, row, this.decodeContent(row), maId);
    if (record) unit.battleScene.addReport(record);
  }

  /** Called for every run. */
  abstract decodeContent(row: InitEffectRow): Content;

  abstract exec0(
    caster: SHUnit,
    target: SHUnit,
    row: InitEffectRow,
    content: Content,
    maId: Id | null,
  ): BattleRecord | null;

  protected initRecord(unit: SHUnit, row: InitEffectRow): InitRecord {
    return {
      owner: unit.id,
      type: BattleReportType.INIT,
      time: unit.battleScene.execTime,
      initEffectId: row.id,
      attrChange: null,
    };
  }
}

/** The unit's skills of this martial art. Empty without one. */
export function skillsOf(unit: SHUnit, maId: Id | null): SHSkill[] {
  if (maId === null) return [];
  return unit.skills.getSkills().filter((skill) => `${skill.maSkillInfo?.baseId}` === `${maId}`);
}
