import { SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/requests/RequestLock';
import { AdvertisementFacade } from './AdvertisementFacade';

/** Tells the server of a video's beginning and end. Both give whether it agrees. */
@SingletonM
export class AdvertisementNetCmd extends AdvertisementFacade {
  declare static readonly ins: AdvertisementNetCmd;

  /** Keeps no request back, since the end of a video must always be told: it only says that one is under way. */
  private readonly lock = new RequestLock();

  get isAsking(): boolean {
    return this.lock.isLocked;
  }

  reqViewAd(type: string): Promise<boolean> {
    return this.isAgreed(this.netReqViewAd.ask(type));
  }

  viewAdFinish(): Promise<boolean> {
    return this.isAgreed(this.netViewAdFinish.ask());
  }

  private async isAgreed(asked: Promise<object | undefined>): Promise<boolean> {
    const unlock = this.lock.hold();
    const answer = await asked;
    unlock();
    return answer !== undefined;
  }
}
