import type { BattleRecord } from '../../sim/data/BattleRecords';
import type { RoomActions } from './BattleRoom';
import type { BattleRoomTimer } from './BattleRoomTimer';
import { ReportQueue } from './ReportQueue';

/** Plays the records of a finished battle, each at its time on the room's clock. */
export class ReportTimeline {
  readonly actionQueue = new ReportQueue();
  /** Room time from `play` to the last step. */
  execTime = 0;
  isStop = true;

  private startTime = 0;
  private timer: BattleRoomTimer | null = null;
  private actions: Pick<RoomActions, 'playAction'> | null = null;

  /** Drops the remaining records of the last battle. */
  init(timer: BattleRoomTimer, actions: Pick<RoomActions, 'playAction'>): void {
    this.disposeObj();
    this.timer = timer;
    this.actions = actions;
  }

  play(records: readonly BattleRecord[] | null | undefined): void {
    if (!records?.length || !this.timer) return;
    this.isStop = false;
    this.startTime = this.timer.currTimer;
    this.execTime = 0;
    this.actionQueue.set(records);
    this.timer.frameLoop(1, this, this.step);
  }

  addReport(record: BattleRecord): void {
    this.actionQueue.add(record);
  }

  stop(): void {
    this.isStop = true;
  }

  resume(): void {
    this.isStop = false;
  }

  reset(): void {
    this.stop();
    this.actionQueue.clear();
    this.execTime = 0;
  }

  disposeObj(): void {
    this.timer?.clear(this, this.step);
    this.reset();
  }

  private step(): void {
    const { actionQueue: queue } = this;
    for (let next = queue.peek(); next && this.isDue(next); next = queue.peek()) {
      queue.get();
      this.actions?.playAction(next);
    }
    this.execTime = (this.timer?.currTimer ?? 0) - this.startTime;
  }

  /** A damaged record without a time is played at once, as it would otherwise block those behind it. */
  private isDue(record: BattleRecord): boolean {
    return !this.isStop && this.execTime >= (record.realtime || record.time || 0);
  }
}
