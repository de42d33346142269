import type { BattleRecord } from '../../sim/data/BattleRecords';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import { UnitAction } from './BattleReportAction';

/** The action of a record about one actor of a round room. */
export abstract class RoundAction<Report extends BattleRecord> extends UnitAction<Report, BaseBattleScene> {}
