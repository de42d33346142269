import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { MissionModuleIdx as Idx } from '#net/protocol/MissionModuleIdx';
import type { MissionCommands } from './records';

/** The requests of the timed missions. */
export class MissionFacade extends BaseNetModule<MissionCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetInfo = this.command(Idx.GET_INFO);
  readonly netStart = this.command(Idx.START, [], new RequestLock());
  readonly netStop = this.command(Idx.STOP, [], new RequestLock());
  readonly netDrawTaskReward = this.command(Idx.DRAW_TASK_REWARD, [], new RequestLock());
}
