import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { VitalityModuleIdx as Idx } from '#net/protocol/VitalityModuleIdx';
import type { VitalityCommands } from './records';

/** The requests of stamina. */
export class VitalityFacade extends BaseNetModule<VitalityCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetVitalityInfo = this.question(Idx.GET_INFO, ['id']);
  readonly buyLock = new RequestLock();
  readonly netBuyVitality = this.command(Idx.BUY_VITALITY, ['id', 'amount'], this.buyLock);
}
