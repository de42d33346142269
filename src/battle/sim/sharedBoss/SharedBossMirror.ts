import type { BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { SHUnit } from '../unit/SHUnit';
import { SHFamousBossBattleScene } from './SHFamousBossBattleScene';

const GET_UP_MS = 100;

/**
 * A client's copy of a shared battle for display. Only the server decides who dies, so units that fall here are revived
 * at once.
 */
export class SharedBossMirror extends SHFamousBossBattleScene {
  override initFamousBoss(...start: Parameters<SHFamousBossBattleScene['initFamousBoss']>): void {
    super.initFamousBoss(...start);
    this.timer.loop(GET_UP_MS, this, this.raiseFallen);
  }

  override addReport(record: BattleRecord): void {
    if (record.type !== BattleReportType.DEATH) super.addReport(withoutDeaths(record));
  }

  override checkEnd(): boolean {
    return this.isEnd();
  }

  private raiseFallen(): void {
    for (const unit of this.unitMgr.unitinfos) if (unit.isDie()) this.raise(unit);
  }

  private raise({ id, attrs }: SHUnit): void {
    // The last hit may have gone below 0, and views count that, too.
    const HP = attrs.hpMax - attrs.hp;
    attrs.tianCan(attrs.hpMax);
    this.addReport({ type: BattleReportType.TIME_RECOVER, owner: id, time: this.execTime, attrChange: { HP } });
  }
}

/** Also removes deaths that are inside another record. */
function withoutDeaths(record: BattleRecord): BattleRecord {
  const inner = 'valueReports' in record ? record.valueReports : null;
  if (!inner?.length) return record;
  const told = inner.filter(({ type }) => type !== BattleReportType.DEATH).map(withoutDeaths);
  return { ...record, valueReports: told } as BattleRecord;
}
