import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';

export class SystemFacade extends BaseNetModule {
  static override readonly moduleId = SystemModuleIdx.MODULE;

  /** The reply is the server's time in milliseconds. */
  netGetSystemTime(callback: NetCallback): void {
    this.request(SystemModuleIdx.GET_SYSTEM_TIME, null, callback);
  }

  /** The reply is the packed description of the protocol. */
  netRequestDescription(callback: NetCallback): void {
    this.request(SystemModuleIdx.REQUEST_DESCRIPTION, null, callback);
  }

  netMd5Description(callback: NetCallback): void {
    this.request(SystemModuleIdx.MD5_DESCRIPTION, null, callback);
  }
}
