import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { InstallationResourceModuleIdx as Idx } from '#net/protocol/InstallationResourceModuleIdx';
import type { InstallationResourceCommands } from './records';

/** The requests for what has gathered in the buildings. */
export class InstallationResourceFacade extends BaseNetModule<InstallationResourceCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGather = this.command(Idx.COMMAND_GATHER, ['installIds'], new RequestLocks());
  readonly netShowResource = this.question(Idx.COMMAND_SHOW_RESOURCE, ['installIds']);
}
