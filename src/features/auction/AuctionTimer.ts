import { Deadline } from '#framework/time/Deadline';
import { AuctionModule } from './AuctionModule';
import { AuctionMsg } from './AuctionMsg';

/** The one deadline that a site waits for. One that has come already expires in a later frame, never inside `start`. */
export class AuctionTimer {
  private readonly deadline = new Deadline();

  start(endTime: number, callback: () => void): void {
    this.deadline.set(endTime, () => {
      callback();
      AuctionModule.ins.updateModel(AuctionMsg.OnAuctionChange);
    });
  }

  clear(): void {
    this.deadline.clear();
  }
}
