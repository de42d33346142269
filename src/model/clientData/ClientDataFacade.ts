import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { ClientDataModuleIdx as Idx } from '#net/protocol/ClientDataModuleIdx';
import type { ClientDataCommands } from './records';

/** The requests of the client's data. */
export class ClientDataFacade extends BaseNetModule<ClientDataCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netSaveClientData = this.command(Idx.SAVE_CLIENT_DATA, ['key', 'value']);
  readonly netSaveDataForTomorrowClear = this.command(Idx.SAVE_DATA_FOR_TOMORROW_CLEAR, ['key', 'value']);
}
