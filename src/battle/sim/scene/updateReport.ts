import type { UpdateMainRoleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { SHUnit } from '../unit/SHUnit';
import type { SHBattleScene } from './SHBattleScene';

/** The hero or its companion as it is now. */
export function updateReport(scene: SHBattleScene, unit: SHUnit | null): UpdateMainRoleRecord {
  if (!unit) throw new Error('updateReport: the idle battle has no such unit');
  return { unit: unit.getReport(), owner: unit.id, time: scene.execTime, type: BattleReportType.UPDATE_MAINROLE };
}
