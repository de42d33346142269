import { TimerMgr } from '#framework/time/TimerMgr';
import type { TableRow } from '#tables/core/TableRow';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { PrivilegeMgr } from '../privilege/PrivilegeMgr';
import { PrivilegeType } from '../privilege/PrivilegeType';
import type { VitalityRecord } from './records';

type VitalityRow = TableRow<typeof VitalitySettingLO>;

const UNLIMITED_PURCHASES = 999;
/** Default values, as the server may leave out counts of 0. */
const NOTHING_YET = { value: 0, dailyRecoverTimes: 0, dailyBuyTimes: 0 };

/** One kind of stamina. Its present value follows from the last record and the server's clock. */
export class VitalityVo {
  Vo!: VitalityRecord;
  config!: VitalityRow;

  constructor(record: VitalityRecord) {
    this.Update(record);
  }

  Update(record: VitalityRecord): void {
    this.Vo = { ...NOTHING_YET, ...record };
    this.config = VitalitySettingLO.get(record.id) as VitalityRow;
  }

  get code(): number {
    return this.Vo.id;
  }

  get value(): number {
    return this.Vo.value;
  }

  /** 0 when the kind has never recovered, as its record may have no date then. */
  get lastRecoverTime(): number {
    return this.Vo.preRecoverDate ?? 0;
  }

  get dailyRecoverTimes(): number {
    return this.Vo.dailyRecoverTimes;
  }

  /** Milliseconds per point; Infinity when points don't come back with time. */
  get step(): number {
    const { recoveryInterval } = this.config;
    return recoveryInterval > 0 ? Math.max(1, recoveryInterval) * 1000 : Number.POSITIVE_INFINITY;
  }

  /** The limit, including privileges that raise it. */
  get limit(): number {
    let { limit } = this.config;
    for (const privilege of PrivilegeMgr.get(PrivilegeType.VITALITY_LIMIT)?.getPrivileges() ?? []) {
      if (Number(privilege.target) === this.code) limit += privilege.selfValue;
    }
    return limit;
  }

  /** The present points. Rewards may raise them above the limit. */
  get Value(): number {
    const { value, limit } = this;
    if (value >= limit) return value;
    return Math.min(limit, value + Math.max(0, Math.floor((TimerMgr.time - this.lastRecoverTime) / this.step)));
  }

  get isLimit(): boolean {
    return this.Value >= this.limit;
  }

  /** Milliseconds until the next point; -1 when none will come. */
  get coolTime(): number {
    const { step } = this;
    if (this.isLimit || !Number.isFinite(step)) return -1;
    return step - ((TimerMgr.time - this.lastRecoverTime) % step);
  }

  get nextRefreshTime(): number {
    const { coolTime } = this;
    return coolTime < 0 ? -1 : TimerMgr.time + coolTime;
  }

  /** Milliseconds until the limit is reached; -1 when it is, or never will be. */
  get maxCoolTimer(): number {
    const { coolTime } = this;
    return coolTime < 0 ? -1 : this.step * (this.limit - this.Value - 1) + coolTime;
  }

  get remainBuyTimes(): number {
    const { dailyBuyLimit } = this.config;
    return dailyBuyLimit > 0 ? Math.max(0, dailyBuyLimit - this.Vo.dailyBuyTimes) : UNLIMITED_PURCHASES;
  }
}
