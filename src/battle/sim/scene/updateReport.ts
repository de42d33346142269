import type { UpdateMainRoleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { SHUnit } from '../unit/SHUnit';
import type { SHBattleScene } from './SHBattleScene';

/** Creates a record with the present state of the hero or his companion. */
export function updateReport(scene: SHBattleScene, unit: SHUnit | null): UpdateMainRoleRecord {
  if (!unit) throw new Error('updateReport: the idle battle has no such unit');
  return { unit: unit.getReport(), owner: unit.id, time: scene.execTime, type: BattleReportType.UPDATE_MAINROLE };
}
