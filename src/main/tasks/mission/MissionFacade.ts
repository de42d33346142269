import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { MissionModuleIdx as Idx } from '#net/protocol/MissionModuleIdx';
import type { MissionCommands } from './records';

/** The requests of the timed missions. */
export class MissionFacade extends BaseNetModule<MissionCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetInfo = this.commandWithReply(Idx.GET_INFO);
  readonly netStart = this.commandWithReply(Idx.START, [], new RequestLock());
  readonly netStop = this.commandWithReply(Idx.STOP, [], new RequestLock());
  readonly netDrawTaskReward = this.commandWithReply(Idx.DRAW_TASK_REWARD, [], new RequestLock());
}
