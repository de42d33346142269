import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { VeinModuleIdx as Idx } from '#net/protocol/VeinModuleIdx';
import type { VeinCommands } from './records';

/** The requests of the meridians. Strikes and warming have no lock: they are done by quick taps. */
export class VeinFacade extends BaseNetModule<VeinCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly composing = new RequestLock({ timeoutMs: 2000 });

  readonly netInfo = this.question(Idx.INFO);
  readonly netChongAcupoints = this.command(Idx.CHONG_ACUPOINTS, ['acupointId', 'itemId']);
  readonly netWarm = this.command(Idx.WARM, ['acupointId']);
  readonly netCiVein = this.command(Idx.CI_VEIN, ['veinInfoId'], new RequestLock());
  readonly netComposition = this.command(Idx.COMPOSITION, ['itemIds', 'itemNums'], this.composing);
  readonly netCompositionRate = this.command(Idx.COMPOSITION_RATE, ['itemId', 'num']);
  readonly netCompositionOneKey = this.command(Idx.COMPOSITION_ONE_KEY, ['items'], this.composing);
}
