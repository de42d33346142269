import type { BattleRecord } from '../../sim/data/BattleRecords';

/** Records in their order, and how far they have been read. */
export class ReportQueue {
  private list: BattleRecord[] = [];
  private useLength = 0;

  /** How many are unread. */
  get length(): number {
    return this.list.length - this.useLength;
  }

  get isEmpty(): boolean {
    return this.length === 0;
  }

  /** Takes a copy of the list, all of it unread. */
  set(records: readonly BattleRecord[]): void {
    this.list = [...records];
    this.useLength = 0;
  }

  add(record: BattleRecord): void {
    this.list.push(record);
  }

  /** The next record, which stays unread. */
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
