import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { SystemModuleIdx as Idx } from '#net/protocol/SystemModuleIdx';
import type { SystemCommands } from './records';

/** The requests of the server's clock and of its protocol. */
export class SystemFacade extends BaseNetModule<SystemCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetSystemTime = this.command(Idx.GET_SYSTEM_TIME);
  readonly netRequestDescription = this.command(Idx.REQUEST_DESCRIPTION);
  readonly netMd5Description = this.command(Idx.MD5_DESCRIPTION);
}
