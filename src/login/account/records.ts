import type { Bare, Id } from '#framework/requests/Commands';
import type { AccountModuleIdx as Idx } from '#net/protocol/AccountModuleIdx';

export interface LoginInfo {
  /** The login data of each model, by module id. */
  content: Record<number, unknown>;
  worldLevel: number;
  wallet: { currencyMap: Record<string, number> };
}

export interface CreatedRole {
  id: Id;
  name: string;
}

interface SignedAccount {
  account: string;
  /** The time that the signature covers. */
  timestamp: number;
  /** The login's signature; null when the login is unsigned. */
  key: string | null;
}

interface LoginArgs extends SignedAccount {
  adult: boolean;
  channel: string | number;
  focuse: boolean;
  extend: string | null;
  loginAddress: string;
  originStr: string | null;
}

export interface AccountCommands {
  [Idx.COMMAND_CREATE](args: {
    account: string;
    role: number;
    name: string;
    channel: string | number;
    extend: string | null;
  }): CreatedRole | null | undefined;
  [Idx.COMMAND_LOGIN](args: LoginArgs): void;
  [Idx.COMMAND_RELOGIN](args: SignedAccount): void;
  [Idx.COMMAND_CHECK_ACCOUNT](args: { account: string }): Bare<boolean>;
  [Idx.COMMAND_LOGIN_INFO](): LoginInfo | null | undefined;
  [Idx.COMMAND_LOGIN_COMPLETE](): void;
  [Idx.COMMAND_RANDOM_NAME](args: { sex: string }): Bare<string | null>;
}
