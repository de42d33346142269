import { PushNetCmd, SingletonM } from '#framework/decorators';
import { CorpsBountyModuleIdx as Idx } from '#net/protocol/CorpsBountyModuleIdx';
import { CorpsBountyFacade } from './CorpsBountyFacade';

/** The bounty bar has no model and no window: what the server tells of it is taken and dropped. */
@SingletonM
export class CorpsBountyNetCmd extends CorpsBountyFacade {
  declare static readonly ins: CorpsBountyNetCmd;

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushPushActivityStart(): void {}

  @PushNetCmd(Idx.PUSH_TASK_REFRESH)
  pushPushTaskRefresh(): void {}
}
