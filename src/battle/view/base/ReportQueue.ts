import type { BattleRecord } from '../../sim/data/BattleRecords';

/** A list of records with the position of the next one to read. */
export class ReportQueue {
  private list: BattleRecord[] = [];
  private useLength = 0;

  /** The number of unread records. */
  get length(): number {
    return this.list.length - this.useLength;
  }

  get isEmpty(): boolean {
    return this.length === 0;
  }

  /** Copies the list and starts at its beginning. */
  set(records: readonly BattleRecord[]): void {
    this.list = [...records];
    this.useLength = 0;
  }

  add(record: BattleRecord): void {
    this.list.push(record);
  }

  /** Returns the next record without reading it. */
  peek(): BattleRecord | undefined {
    return this.list[this.useLength];
  }

  get(): BattleRecord | undefined {
    return this.isEmpty ? undefined : this.list[this.useLength++];
  }

  clear(): void {
    this.set([]);
  }
}
