import { App } from '#framework/App';
import type { ReplyOf } from '#framework/Commands';
import { hostSources } from '#framework/core/hostSources';
import { DateUtil } from '#framework/DateUtil';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { TimerMgr } from '#framework/TimerMgr';
import { endSession } from '#net/endSession';
import { NetMgr } from '#net/NetMgr';
import { AccountModuleIdx } from '#net/protocol/AccountModuleIdx';
import { SdkFacade } from '../channel/SdkFacade';
import { LoginModel } from '../servers/LoginModel';
import { AccountFacade } from './AccountFacade';
import { AccountModule } from './AccountModule';
import { accountText } from './accountText';
import type { AccountCommands } from './records';
import { BANNED, type LoginReply, showRefusedLogin } from './refusedLogin';

export type CreateReply = ReplyOf<AccountCommands[typeof AccountModuleIdx.COMMAND_CREATE]>;

const UNKNOWN_ADDRESS = '未知';
const TITLE = '账号异常';
/** A ban that ends within a frame or two is not worth a word. */
const SHORT_BAN_MS = 33;

/** Creates roles, logs in and out, and hands the login information over. */
@SingletonM
export class AccountNetCmd extends AccountFacade {
  declare static readonly ins: AccountNetCmd;
  /** A ban or a kick forbids to log in. */
  block = false;
  /** After a lost line, until the models have their fresh data. */
  isReturning = false;

  create(role: number, name: string): Promise<CreateReply> {
    const channel = SdkFacade.operationConfigVo.channelId;
    return new Promise((resolve) => this.netCreate(accountText(), role, name, channel, null, resolve));
  }

  /** Nothing, and no request, while the account is blocked. */
  login(): Promise<LoginReply> | undefined {
    if (this.block) return undefined;
    const { account, timestamp, key } = this.signedAccount();
    const isAdult = true;
    const isFocused = false;
    const channel = SdkFacade.operationConfigVo.channelId || 1;
    const address = LoginModel.ins.vo?.ipAddress ?? UNKNOWN_ADDRESS;
    const origin = SdkFacade.channelObj?.sdkParam?.channelId ?? null;
    return new Promise((resolve) =>
      this.netLogin(account, timestamp, key, isAdult, channel, isFocused, null, address, origin, (reply) =>
        resolve(this.takeReply(reply)),
      ),
    );
  }

  /** Back in after the line was lost, with the signature of the first login. */
  relogin(): Promise<LoginReply> {
    const { account, timestamp, key } = this.signedAccount();
    return new Promise((resolve) =>
      this.netRelogin(account, timestamp, key, (reply) => resolve(this.takeReply(reply))),
    );
  }

  /** Settles as soon as the models have their data; false when the server gave none. */
  getStartLoginInfo(): Promise<boolean> {
    return this.getLoginInfo(false);
  }

  getLoginInfo(isRelogin: boolean): Promise<boolean> {
    return new Promise((resolve, reject) =>
      this.netGetLoginInfo((reply) => {
        if (reply?.code !== 0 || !reply.content?.content) {
          showRefusedLogin(reply);
          resolve(false);
          return;
        }
        try {
          // Within the reply: pushes may stand right behind it.
          void AccountModule.ins.onGetLoginInfo(reply.content, isRelogin, () => this.loginComplete());
          resolve(true);
        } catch (error) {
          reject(error);
        }
      }),
    );
  }

  /** Whether the account has a role on the chosen server. */
  checkAccount(): Promise<boolean> {
    return new Promise((resolve) => this.netCheckAccount(accountText(), (hasRole) => resolve(!!hasRole)));
  }

  randomName(sex: string): Promise<string> {
    return new Promise((resolve) => this.netRandomName(sex, (name) => resolve(String(name ?? ''))));
  }

  /** From now on the server sends pushes. */
  loginComplete(): void {
    this.netLoginComplete();
  }

  @PushNetCmd(AccountModuleIdx.PUSH_ENFORCE_LOGOUT)
  pushEnforceLogout(): void {
    NetMgr.ins.enforceLogout();
  }

  @PushNetCmd(AccountModuleIdx.PUSH_FATIGUE_STATE)
  pushFatigueState(): void {}

  @PushNetCmd(AccountModuleIdx.PUSH_CHANGE_STATE)
  pushChangeState(): void {}

  @PushNetCmd(AccountModuleIdx.STOP_SERVER)
  pushStopServer(): void {
    endSession('服务器例行维护，请留意游戏公告，给您带来不便敬请谅解。', '停服更新');
  }

  /** `endTime`: server milliseconds. */
  @PushNetCmd(AccountModuleIdx.PUSH_BAN)
  pushPushBan(endTime: number): void {
    const account = AccountNetCmd.ins;
    const left = Number(endTime) - TimerMgr.time || 0;
    if (left > SHORT_BAN_MS) {
      account.block = true;
      const end = DateUtil.timestamp2Chinese(endTime, true);
      endSession(`账号已被封禁,将于${end}解封`, TITLE);
      return;
    }
    App.timer.once(Math.max(1, left), account, account.unblock);
  }

  @PushNetCmd(AccountModuleIdx.PUSH_BE_KICKED)
  pushPushBeKicked(): void {
    AccountNetCmd.ins.block = true;
    endSession('账号被踢出下线', TITLE);
  }

  private unblock(): void {
    this.block = false;
  }

  /** The signature comes with the server list; this only carries it. */
  private signedAccount(): { account: string; timestamp: number; key: string | null } {
    const vo = LoginModel.ins.vo;
    return { account: accountText(), timestamp: vo?.timestamp ?? hostSources.now(), key: vo?.gameSign ?? null };
  }

  private takeReply(reply: LoginReply): LoginReply {
    const banTime = reply?.code === BANNED ? reply.content?.banTime : undefined;
    this.block = banTime !== undefined && TimerMgr.time < banTime;
    return reply;
  }
}
