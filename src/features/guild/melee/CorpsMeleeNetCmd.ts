import { PushNetCmd, SingletonM } from '#framework/decorators';
import { CorpsMeleeModuleIdx as Idx } from '#net/protocol/CorpsMeleeModuleIdx';
import { CorpsMeleeFacade } from './CorpsMeleeFacade';

/** The melee has no model and no window: what the server tells of it is taken and dropped. */
@SingletonM
export class CorpsMeleeNetCmd extends CorpsMeleeFacade {
  declare static readonly ins: CorpsMeleeNetCmd;

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushPushActivityStart(): void {}

  @PushNetCmd(Idx.PUSH_ADD_CORPS_TIMES)
  pushPushAddCorpsTimes(): void {}

  @PushNetCmd(Idx.PUSH_CORPS_RECORD)
  pushPushCorpsRecord(): void {}

  @PushNetCmd(Idx.PUSH_GLOBAL_RECORD)
  pushPushGlobalRecord(): void {}

  @PushNetCmd(Idx.PUSH_CORPS_SCORE)
  pushPushCorpsScore(): void {}
}
