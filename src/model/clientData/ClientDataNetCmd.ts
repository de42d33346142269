import { SingletonM } from '#framework/decorators';
import { ClientDataFacade } from './ClientDataFacade';

/** Sends to the server what `ClientDataModule` stores there. */
@SingletonM
export class ClientDataNetCmd extends ClientDataFacade {
  declare static readonly ins: ClientDataNetCmd;

  saveClientData(key: string, value: unknown): void {
    this.netSaveClientData(key, value);
  }

  saveDataForTomorrowClear(key: string, value: unknown): void {
    this.netSaveDataForTomorrowClear(key, value);
  }
}
