import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { InstallationModuleIdx as Idx } from '#net/protocol/InstallationModuleIdx';
import type { InstallationCommands } from './records';

/** The requests of the homestead's buildings. */
export class InstallationFacade extends BaseNetModule<InstallationCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One change of staff at a time: of two at once, both could count the same companion. */
  private readonly stationLock = new RequestLock();

  readonly netInfo = this.command(Idx.COMMON_INFO);
  readonly netBuy = this.command(Idx.COMMON_BUY, ['baseId', 'index'], new RequestLock());
  readonly netLevelUp = this.command(Idx.COMMON_LEVEL_UP, ['installationId', 'immediate'], new RequestLock());
  readonly netEnter = this.command(Idx.ENTER, ['installationId', 'index2PetId'], this.stationLock);
  readonly netLeave = this.command(Idx.LEAVE, ['installationId', 'index'], this.stationLock);
  readonly netFurniture = this.command(Idx.FURNITURE_LEVEL_UP, ['installId', 'furnitureId'], new RequestLock());
  readonly netDrawTask = this.command(Idx.DRAW_TASK_REWARD, ['taskId'], new RequestLock());
}
