import type { PetBuffRecord } from '../records';

/** One passive of a companion. */
export class PetBuffVo {
  private constructor(
    public vo: PetBuffRecord,
    /** Its key in the map of the companion's passives. */
    public key: string,
  ) {}

  static create(record: PetBuffRecord, key: string): PetBuffVo {
    return new PetBuffVo(record, key);
  }

  get buffId(): number {
    return this.vo.buffId;
  }

  get quality(): number {
    return this.vo.quality;
  }

  get level(): number {
    return this.vo.level;
  }

  get isLock(): boolean {
    return !!this.vo.lock;
  }

  setLock(isLocked: boolean): void {
    this.vo.lock = isLocked;
  }
}
