import { SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/RequestLock';
import { AdvertisementFacade } from './AdvertisementFacade';

/** Tells the server of a video's beginning and end. Both give the reply's code. */
@SingletonM
export class AdvertisementNetCmd extends AdvertisementFacade {
  declare static readonly ins: AdvertisementNetCmd;

  /** It keeps no request back, since the end of a video must always be told: it only says that one is under way. */
  private readonly lock = new RequestLock();

  get isAsking(): boolean {
    return this.lock.isLocked;
  }

  reqViewAd(type: string): Promise<number> {
    return this.ask((onReply) => this.netReqViewAd(type, onReply));
  }

  viewAdFinish(): Promise<number> {
    return this.ask((onReply) => this.netViewAdFinish(onReply));
  }

  private async ask(send: (onReply: (code: number) => void) => void): Promise<number> {
    const unlock = this.lock.hold();
    const code = await new Promise(send);
    unlock();
    return code;
  }
}
