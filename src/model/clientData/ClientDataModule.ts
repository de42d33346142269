import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { ClientDataModuleIdx } from '#net/protocol/ClientDataModuleIdx';
import { ClientDataNetCmd } from './ClientDataNetCmd';

declare module '#framework/modules/Modules' {
  interface Modules {
    ClientDataModule: ClientDataModule;
  }
}

/** Numbers, texts and truth values. Anything larger has to be stored as JSON. */
export type ClientValue = number | string | boolean | null | undefined;
type Store = Record<string, ClientValue>;

interface ClientDataInfo {
  clientData: Store;
  /** Values for one day, deleted when the server's day changes. */
  dataForTomorrowClear: Store;
}

/** Settings and marks that the server keeps for the client, so that they follow the player to every device. */
@MVCRegister('ClientDataModule')
export class ClientDataModule extends BaseModule {
  declare static readonly ins: ClientDataModule;
  static override readonly moduleId = ClientDataModuleIdx.MODULE;
  /** Event: a lasting value was set. */
  static readonly VALUE_CHANGE = 'CLIENT_VALUE_CHANGE';

  data: ClientDataInfo = emptyInfo();
  isInit = false;
  /** Initialised before every model that reads a value in its own `onInit`. */
  override initPriority = 999;

  override onInit(info?: Partial<ClientDataInfo>): void {
    this.data = Object.assign(info ?? {}, {
      clientData: info?.clientData ?? {},
      dataForTomorrowClear: info?.dataForTomorrowClear ?? {},
    });
    this.isInit = true;
  }

  override onZeroHour(): void {
    this.data.dataForTomorrowClear = {};
  }

  check(key: string): boolean {
    return Object.hasOwn(this.data.clientData, key);
  }

  getValue(key: string): ClientValue {
    return this.check(key) ? this.data.clientData[key] : undefined;
  }

  /** Stores a lasting value on the server. Null is stored as 0. */
  setValue(key: string, value: ClientValue): void {
    const kept = value === null ? 0 : value;
    if (this.getValue(key) === kept) return;
    this.data.clientData[key] = kept;
    ClientDataNetCmd.ins.saveClientData(key, kept);
    this.updateModel(ClientDataModule.VALUE_CHANGE);
  }

  checkDay(key: string): boolean {
    return Object.hasOwn(this.data.dataForTomorrowClear, key);
  }

  getDayValue(key: string): ClientValue {
    return this.checkDay(key) ? this.data.dataForTomorrowClear[key] : undefined;
  }

  setDayValue(key: string, value: ClientValue): void {
    if (this.getDayValue(key) === value) return;
    this.data.dataForTomorrowClear[key] = value;
    ClientDataNetCmd.ins.saveDataForTomorrowClear(key, value);
  }
}

function emptyInfo(): ClientDataInfo {
  return { clientData: {}, dataForTomorrowClear: {} };
}
