import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { VeinModuleIdx as Idx } from '#net/protocol/VeinModuleIdx';
import type { VeinCommands } from './records';

/** The requests of the meridians. Strikes and warming have no lock: they are done by quick taps. */
export class VeinFacade extends BaseNetModule<VeinCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly composing = new RequestLock({ timeoutMs: 2000 });

  readonly netInfo = this.commandWithReply(Idx.INFO, []);
  readonly netChongAcupoints = this.commandWithReply(Idx.CHONG_ACUPOINTS, ['acupointId', 'itemId']);
  readonly netWarm = this.commandWithReply(Idx.WARM, ['acupointId']);
  readonly netCiVein = this.commandWithReply(Idx.CI_VEIN, ['veinInfoId'], new RequestLock());
  readonly netComposition = this.commandWithReply(Idx.COMPOSITION, ['itemIds', 'itemNums'], this.composing);
  readonly netCompositionRate = this.commandWithReply(Idx.COMPOSITION_RATE, ['itemId', 'num']);
  readonly netCompositionOneKey = this.commandWithReply(Idx.COMPOSITION_ONE_KEY, ['items'], this.composing);
}
