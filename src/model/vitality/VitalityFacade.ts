import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { RequestLock } from '#framework/RequestLock';
import { VitalityModuleIdx } from '#net/protocol/VitalityModuleIdx';

export class VitalityFacade extends BaseNetModule {
  static override readonly moduleId = VitalityModuleIdx.MODULE;
  private readonly buyLock = new RequestLock();

  netGetVitalityInfo(id: readonly number[], callback?: NetCallback): void {
    this.request(VitalityModuleIdx.GET_INFO, { id }, callback);
  }

  netBuyVitality(id: number, amount: number, callback?: NetCallback): void {
    this.request(VitalityModuleIdx.BUY_VITALITY, { id, amount }, callback, this.buyLock);
  }
}
