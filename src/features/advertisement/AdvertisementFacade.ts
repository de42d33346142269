import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { AdvertisementModuleIdx as Idx } from '#net/protocol/AdvertisementModuleIdx';
import type { AdvertisementCommands } from './records';

/** The requests of the advertisements. */
export class AdvertisementFacade extends BaseNetModule<AdvertisementCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netReqViewAd = this.command(Idx.REQ_VIEW_AD, ['type']);
  readonly netViewAdFinish = this.command(Idx.VIEW_AD_FINISH);
}
