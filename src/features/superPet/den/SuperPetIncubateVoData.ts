import { TimerMgr } from '#framework/time/TimerMgr';
import { SuperPetEgeConfigLO } from '#tables/superPet/SuperPetEgeConfigLO';
import type { DenRecord } from '../records';

/** An open den as the server last told of it. Views keep its index and ask again. */
export class SuperPetIncubateVoData {
  static createVo(record: DenRecord, posId: number): SuperPetIncubateVoData {
    return new SuperPetIncubateVoData(record.baseId ?? 0, record.endTime ?? 0, posId);
  }

  private constructor(
    readonly baseId: number,
    readonly endTime: number,
    readonly posId: number,
  ) {}

  get baseLo() {
    return SuperPetEgeConfigLO.get(this.baseId);
  }

  /** The length of the whole hatching. */
  get totalMs(): number {
    return 1000 * (this.baseLo?.incubateTime ?? 0);
  }

  get modelURL(): string {
    return this.baseLo?.egeModelURL ?? '';
  }

  get hasEge(): boolean {
    return this.baseId > 0;
  }

  get isIncubateFinshed(): boolean {
    return this.hasEge && TimerMgr.time >= this.endTime;
  }
}

export const denName = (index: number) => `第${index + 1}灵窝`;
