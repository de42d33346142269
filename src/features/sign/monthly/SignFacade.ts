import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { SignModuleIdx as Idx } from '#net/protocol/SignModuleIdx';
import type { SignCommands } from './records';

/** The requests of the monthly sign-in. */
export class SignFacade extends BaseNetModule<SignCommands> {
  static override readonly moduleId = Idx.MODULE;
  readonly lock = new RequestLock();

  readonly netGetInfo = this.question(Idx.GET_INFO);
  readonly netNormalSign = this.command(Idx.NORMAL_SIGN, [], this.lock);
  readonly netSignAgain = this.command(Idx.SIGN_AGAIN, ['day'], this.lock);
  readonly netDrawReward = this.command(Idx.DAYS_REWARD, ['days'], this.lock);
  readonly netCountersign = this.command(Idx.COUNTER_SIGN, ['day'], this.lock);
}
