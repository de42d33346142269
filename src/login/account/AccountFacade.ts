import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { AccountModuleIdx as Idx } from '#net/protocol/AccountModuleIdx';
import type { AccountCommands } from './records';

/** The requests of the account module. */
export class AccountFacade extends BaseNetModule<AccountCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netCreate = this.command(Idx.COMMAND_CREATE, ['account', 'role', 'name', 'channel', 'extend']);
  readonly netLogin = this.command(Idx.COMMAND_LOGIN, [
    'account',
    'timestamp',
    'key',
    'adult',
    'channel',
    'focuse',
    'extend',
    'loginAddress',
    'originStr',
  ]);
  readonly netRelogin = this.command(Idx.COMMAND_RELOGIN, ['account', 'timestamp', 'key']);
  readonly netCheckAccount = this.command(Idx.COMMAND_CHECK_ACCOUNT, ['account']);
  readonly netRandomName = this.command(Idx.COMMAND_RANDOM_NAME, ['sex']);
  readonly netGetLoginInfo = this.command(Idx.COMMAND_LOGIN_INFO);
  readonly netLoginComplete = this.command(Idx.COMMAND_LOGIN_COMPLETE);
}
