import type { Id } from '../core/sameId';
import type { BattleRecord, InitRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { InitEffectRow } from '../data/rows';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';

/**
 * Handler of one kind of start effect. One object serves all units, so what it remembers about one of them goes
 * into the content it decoded, or into the arguments of what it schedules.
 */
export abstract class SHInitEffect<Content = unknown> {
  /** `maId`: the martial art whose effect it is, when it is one's. */
  exce(unit: SHUnit, row: InitEffectRow, maId: Id | null = null): void {
    const record = this.exec0(unit, unit, row, this.decodeContent(row), maId);
    if (record) unit.battleScene.addReport(record);
  }

  /** Anew for every run. */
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

/** The unit's skills of that martial art; none without one. */
export function skillsOf(unit: SHUnit, maId: Id | null): SHSkill[] {
  if (maId === null) return [];
  return unit.skills.getSkills().filter((skill) => `${skill.maSkillInfo?.baseId}` === `${maId}`);
}
