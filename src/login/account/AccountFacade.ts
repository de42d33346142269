import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { AccountModuleIdx } from '#net/protocol/AccountModuleIdx';

export interface LoginArgs {
  account: string;
  /** The time that the signature covers. */
  timestamp: number;
  /** The login's signature, null when nobody has signed. */
  key: string | null;
  adult: boolean;
  channel: string | number;
  focuse: boolean;
  extend: string | null;
  loginAddress: string;
  originStr: string | null;
}

export interface CreateArgs {
  account: string;
  role: number;
  name: string;
  channel: string | number;
  extend: string | null;
}

/** The requests of the account module. The server reads the fields in this order. */
export class AccountFacade extends BaseNetModule {
  static override readonly moduleId = AccountModuleIdx.MODULE;

  netCreate({ account, role, name, channel, extend }: CreateArgs, callback: NetCallback): void {
    this.request(AccountModuleIdx.COMMAND_CREATE, { account, role, name, channel, extend }, callback);
  }

  netLogin(args: LoginArgs, callback: NetCallback): void {
    const { account, timestamp, key, adult, channel, focuse, extend, loginAddress, originStr } = args;
    const values = { account, timestamp, key, adult, channel, focuse, extend, loginAddress, originStr };
    this.request(AccountModuleIdx.COMMAND_LOGIN, values, callback);
  }

  netRelogin(
    { account, timestamp, key }: Pick<LoginArgs, 'account' | 'timestamp' | 'key'>,
    callback: NetCallback,
  ): void {
    this.request(AccountModuleIdx.COMMAND_RELOGIN, { account, timestamp, key }, callback);
  }

  netCheckAccount(account: string, callback: NetCallback): void {
    this.request(AccountModuleIdx.COMMAND_CHECK_ACCOUNT, { account }, callback);
  }

  netRandomName(sex: string, callback: NetCallback): void {
    this.request(AccountModuleIdx.COMMAND_RANDOM_NAME, { sex }, callback);
  }

  netGetLoginInfo(callback: NetCallback): void {
    this.request(AccountModuleIdx.COMMAND_LOGIN_INFO, null, callback);
  }

  netLoginComplete(callback?: NetCallback): void {
    this.request(AccountModuleIdx.COMMAND_LOGIN_COMPLETE, null, callback);
  }
}
