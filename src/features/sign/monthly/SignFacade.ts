import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { SignModuleIdx as Idx } from '#net/protocol/SignModuleIdx';
import type { SignCommands } from './records';

/** The requests of the monthly sign-in. */
export class SignFacade extends BaseNetModule<SignCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netGetInfo = this.commandWithReply(Idx.GET_INFO);
  readonly netNormalSign = this.commandWithReply(Idx.NORMAL_SIGN, [], this.lock);
  readonly netSignAgain = this.commandWithReply(Idx.SIGN_AGAIN, ['day'], this.lock);
  readonly netDrawReward = this.commandWithReply(Idx.DAYS_REWARD, ['days'], this.lock);
  readonly netCountersign = this.commandWithReply(Idx.COUNTER_SIGN, ['day'], this.lock);
}
