import type { DarkSingleMultiRow } from '#tables/darkSingle/DarkSingleMultiConfigLO';
import { DarkSingleDropMgr } from './DarkSingleDropMgr';
import type { DarkSingleItemVo } from './DarkSingleItemVo';

/** A place for one charm. Each multiple opens one more. */
export class DarkSingleSlotVo {
  data: DarkSingleItemVo | null = null;

  constructor(private readonly lo: DarkSingleMultiRow) {}

  get isUnlock(): boolean {
    return this.lo.id <= DarkSingleDropMgr.ins.selectMultiple;
  }
}
