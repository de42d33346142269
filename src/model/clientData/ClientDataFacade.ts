import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { ClientDataModuleIdx } from '#net/protocol/ClientDataModuleIdx';

export class ClientDataFacade extends BaseNetModule {
  static override readonly moduleId = ClientDataModuleIdx.MODULE;

  netSaveClientData(key: string, value: unknown, callback?: NetCallback): void {
    this.request(ClientDataModuleIdx.SAVE_CLIENT_DATA, { key, value }, callback);
  }

  netSaveDataForTomorrowClear(key: string, value: unknown, callback?: NetCallback): void {
    this.request(ClientDataModuleIdx.SAVE_DATA_FOR_TOMORROW_CLEAR, { key, value }, callback);
  }
}
