import type { LotteryMsg } from '../LotteryMsg';
import type { DrawRow } from '../records';
import type { LotteryPool } from './LotteryPool';
import { PoolMgr } from './PoolMgr';

/** Base of the managers that have one pool. */
export abstract class SinglePoolMgr extends PoolMgr {
  protected abstract readonly changeEvent: LotteryMsg;

  abstract get pool(): LotteryPool;

  /** Called after a draw, once the model has its record. */
  updateLottery(_row: DrawRow): void {
    this.totalRedPoint();
    this.updateModel(this.changeEvent);
  }

  protected override isInviting(): boolean {
    return this.pool.isInviting;
  }
}
