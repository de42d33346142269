import { BaseNetModule } from '#framework/BaseNetModule';
import { AdvertisementModuleIdx as Idx } from '#net/protocol/AdvertisementModuleIdx';
import type { AdvertisementCommands } from './records';

/** The requests of the advertisements. */
export class AdvertisementFacade extends BaseNetModule<AdvertisementCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netReqViewAd = this.commandWithReply(Idx.REQ_VIEW_AD, ['type']);
  readonly netViewAdFinish = this.commandWithReply(Idx.VIEW_AD_FINISH);
}
