// Offered to servers, data and hosts: nothing in the game calls it.

import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { AssistActivityModuleIdx as Idx } from '#net/protocol/AssistActivityModuleIdx';
import type { AssistActivityCommands } from './records';

/** The requests of the assist activity. */
export class AssistActivityFacade extends BaseNetModule<AssistActivityCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetModuleInfo = this.command(Idx.GET_MODULE_INFO, ['activityId']);
  readonly netViewAssistInfo = this.command(Idx.VIEW_ASSIST_INFO, ['activityId']);
  readonly netDrawAchieveReward = this.command(Idx.DRAW_ACHIEVE_REWARD, ['achieveId'], new RequestLock());
  readonly netViewDrawRecord = this.command(Idx.VIEW_DRAW_RECORD, ['activity', 'achieveId']);
}
