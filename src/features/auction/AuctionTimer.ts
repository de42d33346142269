import { TimerMgr } from '#framework/TimerMgr';
import { AuctionModule } from './AuctionModule';
import { AuctionMsg } from './AuctionMsg';

/** The one deadline that a site waits for. One that has come already expires in a later frame, never inside `start`. */
export class AuctionTimer {
  private deadlineId = 0;

  start(endTime: number, callback: () => void): void {
    this.clear();
    this.deadlineId = TimerMgr.setDeadline(endTime, () => {
      callback();
      AuctionModule.ins.updateModel(AuctionMsg.OnAuctionChange);
    });
  }

  clear(): void {
    TimerMgr.removeTimeById(this.deadlineId);
  }
}
