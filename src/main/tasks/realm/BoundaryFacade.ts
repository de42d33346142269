import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { BoundaryModuleIdx as Idx } from '#net/protocol/BoundaryModuleIdx';
import type { BoundaryCommands } from './records';

/** The requests of the realms. */
export class BoundaryFacade extends BaseNetModule<BoundaryCommands> {
  static override readonly moduleId = Idx.MODULE;

  private readonly lock = new RequestLock();
  readonly netReceiveRewards = this.command(Idx.COMMON_RECEIVE_REWARDS, ['taskId'], this.lock);
  readonly netBoundaryUpgrade = this.command(Idx.COMMON_BOUNDARY_UPGRADE, [], this.lock);
  readonly netDailyDraw = this.command(Idx.COMMAND_DAILY_DRAW, [], this.lock);
  readonly netReceiveAllTaskReward = this.command(Idx.RECEIVE_ALL_TASK_REWARD, ['taskSet'], this.lock);
}
